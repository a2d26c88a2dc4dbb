/*
 * Wraps the explanation page in the `Newsfeed` component, which supplies its props, and in the
 * navigation gate, with `NewsfeedAnswerExplanation` as the default template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Newsfeed, type NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { NewsfeedAnswerExplanation } from "./NewsfeedAnswerExplanation";

const Explanation = templateSelector("NewsfeedAnswerExplanation", { default: NewsfeedAnswerExplanation });

export default navigationGate<PageProps<"newsfeedAnwerExplanation">>(
  Newsfeed((props: NewsfeedProps) => <Explanation {...props} />),
);
