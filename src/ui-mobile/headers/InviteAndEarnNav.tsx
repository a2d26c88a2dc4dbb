/*
 * Draws a header button with the invite icon and a translated label, and hands its press event to
 * `navigateToInvite`.
 */
import type { GestureResponderEvent } from "react-native";
import { useTranslation } from "@/i18n";
import { HeaderAction } from "./HeaderAction";

export interface InviteAndEarnNavProps {
  navigateToInvite?: (event: GestureResponderEvent) => unknown;
}

export function InviteAndEarnNav({ navigateToInvite }: InviteAndEarnNavProps) {
  const { t } = useTranslation("invite");
  return <HeaderAction iconName="inviteEarn" label={t("invite&Earn")} onPress={navigateToInvite} />;
}
