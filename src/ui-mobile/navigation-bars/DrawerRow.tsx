import type { ReactNode } from "react";
import { StatusIcon } from "@/ui-mobile/icons";
import { type ListItemProps, ListItems } from "@/ui-mobile/lists";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export function DrawerGlyph({ name, color }: { name: string; color?: string }) {
  const colors = useKittenTheme();
  const { theme } = useTheme();
  return (
    <StatusIcon
      name={name}
      color={color ?? colors["background-alternative-color-1"]}
      style={{ height: theme.sizes[3] }}
    />
  );
}

interface DrawerRowProps extends Pick<ListItemProps, "metaDataType" | "metaDataOptions"> {
  text: string;
  /** A glyph's name, or a drawn picture. */
  visual: string | ReactNode;
  onPress?: () => void;
}

/** One line of the drawer, on the ground of its group. */
export const DrawerRow = ({ text, visual, ...rest }: DrawerRowProps) => (
  <ListItems
    {...rest}
    listItemType="one-line"
    primaryText={text}
    justifyContentCenter
    supportedVisualType="component"
    supportedVisualSource={typeof visual === "string" ? <DrawerGlyph name={visual} /> : visual}
    customBackgroundColor="transparent"
    dividerOptions={{ shouldNotHaveDivider: true }}
  />
);
