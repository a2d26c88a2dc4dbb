/*
 * Builds the bookmarks page by wrapping a template-selected component, with `NewsfeedBookmarks` as
 * its default, first in the navigation gate and then in the adapter that supplies feeds data and
 * callbacks.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { NewsfeedBookmarks } from "./NewsfeedBookmarks";

const Bookmarks = templateSelector("NewsfeedBookmarks", { default: NewsfeedBookmarks });

export default FeedsAdapter<PageProps<"newsfeedBookmarks">>(
  navigationGate((props: FeedsProps) => <Bookmarks {...props} />, navigatorScreens.NEWSFEED_BOOKMARKS),
);
