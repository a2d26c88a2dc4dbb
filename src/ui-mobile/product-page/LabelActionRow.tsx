import { TextListItem, type TextListItemProps } from "@/ui-mobile/states";

/** Leads to one part of a product. The row reaches the edges of its page, whose margins are those of the row itself. */
export const LabelActionRow = (props: Pick<TextListItemProps, "label" | "onPress">) => (
  <TextListItem {...props} style={{ marginHorizontal: -16 }} />
);
