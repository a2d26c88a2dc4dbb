import type { GestureResponderEvent } from "react-native";
import { useTranslation } from "@/i18n";
import { HeaderAction } from "./HeaderAction";

export interface InviteAndEarnNavProps {
  navigateToInvite?: (event: GestureResponderEvent) => unknown;
}

/** A button that opens the screen for inviting other learners. */
export function InviteAndEarnNav({ navigateToInvite }: InviteAndEarnNavProps) {
  const { t } = useTranslation("invite");
  return <HeaderAction iconName="inviteEarn" label={t("invite&Earn")} onPress={navigateToInvite} />;
}
