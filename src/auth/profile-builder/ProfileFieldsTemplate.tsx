/*
 * Chooses what the profile step shows: loading, the thank-you page, an error with a retry, the
 * question form or nothing. The checks run in this order, so loading hides a result that is
 * already there. The frame's back button and the back key share one exit, and a failed save is
 * reported separately in a snackbar.
 */
import { useEffect } from "react";
import { type Translate, useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { Alert } from "@/ui-mobile/kit";
import { Loading } from "@/ui-mobile/loading";
import { useSnackbar } from "@/ui-mobile/overlay";
import { ErrorComponent } from "@/ui-mobile/states";
import { SignInFrame } from "../shared/SignInFrame";
import type { ProfileFieldsProps, ProfileFieldsRecord } from "./models";
import { ProfileFieldSaveSuccess } from "./ProfileFieldSaveSuccess";
import { ProfileForm } from "./ProfileForm";

/**
 * Signing out is the only choice with an effect of its own; the other button just closes the
 * alert.
 */
const tellOfLimit = (t: Translate<"account">, onSignOut: () => void) =>
  Alert.alert(
    t("profile_skip_exceeded_title"),
    t("profile_skip_exceeded_msg"),
    [{ text: t("signout"), style: "cancel", onPress: onSignOut }, { text: t("ok") }],
    { cancelable: false },
  );

/**
 * Reacts to the failure flag and not to the reason, so a second failure is only shown if the flag
 * was lowered in between. The cleanup hides the snackbar when the flag falls or the page closes.
 */
function useSaveFailure(data: ProfileFieldsRecord): void {
  const { t } = useTranslation("account");
  const [showSnackbar, hideSnackbar] = useSnackbar();
  const { isProfileFieldSaveFailed, profileFieldSaveFailedErrorMessage: reason } = data;
  // biome-ignore lint/correctness/useExhaustiveDependencies: shown once for each failure
  useEffect(() => {
    if (!isProfileFieldSaveFailed) return undefined;
    showSnackbar(`${t("profile_save_failed")}${reason}`);
    return hideSnackbar;
  }, [isProfileFieldSaveFailed]);
}

/** The school's profile questions, one at a time, and a thank-you page at the end. */
export function ProfileFieldsTemplate({ data, callbacks }: ProfileFieldsProps) {
  const { t } = useTranslation("account");
  // The alert is passed as a function, so it only appears if the callback calls it.
  const exit = () => callbacks.onExitFromProfileFields(() => tellOfLimit(t, callbacks.onSignOut));
  useBackKey(() => {
    exit();
    return true;
  });
  // Has to stay above the early returns, because React needs the same hooks in the same order on
  // each render.
  useSaveFailure(data);
  const frame = { title: t("Profile"), onBack: exit, leavesBackKey: true };

  if (data.isProfileFieldsPageLoading)
    return (
      <SignInFrame {...frame}>
        <Loading size="medium" status="primary" />
      </SignInFrame>
    );
  if (data.isProfileSaveSuccess)
    return <ProfileFieldSaveSuccess frame={frame} onFinish={callbacks.onProfileFieldSuccess} />;
  if (data.hasNoQuestions)
    return (
      <SignInFrame {...frame}>
        <ErrorComponent errorBody={data.profileFieldSaveFailedErrorMessage} refresh={callbacks.onRetry} />
      </SignInFrame>
    );
  return data.shouldShowProfileFields ? (
    <ProfileForm frame={frame} data={data} callbacks={callbacks} />
  ) : null;
}
