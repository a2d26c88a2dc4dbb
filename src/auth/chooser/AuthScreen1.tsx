/*
 * Draws the screen on which a learner picks a way to sign in, or an error page if fetching the
 * school's configuration has failed. AuthScreen1 gets data and callbacks as props, derives the
 * colours from data with useLook, and hands all three to the parts as one object. The parts keep
 * no state of their own: a press calls a callback, and new data comes back through the props.
 * useRefusals adds what isn't drawn, the alert after a failed social sign-in and the handling of
 * the back key.
 */
import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { assets, pictureSource } from "@/assets";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { Image, PictureBackground } from "@/ui-mobile/images";
import { Loading, PlainLoading } from "@/ui-mobile/loading";
import { moderateScale } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { isIosDevice, useKittenTheme } from "@/ui-mobile/theme";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { apiStatus } from "../constants";
import { SwitchRow } from "../shared/SwitchRow";
import { tellSignInFailed } from "./social/alerts";
import type { ChooserProps } from "./useChooser";
import { type Look, useLook } from "./useLook";
import { WaysIn } from "./WaysIn";

type PartProps = ChooserProps & { look: Look };

/** The school's background picture, or a plain background in a build that serves many schools. */
function Ground({ isPlain, look, children }: { isPlain: boolean; look: Look; children: ReactNode }) {
  const backgroundColor = useKittenTheme()["background-basic-color-4"];
  if (isPlain) return <View style={[styles.full, { backgroundColor }]}>{children}</View>;
  // Later siblings are drawn on top, so the dark layer has to come before the children: it darkens
  // the picture but not the text and buttons.
  return (
    <PictureBackground
      source={pictureSource(assets.splashImage)}
      resizeMode="cover"
      style={[styles.full, { backgroundColor: look.ground }]}
      imageStyle={styles.picture}
    >
      {look.isPictureDimmed && <View style={[StyleSheet.absoluteFill, styles.dimmed]} />}
      {children}
    </PictureBackground>
  );
}

function Explore({ data, callbacks, look }: PartProps) {
  const { t } = useTranslation("account");
  return (
    <View style={styles.explore}>
      {!data.isMandatorySignIn && (
        <Button appearance="ghost" status={look.links} onPress={callbacks.skipAuth}>
          {t("explore")}
        </Button>
      )}
    </View>
  );
}

/**
 * Link to the sign-in form for learners who have an account. It is hidden if the school allows no sign-ups, because the
 * main button then already leads to this form.
 */
function SignInRow({ data, callbacks, look }: PartProps) {
  const { t } = useTranslation("account");
  // An empty row takes the link's place, so that the space under the buttons doesn't vanish with
  // the link.
  if (!data.isEmailLogin || data.isSignUpRestricted) return <View style={styles.noRow} />;
  return (
    <SwitchRow
      question={t("accountExists")}
      answer={t("SIGN_IN")}
      questionStatus={look.words}
      answerStatus={look.links}
      onPress={callbacks.navigateToSignIn}
    />
  );
}

/**
 * The automatic bottom margins of the logo and of the explore row share the free height equally,
 * so the logo stands between the top row and the buttons. If the content is taller than the
 * screen, these margins shrink to nothing and the page scrolls.
 */
const SchoolLogo = ({ uri }: { uri?: string | null }) => (
  <View style={styles.middle}>
    <Image source={{ uri: uri ?? undefined }} resizeMode="contain" style={styles.schoolLogo} />
  </View>
);

function Explanation({ look }: { look: Look }) {
  const { t } = useTranslation("account");
  return (
    <Text category="p2" status={look.words} style={styles.explanation}>
      {t("signinExplanation")}
    </Text>
  );
}

/** Explains to a learner whose session has expired why this screen is open. */
function ExpiredSession({ look }: { look: Look }) {
  const { t } = useTranslation();
  return (
    <Text category="p1" status={look.words} role="status" style={styles.reason}>
      {t("unauthorized")}
    </Text>
  );
}

