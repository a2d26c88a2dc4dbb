/*
 * Measures what the UI kit's newsfeed card costs compared with hand-written React Native
 * components. Two lists show 60 posts with similar content, one built from `TitleCard` and the
 * other from plain views. `timed` mounts a list from scratch, unmounts it and returns the
 * milliseconds, and `ratio` alternates the two lists for 24 rounds. It drops the first 6 rounds
 * and divides the medians of the other 18.
 */
import { Image, Text as PlainText, Pressable, ScrollView, View } from "react-native";
import { TitleCard } from "@/ui-mobile/post-cards";
import { ratio } from "./measure";
import { timed } from "./mount";

const posts = Array.from({ length: 60 }, (_, index) => index);
/**
 * The styles are created once at module level, so building them doesn't count towards either
 * measurement.
 */
const title = { fontSize: 18, lineHeight: 24, color: "#222" } as const;
const text = { fontSize: 15, color: "#222" } as const;
const row = { flexDirection: "row" } as const;
const picture = { width: "100%", height: 190 } as const;
const action = { minWidth: 44, minHeight: 44 } as const;
const postType = { contentType: "article_type", name: "Articles", icon: "globe" };
/**
 * The image is inlined as a data address, so no post needs a request to a server for its picture.
 */
const source = { uri: "data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=" };

/**
 * Content added here must also be added to `PlainPosts`, or the ratio compares different amounts
 * of work.
 */
const KitPosts = () => (
  <ScrollView>
    {posts.map((post) => (
      <TitleCard
        key={post}
        headerAsCategoryThumbnail
        postType={postType}
        cardImage={source.uri}
        bodyTitle={`Post ${post}`}
        bodyDescription="What the post is about"
        showLike
        showComment
        onHandleCard={() => undefined}
      />
    ))}
  </ScrollView>
);

/** The same posts built from plain React Native components, as a reference. */
const PlainPosts = () => (
  <ScrollView>
    {posts.map((post) => (
      <View key={post}>
        <Pressable role="link">
          <View style={row}>
            <PlainText style={title}>A</PlainText>
            <PlainText style={text}>Articles</PlainText>
          </View>
          <Image source={source} style={picture} />
          <PlainText style={title}>{`Post ${post}`}</PlainText>
          <PlainText style={text}>What the post is about</PlainText>
        </Pressable>
        <View style={row}>
          {["Like", "Comment", "Share", ""].map((word) => (
            <Pressable key={word} role="button" style={action}>
              <PlainText style={title}>a</PlainText>
              {word ? <PlainText style={text}>{word}</PlainText> : null}
            </Pressable>
          ))}
        </View>
      </View>
    ))}
  </ScrollView>
);

/** Compares the time to render 60 newsfeed posts with the time for the same posts in plain React Native components. */
export const postsOfKit = () => ratio(timed(<KitPosts />), timed(<PlainPosts />), 24);
