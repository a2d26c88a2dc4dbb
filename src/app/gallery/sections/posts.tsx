/*
 * Shows post cards with short, long, flat and empty content, fed from the gallery's shared
 * courses. Post wraps TitleCard with a like state and default handlers, and the specimens add only
 * what differs. The community and notification cards use CommonTitleCard directly, with handlers
 * that do nothing.
 */
import { useState } from "react";
import { CommonTitleCard, TitleCard, type TitleCardProps } from "@/ui-mobile/post-cards";
import { courses, longCourse, plainCourse } from "../courses";
import type { GallerySection } from "../section";

/**
 * Stands in for handlers whose effect does not matter here; one function serves all cards and menu
 * entries.
 */
const nothing = () => undefined;
/**
 * Taken by position, so reordering the courses changes which teacher and pictures appear. Both
 * must exist, because their fields are read while the module loads.
 */
const [biology, weather] = courses;
/**
 * Each name serves as both title and icon, and "as const" keeps the literal types instead of
 * widening them to string. One specimen uses slice(0, 1) to show "Edit" alone; the community card
 * shows both entries.
 */
const menu = (["Edit", "Trash"] as const).map((iconName) => ({ title: iconName, iconName, action: nothing }));

/** A post whose like count changes when the learner presses "Like", as in the app. */
function Post(props: TitleCardProps) {
  // Each Post has its own state, so liking one leaves the others at 12. The count is derived from
  // the flag rather than stored: false gives 12, true gives 13, and a second press returns to 12.
  // Since props are spread last on TitleCard, a caller that passes isLiked or onHandleLike
  // replaces this behaviour.
  const [isLiked, setLiked] = useState(false);
  return (
    <TitleCard
      headerDescription="2 hours ago"
      showLike
      showComment
      isLiked={isLiked}
      likeCount={isLiked ? 13 : 12}
      onHandleLike={() => {
        setLiked(!isLiked);
        return true;
      }}
      onHandleBookmark={() => true}
      onHandleCard={nothing}
      {...props}
    />
  );
}

/**
 * The bare TitleCard under "Nothing" skips the Post wrapper on purpose of the case: through Post
 * it would still get a description, likes and handlers.
 */
export const posts: GallerySection = {
  title: "Posts",
  specimens: [
    {
      name: "A post",
      show: (
        <Post
          isElevated
          authorName={biology.teacher}
          headerSubtitle="Teacher"
          cardImage={biology.image}
          bodyTitle="What grows on the north side"
          bodyDescription={biology.about}
        />
      ),
    },
    {
      name: "Kind of post, long texts",
      show: (
        <Post
          isElevated
          headerAsCategoryThumbnail
          postType={{ contentType: "article_type", name: "Articles", icon: "Globe" }}
          menuList={menu.slice(0, 1)}
          cardImage={weather.image}
          bodyTitle={longCourse.title}
          bodyTitleNumberOfLines={2}
          bodyDescription={longCourse.about}
          isBookmarked
        />
      ),
    },
    {
      name: "Flat, no picture",
      show: (
        <Post
          authorName={longCourse.teacher}
          headerSubtitle="Guest"
          bodyTitle={plainCourse.title}
          bodyDescription={plainCourse.about}
        />
      ),
    },
    { name: "Nothing", show: <TitleCard /> },
    {
      name: "Community",
      show: (
        <CommonTitleCard
          isElevated
          headerTitle="Night sky group"
          isHeaderThumbnail
          headerIcon="People-Group"
          headerDescription="128 members"
          headerDescription2="• 4 new posts"
          menuList={menu}
          cardImage={weather.image}
          bodyTitle="Saturn is up at nine"
          bodyDescription="Meet at the old mill. Bring a blanket and something warm to drink."
          showActionbar
          actionBarLeft={[{ title: "Like", iconName: "Heart", value: 24, action: nothing }]}
          actionBarRight={[{ title: "Join", iconName: "Plus", action: nothing }]}
          disableIconButton={false}
          onHandleCard={nothing}
        />
      ),
    },
    {
      name: "Notification",
      show: (
        <CommonTitleCard
          headerTitle="Donaudampfschifffahrtsgesellschaftskapitänskajüte"
          isHeaderThumbnail
          headerDescription="Yesterday"
          showMedia={false}
          bodyDescription="Your course has a new lesson about very long words."
          onHandleCard={nothing}
        />
      ),
    },
  ],
};
