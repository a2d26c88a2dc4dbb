/*
 * Shows the overflow menu opened from a button, and its items on their own. The menu is
 * controlled, so Menu keeps the open flag, and the items outside it need no state.
 */
import { useState } from "react";
import { iconConstants } from "@/assets";
import { MenuItem, OverflowMenu } from "@/ui-mobile/action-bar";
import { Icon } from "@/ui-mobile/icons";
import { Button } from "@/ui-mobile/text";
import type { GallerySection } from "../section";

/**
 * Picking an item and tapping beside the menu both end in close; without the second, the menu
 * could not be left without a choice. The icons are given as functions, and the props offered to
 * them are spread after the name, so those win.
 */
function Menu() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <OverflowMenu
      anchor={() => <Button onPress={() => setOpen(true)}>Open the menu</Button>}
      visible={isOpen}
      onSelect={close}
      onBackdropPress={close}
    >
      <MenuItem title="Share" accessoryLeft={(offered) => <Icon name={iconConstants.edit} {...offered} />} />
      <MenuItem
        title="Download"
        accessoryLeft={(offered) => <Icon name={iconConstants.download} {...offered} />}
      />
      <MenuItem title="Delete" disabled />
    </OverflowMenu>
  );
}

/**
 * Menu is passed uncalled because it uses a hook.
 */
export const menus: GallerySection = {
  title: "Menus",
  specimens: [
    { name: "Overflow menu", show: Menu },
    {
      name: "Items",
      show: (
        <>
          <MenuItem title="Plain" />
          <MenuItem title="Disabled" disabled />
        </>
      ),
    },
  ],
};
