import { TextListItem, type TextListItemProps } from "@/ui-mobile/states";

/**
 * A row on a product's page that opens another screen, such as the product's discussions. The negative margin cancels
 * the page's margin, because the row already has padding.
 */
export const LabelActionRow = (props: Pick<TextListItemProps, "label" | "onPress">) => (
  <TextListItem {...props} style={{ marginHorizontal: -16 }} />
);
