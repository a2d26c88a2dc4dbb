/*
 * Keeps the actions without a slot in the row reachable through a button that opens a list. The
 * button sets the open state, and choosing an entry or pressing the backdrop clears it. Entries
 * are known only by their position, so the index reported by the menu must match the order in
 * which `entries` is drawn.
 */
import { useState } from "react";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { MenuItem, OverflowMenu, TopNavigationAction } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import type { SlotProps } from "@/ui-mobile/text";
import type { MenuAction } from "./RowAction";

interface FoldedMenuProps {
  entries: readonly MenuAction[];
  iconColor: string;
}

/** An overflow menu behind an ellipsis button, with the actions that don't fit into the row. */
export function FoldedMenu({ entries, iconColor }: FoldedMenuProps) {
  const { t } = useTranslation("common");
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const choose = (index: number) => {
    // Closing is requested before the action runs, so an action that throws can't leave the menu
    // open.
    close();
    // An entry without an action just closes the menu.
    entries[index]?.action?.();
  };
  const ellipsis = () => (
    <TopNavigationAction
      accessibilityLabel={t("more")}
      icon={(offered?: SlotProps) => (
        <StatusIcon {...offered} name={iconConstants.ellipsis} color={iconColor} />
      )}
      onPress={() => setIsOpen(true)}
    />
  );
  return (
    <OverflowMenu anchor={ellipsis} visible={isOpen} onSelect={choose} onBackdropPress={close}>
      {entries.map(({ title, iconName, fillColor }, position) => (
        <MenuItem
          // biome-ignore lint/suspicious/noArrayIndexKey: menu entries have no id
          key={position}
          title={title}
          accessoryLeft={(offered?: SlotProps) => (
            <StatusIcon {...offered} name={iconName} color={fillColor || iconColor} />
          )}
        />
      ))}
    </OverflowMenu>
  );
}
