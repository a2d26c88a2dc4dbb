/*
 * Picks the list component for a type of posts by the organism name in that type's screen content,
 * and passes it the feeds data, callbacks and helpers.
 */
import { usePlainState } from "@/ui-mobile/templates";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import { PostsCalendarView } from "./calendar/PostsCalendarView";
import { PostsCollection } from "./collection/PostsCollection";
import { PostsGalleryList } from "./gallery/PostsGalleryList";
import { type PostsListingProps, usePostScreen } from "./listing";

/** Shows the posts of one type. The school's template configures the layout of the list. */
export function PostsListing(props: Omit<PostsListingProps, "data" | "callbacks" | "helpers">) {
  const screen = usePlainState(({ data, callbacks, helpers }: FeedsProps) => ({ data, callbacks, helpers }));
  const { organism = "" } = usePostScreen(props.postTypeId).content;
  // A missing or unknown name falls back to PostsCollection, so there is a list for any template.
  const Listing = listings[organism] ?? PostsCollection;
  return <Listing {...screen} {...props} />;
}

/**
 * The keys have to match the organism names exactly, and the components have to accept the props
 * of PostsCollection.
 */
const listings: Record<string, typeof PostsCollection | undefined> = {
  galleryCollection: PostsGalleryList,
  calendarCollection: PostsCalendarView,
};
