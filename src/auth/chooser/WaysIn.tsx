/*
 * Shows the buttons with which a learner can sign in, as decided by the flags in data. WaysIn
 * chooses the groups: the e-mail button, the buttons of the providers, and a notice with a contact
 * if no way is left. A press goes to one of the callbacks, in some cases after a look at whether
 * the device is online.
 */
import { StyleSheet } from "react-native";
import { AuthTypes } from "@/core/enums";
import { I18n, useTranslation } from "@/i18n";
import { AppleButton } from "@/platform/sign-in-kits";
import { openContact, Toast } from "@/ui-mobile/overlay";
import { moderateScale } from "@/ui-mobile/sizes";
import { Button, Text } from "@/ui-mobile/text";
import { useCommonConfigOf, useTheme } from "@/ui-mobile/theme";
import { AuthButton } from "../shared/AuthButton";
import { hasNoWayIn } from "./constructData";
import type { ChooserProps } from "./useChooser";
import type { Look } from "./useLook";

type WaysInProps = ChooserProps & { look: Look };

function EmailButton({ data, callbacks, look }: WaysInProps) {
  const { t } = useTranslation("account");
  // Without sign-ups the button leads to the sign-in form, and its label changes with it.
  // Otherwise it opens the sign-up form.
  const isOnlySignIn = data.isSignUpRestricted;
  return (
    <Button
      size="large"
      status={look.button}
      textStyle={look.buttonLabel}
      style={styles.email}
      onPress={isOnlySignIn ? callbacks.navigateToSignIn : callbacks.navigateToSignUp}
    >
      {isOnlySignIn ? t("SIGN_IN") : t("SIGN_UP")}
    </Button>
  );
}

/**
 * The radius goes to the button itself and to its style, so that the border drawn by the style
 * follows the button's corners.
 */
function OwnAppleButton({ onPress }: { onPress: () => void }) {
  const { isLight_background } = useCommonConfigOf("loginScreen");
  const { borderRadius } = useTheme().theme.button;
  return (
    <AppleButton
      isWhite={Boolean(isLight_background)}
      cornerRadius={borderRadius}
      style={[styles.apple, { borderRadius }]}
      onPress={onPress}
    />
  );
}

function SocialButtons({ data, callbacks }: ChooserProps) {
  const { t } = useTranslation("account");
  // Returns a press handler that starts the login only if the device was online at the latest
  // render; otherwise a toast is shown and the provider's SDK isn't opened. WhatsApp and Apple are
  // called without this check.
  const online = (login: () => void) => () =>
    data.isOnline ? login() : Toast.showToast(I18n.t("errorHead.no_internet_connection"));
  const button = (socialMediaType: AuthTypes, label: string, onPress: () => void) => (
    <AuthButton socialMediaType={socialMediaType} label={label} onPress={onPress} />
  );
  return (
    <>
      {data.shouldLoginWithWhatsapp && button(AuthTypes.WHATSAPP, t("chatWithUs"), callbacks.whatsappLogin)}
      {data.shouldLoginWithApple && <OwnAppleButton onPress={callbacks.appleLogin} />}
      {data.shouldLoginWithFB &&
        button(AuthTypes.FACEBOOK, t("facebookSignin"), online(callbacks.facebookLogin))}
      {data.shouldLoginWithGoogle &&
        button(AuthTypes.GOOGLE, t("googleSignin"), online(callbacks.googleLogin))}
      {data.shouldLoginWithGithubMobile &&
        button(AuthTypes.GITHUB, t("githubSignin"), online(callbacks.githubLogin))}
    </>
  );
}

/** Tells the learner whom to contact if the school offers no way to sign in that this app supports. */
function NoWayIn({ data, look }: WaysInProps) {
  const { t } = useTranslation("account");
  const { supportContact: contact } = data;
  // A contact with an @ is opened as mailto, anything else as tel: the contact 12345 gives
  // tel:12345. Without a contact, the sentence stands alone.
  return (
    <>
      <Text category="p1" status={look.words} style={styles.centred}>
        {t("noWayToSignIn")}
      </Text>
      {contact ? (
        <Button
          appearance="ghost"
          status={look.links}
          onPress={() => openContact(`${contact.includes("@") ? "mailto" : "tel"}:${contact}`)}
        >
          {contact}
        </Button>
      ) : null}
    </>
  );
}

/**
 * One button for each way to sign in. If the school doesn't allow sign-ups, or if the app store is reviewing the app,
 * only the button for e-mail is shown.
 */
export function WaysIn(props: WaysInProps) {
  const { data, callbacks } = props;
  // The same value goes to hasNoWayIn, so that the notice also appears if a school without e-mail
  // login has, say, Google, but Google is hidden here.
  const areOthersHidden = callbacks.isCurrentIosAppVersionIsInReview() || data.isSignUpRestricted;
  return (
    <>
      {data.isEmailLogin && <EmailButton {...props} />}
      {!areOthersHidden && <SocialButtons data={data} callbacks={callbacks} />}
      {hasNoWayIn(data, areOthersHidden) && <NoWayIn {...props} />}
    </>
  );
}

const styles = StyleSheet.create({
  email: { marginBottom: 16 },
  centred: { textAlign: "center" },
  apple: {
    width: "100%",
    height: moderateScale(33),
    borderWidth: 1,
    borderColor: "#000000",
    marginBottom: 16,
  },
});
