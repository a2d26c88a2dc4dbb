/*
 * Builds a top bar whose left side is a back button with a fixed icon. The title starts at the
 * left unless the caller sets `alignment`, and the right side is free for the caller.
 */
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TopNav, type TopNavProps } from "@/ui-mobile/bars";
import { HeaderAction } from "./HeaderAction";

export interface TopNavForBackNavigationProps extends Pick<TopNavProps, "alignment" | "accessoryRight"> {
  title?: string;
  /**
   * Called without the press event, so a function with optional parameters can be passed directly.
   */
  backToPreviousPage?: () => unknown;
}

export function TopNavForBackNavigation(props: TopNavForBackNavigationProps) {
  const { title, backToPreviousPage, alignment = "start", accessoryRight } = props;
  const { t } = useTranslation("common");
  return (
    <View style={{ overflow: "scroll" }}>
      <TopNav
        title={title}
        alignment={alignment}
        accessoryRight={accessoryRight}
        accessoryLeft={
          <HeaderAction
            iconName={iconConstants.left}
            label={t("goBack")}
            onPress={() => backToPreviousPage?.()}
          />
        }
      />
    </View>
  );
}
