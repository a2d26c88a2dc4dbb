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

/** The actions that found no place in the row, behind an ellipsis. */
export function FoldedMenu({ entries, iconColor }: FoldedMenuProps) {
  const { t } = useTranslation("common");
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const choose = (index: number) => {
    close();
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
          // biome-ignore lint/suspicious/noArrayIndexKey: entries are told apart by nothing but their place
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
