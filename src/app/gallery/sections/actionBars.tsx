/*
 * Shows action bars with a long list of actions, with a button beside the actions, with plain
 * text, and at the foot of a screen. Two shared action lists feed the first two specimens. Their
 * handlers do nothing, so pressing an action changes nothing in the gallery.
 */
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { ActionBar } from "@/ui-mobile/action-bar";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { Button, Text } from "@/ui-mobile/text";
import type { GallerySection } from "../section";

const nothing = () => undefined;
/**
 * Five actions, enough to show how the bar deals with a long list. Only the first has a value, so
 * actions with and without one appear together.
 */
const actions = [
  { title: "Like", iconName: iconConstants.heart, value: 12, action: nothing },
  { title: "Reply", iconName: iconConstants.edit, action: nothing },
  { title: "Save", iconName: iconConstants.bookmark, action: nothing },
  { title: "Share", iconName: iconConstants.share, action: nothing },
  { title: "Delete", iconName: iconConstants.close, action: nothing },
];

/**
 * Pairs titles with icons by position: place 1 gives "Comment" the message icon. A title added
 * without an icon at the same place would get undefined as its icon name. The value repeats the
 * title here, and one specimen replaces the first with the number 12.
 */
const postActions = ["Like", "Comment", "Share"].map((title, place) => ({
  title,
  value: title,
  iconName: [iconConstants.heart, iconConstants.message, iconConstants.share][place],
  action: nothing,
}));

/**
 * The second specimen stacks two bars to compare a short and a long button label next to the same
 * actions.
 */
export const actionBars: GallerySection = {
  title: "Action bars",
  specimens: [
    {
      name: "Actions that fold into a menu",
      show: <ActionBar accessoryLeftList={actions} />,
    },
    {
      name: "Actions and a button",
      show: (
        <>
          <ActionBar
            accessoryLeftList={postActions}
            accessoryRight={() => <Button size="small" text="Open" />}
          />
          <ActionBar
            accessoryLeftList={[{ ...postActions[0], value: 12 }, ...postActions.slice(1)]}
            accessoryRight={() => <Button size="small" text="View Explanation" />}
          />
        </>
      ),
    },
    {
      name: "Text and button",
      show: (
        <ActionBar
          accessoryLeft={() => <Text category="h6">₹ 750</Text>}
          accessoryRight={() => <Button size="small" text="Buy now" />}
        />
      ),
    },
    {
      name: "At the foot of a screen",
      show: (
        <View style={{ height: 120 }}>
          <BottomScreenActionBar>
            <Button size="small" appearance="ghost" text="Cancel" />
            <Button size="small" text="Save" />
          </BottomScreenActionBar>
        </View>
      ),
    },
  ],
};
