import { TextListItem, type TextListItemProps } from "@/ui-mobile/states";

/**
 * A row that opens a part of a product's page. The negative margin cancels the page's own margin, because the row
 * already has padding.
 */
export const LabelActionRow = (props: Pick<TextListItemProps, "label" | "onPress">) => (
  <TextListItem {...props} style={{ marginHorizontal: -16 }} />
);
