/*
 * Assembles the page of liked posts, with `UserLikesAdapter` outside `Newsfeed` because the latter
 * takes `userLikesCallbacks` from its props to provide `onHandleLike`.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Newsfeed } from "../newsfeed-data/Newsfeed";
import { NewsfeedLikes, type NewsfeedLikesProps } from "./NewsfeedLikes";
import { UserLikesAdapter } from "./UserLikesAdapter";

const Likes = templateSelector("NewsfeedLikes", { default: NewsfeedLikes });

export default navigationGate<PageProps<"newsfeedLikes">>(
  UserLikesAdapter(Newsfeed((props) => <Likes {...(props as NewsfeedLikesProps)} />)),
);
