/*
 * Puts the template-selected player page inside `Newsfeed`, which supplies its props, and places
 * the navigation gate around both.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Newsfeed, type NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { NewsfeedEmbedPlayer } from "./NewsfeedEmbedPlayer";

const EmbedPlayer = templateSelector("NewsfeedEmbedPlayer", { default: NewsfeedEmbedPlayer });

export default navigationGate<PageProps<"newsfeedEmbedPlayer">>(
  Newsfeed((props: NewsfeedProps) => <EmbedPlayer {...props} />),
);
