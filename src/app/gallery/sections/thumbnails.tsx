/*
 * Shows thumbnails, backgrounds behind text and category tiles in their loaded, failing and
 * missing states. Framed and Small fix the size of a thumbnail so that the specimens differ only
 * in content. Placeholders, Backgrounds, Tiles and PostKinds read the theme through a hook, so
 * they are passed as components, while the specimens that need no theme are plain elements.
 */
import { View } from "react-native";
import { assets, iconConstants } from "@/assets";
import { urls } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import { CategoryThumbnail, getPostTypeItemRenderer } from "@/ui-mobile/lesson-icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { BackgroundThumbnail, Thumbnail, type ThumbnailProps } from "@/ui-mobile/thumbnails";
import { Row } from "../Row";
import type { GallerySection } from "../section";

const nothing = () => undefined;
/**
 * Built from the configured base address, so the picture shows only where that server can be
 * reached.
 */
const cover = `${urls.CDN_BASE_URL}/covers/field-biology.svg`;
/**
 * Points at a port on the device itself where normally nothing listens, so loading fails and the
 * error state can be seen without depending on a remote server.
 */
const lost = "https://127.0.0.1:1/none.png";
/**
 * Used for the placeholder and as the words over the backgrounds, where it is limited to two
 * lines.
 */
const longTitle = "The Extraordinarily Slow and Surprisingly Dramatic Lives of Mosses and Lichens";

/**
 * Width comes after the spread and is left out of the props type, so it is 160 in each case and
 * matches the surrounding View. Radius and border come before the spread and act as defaults that
 * a caller may replace.
 */
const Framed = (props: Omit<ThumbnailProps, "width">) => (
  <View style={{ width: 160 }}>
    <Thumbnail borderRadius="medium" borderWidth={1} {...props} width={160} />
  </View>
);

/**
 * The same pattern at 48 wide. A caller may override the ratio and the text count, but a width
 * passed in is accepted by the type and then overwritten.
 */
const Small = (props: Partial<ThumbnailProps>) => (
  <View style={{ width: 48 }}>
    <Thumbnail ratio="1:1" thumbnailDefaultTextCount={2} {...props} width={48} />
  </View>
);

function Placeholders() {
  const theme = useKittenTheme();
  // "as const" makes this a readonly pair instead of an array of unknown length. The placeholders
  // with and without it can be compared side by side.
  const colors = [theme["color-primary-100"], theme["color-primary-200"]] as const;
  return (
    <Row>
      <Framed title="Field Biology" />
      <Framed title="Field Biology" bgColor={colors} />
      <Framed title={longTitle} bgColor={colors} />
      <Framed />
      <Small title="Advanced Physics" bgColor={colors} />
      <Small title="A Tale" bgColor={colors} borderRadius="circle" />
    </Row>
  );
}

function Backgrounds() {
  const theme = useKittenTheme();
  // A pair running from a transparent control colour to a dark basic one, used as the tint of the
  // first three cards.
  const shade = [theme["color-basic-control-transparent-100"], theme["color-basic-1100"]] as const;
  // One element reused in all five cards. This works because a React element is only a
  // description, and each card renders its own copy.
  const words = (
    <View style={{ flex: 1, justifyContent: "flex-end", padding: 12 }}>
      <Text category="s1" numberOfLines={2} style={{ color: theme["color-basic-100"] }}>
        {longTitle}
      </Text>
    </View>
  );
  // Fixed colours instead of theme colours, so the two-tone cards do not follow a change of theme.
  const twoTones = ["#076B66", "#101426"] as const;
  return (
    <Row>
      {[cover, lost, undefined].map((address) => (
        <BackgroundThumbnail
          key={String(address)}
          backgroundImgSrc={address}
          width={240}
          borderRadius="medium"
          tintColor={shade}
          bgColor={[theme["color-primary-400"], theme["color-primary-600"]]}
          onPress={nothing}
        >
          {words}
        </BackgroundThumbnail>
      ))}
      {(["defaultFeatured", undefined] as const).map((name) => (
        <BackgroundThumbnail
          key={String(name)}
          isDuoToneImage
          backgroundImgSrc={name && assets.images[name]}
          width={240}
          borderRadius="medium"
          tintColor={twoTones}
        >
          {words}
        </BackgroundThumbnail>
      ))}
    </Row>
  );
}

function Tiles() {
  const theme = useKittenTheme();
  // Only the background is taken from the video type, so the six tiles share one colour and differ
  // in picture, icon, title, shape and border. The last one gets an empty item and shows what
  // remains without icon, title or picture.
  const { bgColor } = getPostTypeItemRenderer(PostContentTypes.VIDEO, theme);
  const item = { iconName: "Globe", title: "Geography" };
  return (
    <Row>
      <CategoryThumbnail bgColor={bgColor} categoryItem={item} thumbnailImageSrc={cover} shape="Circle" />
      <CategoryThumbnail
        bgColor={bgColor}
        categoryItem={item}
        thumbnailImageSrc={assets.images.defaultFeatured}
      />
      <CategoryThumbnail bgColor={bgColor} categoryItem={item} thumbnailImageSrc={lost} />
      <CategoryThumbnail bgColor={bgColor} categoryItem={item} showBorder shape="Square" />
      <CategoryThumbnail bgColor={bgColor} categoryItem={{ title: "Geography" }} shape="Circle" />
      <CategoryThumbnail bgColor={bgColor} categoryItem={{}} />
    </Row>
  );
}

/**
 * Goes through the values of PostContentTypes, so a new kind gets its tile without a change here.
 */
function PostKinds() {
  const theme = useKittenTheme();
  return (
    <Row>
      {Object.values(PostContentTypes).map((kind) => {
        // The renderer returns the name of an icon, not the icon itself, which is why it is looked
        // up in iconConstants before it reaches the tile.
        const { icon, bgColor } = getPostTypeItemRenderer(kind, theme);
        return (
          <CategoryThumbnail key={kind} bgColor={bgColor} categoryItem={{ iconName: iconConstants[icon] }} />
        );
      })}
    </Row>
  );
}

/**
 * The play specimens combine a handler with a picture, with no picture, and with a child text on
 * top.
 */
export const thumbnails: GallerySection = {
  title: "Thumbnails and tiles",
  specimens: [
    {
      name: "Pictures, and one that fails",
      show: (
        <Row>
          <Framed source={cover} title="Field Biology" />
          <Framed source={assets.images.defaultFeatured} />
          <Framed source={cover} resizeMode="contain" ratio="4:3" />
          <Framed source={lost} title="Field Biology" />
          <Small source={cover} borderRadius="circle" />
        </Row>
      ),
    },
    { name: "Without a picture", show: Placeholders },
    {
      name: "Something to play",
      show: (
        <Row>
          <Framed source={cover} thumbnailSource="lesson" title="Play" onHandlePlay={nothing} />
          <Framed thumbnailSource="lesson" title="Play" onHandlePlay={nothing} />
          <Framed source={cover} title="Play" onHandlePlay={nothing}>
            <Text style={{ color: "white" }}>Preview</Text>
          </Framed>
        </Row>
      ),
    },
    { name: "Behind texts", isWide: true, show: Backgrounds },
    { name: "Tiles of categories", show: Tiles },
    { name: "Tiles of posts", show: PostKinds },
  ],
};
