import { useState } from "react";
import { iconConstants } from "@/assets";
import { openExternal } from "@/core/links";
import { type TextKey, useTranslation } from "@/i18n";
import { MenuItem, OverflowMenu } from "@/ui-mobile/controls";
import { IconButton } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";

export interface SchoolMenuProps {
  /** Whether the learner can switch to another segment of the school, such as another exam or year. */
  shouldShowSegmentSelection?: boolean;
  navigateToSegments?: () => void;
  onSignOut: () => void;
  customerConfig: { TERMS_CONDITION?: string | null };
  /** Whether the menu is on top of a picture. */
  isOnPicture?: boolean;
}

/** A menu for signed-in learners on the page where they choose a plan. */
export function SchoolMenu(props: SchoolMenuProps) {
  const { t } = useTranslation("common");
  const [isOpen, setOpen] = useState(false);
  const { TERMS_CONDITION: terms } = props.customerConfig;
  const all: [isOffered: boolean, label: TextKey<"common">, act: () => unknown][] = [
    [Boolean(props.shouldShowSegmentSelection), "switchSegment", () => props.navigateToSegments?.()],
    [true, "terms_and_conditions", () => terms && openExternal(terms)],
    [true, "signOut", props.onSignOut],
  ];
  const entries = all.filter(([isOffered]) => isOffered);
  const choose = (index: number) => {
    setOpen(false);
    entries[index][2]();
  };
  return (
    <OverflowMenu
      visible={isOpen}
      anchor={() => (
        <IconButton
          appearance="ghost"
          name={iconConstants.ellipsis}
          status={props.isOnPicture ? "control" : "basic"}
          accessibilityLabel={t("more")}
          onPress={() => setOpen(true)}
        />
      )}
      onSelect={choose}
      onBackdropPress={() => setOpen(false)}
    >
      {entries.map(([, label]) => (
        <MenuItem
          key={label}
          title={
            <Text category="p1" status={label === "signOut" ? "error" : "basic"}>
              {t(label)}
            </Text>
          }
        />
      ))}
    </OverflowMenu>
  );
}