function GithubWait({ data }: Pick<ChooserProps, "data">) {
  const { t } = useTranslation("account");
  // Both conditions are needed: authApiStatus is also INPROGRESS during other requests, such as
  // loading the configuration, and these must not cover the screen.
  if (data.authApiStatus !== apiStatus.INPROGRESS || !data.isGithubSignInInitiated) return null;
  return (
    <View style={StyleSheet.absoluteFill} role="status">
      <Loading size="large" status="primary" useThemeBackground message={t("authenticatingAccount")} />
    </View>
  );
}

/** A failed social sign-in is shown in an alert, because this screen has no form with an error line. */
function useRefusals({ data, callbacks }: ChooserProps) {
  const { isGoogleOrFbLoginFailed, authErrorMessage, isMandatorySignIn } = data;
  // biome-ignore lint/correctness/useExhaustiveDependencies: shows the alert once for each failure
  useEffect(() => {
    // The message is the one from the render in which the flag turned true. A retry that fails
    // again shows a new alert, because the flag is false in between: the statuses FAILED,
    // INPROGRESS, FAILED give true, false, true.
    if (isGoogleOrFbLoginFailed) tellSignInFailed(authErrorMessage);
  }, [isGoogleOrFbLoginFailed]);
  // Going back means skipping the sign-in, as with the explore button. If sign-in is mandatory,
  // nothing is skipped and the handler returns false, which says that it did nothing with the key.
  useBackKey(() => {
    if (!isMandatorySignIn) callbacks.skipAuth();
    return !isMandatorySignIn;
  });
}

/** The first sign-in screen, with a button for each way to sign in. */
export function AuthScreen1(props: ChooserProps) {
  const { data, callbacks } = props;
  const look = useLook(data);
  // This has to stay above the early return for the error page, because React needs the same hooks
  // in the same order at each render.
  useRefusals(props);
  const { isConfigDataError, isConfigDataLoading } = data.configState;
  if (isConfigDataError) {
    const failure = <ErrorComponent errorBody={data.authErrorMessage} refresh={callbacks.retryOnError} />;
    // The frame's back button leads out of the sign-in, so the frame is left out if sign-in is
    // mandatory.
    return data.isMandatorySignIn ? failure : <PageFrame onBack={callbacks.skipAuth}>{failure}</PageFrame>;
  }
  const parts = { ...props, look };
  // GithubWait comes after the scroll view, so that it lies over the whole page instead of
  // scrolling with it.
  return (
    <Ground isPlain={data.isPellumoAppEnabled} look={look}>
      <ScrollView contentContainerStyle={styles.page}>
        <Explore {...parts} />
        {data.isPellumoAppEnabled && <SchoolLogo uri={data.schoolLogo} />}
        {isIosDevice && <Explanation look={look} />}
        <View style={styles.column}>
          {isConfigDataLoading && <PlainLoading status={look.links} style={styles.wait} />}
          {data.isSessionExpired && <ExpiredSession look={look} />}
          <WaysIn {...parts} />
        </View>
        <SignInRow {...parts} />
        {data.isPellumoAppEnabled && (
          <Image source={{ uri: assets.logo.tavoroLogo }} resizeMode="contain" style={styles.platformLogo} />
        )}
      </ScrollView>
      <GithubWait data={data} />
    </Ground>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  // Without a size, browsers would show the picture at its original size.
  picture: { width: "100%", height: "100%" },
  dimmed: { backgroundColor: "rgba(0, 0, 0, 0.6)" },
  page: { flexGrow: 1, alignItems: "center", paddingBottom: 16 },
  explore: { alignSelf: "stretch", alignItems: "flex-end", padding: 8, minHeight: 60, marginBottom: "auto" },
  middle: { marginBottom: "auto" },
  schoolLogo: { width: moderateScale(160), height: moderateScale(180) },
  explanation: { width: "80%", textAlign: "center", marginBottom: 12 },
  reason: { textAlign: "center", marginBottom: 20 },
  column: { width: "80%", maxWidth: 400, minHeight: 250, justifyContent: "flex-end" },
  wait: { flexGrow: 0, flexShrink: 0, flexBasis: 64 },
  noRow: { height: 44 },
  platformLogo: { width: 110, height: 32, marginTop: 8 },
});
