/*
 * Asks for confirmation of a refresh or an institute switch, and runs the given function only when
 * the learner agrees. The texts are looked up at each call through `I18n`, because hooks such as
 * `useTranslation` can't be used outside components.
 */
import { I18n } from "@/i18n";
import { alert } from "@/ui-mobile/overlay";

interface Question {
  title: string;
  text: string;
  no: string;
  yes: string;
}

/**
 * The first button has no handler, so declining runs none of this code.
 */
const ask = ({ title, text, no, yes }: Question, onYes: () => void) =>
  alert(title, text, [
    { text: no, style: "cancel" },
    { text: yes, onPress: onYes },
  ]);

export const confirmRefresh = (refresh: () => void) =>
  ask(
    {
      title: I18n.t("common:refresh"),
      text: I18n.t("common:refreshMessage"),
      no: I18n.t("common:later"),
      yes: I18n.t("common:refreshConfirmation"),
    },
    refresh,
  );

export const confirmSwitchInstitute = (leave: () => void) =>
  ask(
    {
      title: I18n.t("pellumo:switchInstitute"),
      text: I18n.t("pellumo:switchInstituteMessage"),
      no: I18n.t("common:cancel"),
      yes: I18n.t("common:yes"),
    },
    leave,
  );
