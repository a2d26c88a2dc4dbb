/*
 * Draws the panel of a live class. Each render derives one state from the props and the school's
 * time with liveClassStateOf, looks up the matching component in contents, and hands it all the
 * props inside PanelBody. No state is kept here: redraws at the start and end times bring the
 * panel up to date, and the end of the countdown is reported to the parent, which supplies
 * isCountDownTimeOver. Joining goes either through openLiveLesson or through the meeting's link,
 * for which useLinkOut decides whether an alert comes first.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { getTimeFromNow, type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useRedrawAt } from "@/product";
import { StatusIcon } from "@/ui-mobile/icons";
import { Loading } from "@/ui-mobile/loading";
import { alert } from "@/ui-mobile/overlay";
import { CountDownToLive } from "@/ui-mobile/product-page";
import { Button } from "@/ui-mobile/text";
import { type LiveClassFacts, type LiveClassState, liveClassStateOf } from "./liveClassState";
import { PanelBody, PanelLine } from "./PanelBody";

/**
 * Extends the facts, so that the props can be passed to liveClassStateOf as they are.
 */
export interface LivePlayerProps extends LiveClassFacts {
  cancelReason?: string | null;
  /**
   * Decides whether the unsupported state offers a link button. The link itself is opened by
   * onJoinWithZoom, which gets no address from here.
   */
  joinUrl?: string;
  liveClassRegistrationStatus?: FetchStatus;
  registerZoomLive?: () => void;
  /** True if the main button opens the meeting's link, so that no second button is needed for the link. */
  isJoinedByLink?: boolean;
  showLinkToJoinViaLink?: boolean;
  showSignInToZoomMessage?: boolean;
  learnerEmail?: string | null;
  /**
   * Called when the countdown ends. The parent has to pass isCountDownTimeOver as true in return
   * if the class should count as started on a slow clock.
   */
  onLiveScheduleTimeOver?: () => void;
  openLiveLesson: () => void;
  /** Opens the meeting's link outside this app. */
  onJoinWithZoom?: () => void;
}

/**
 * Each render of OnAir asks for a redraw one minute later, and that render asks for the next one.
 */
const A_MINUTE = 60_000;

const buttons = { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 } as const;

/**
 * Returns a function that opens the meeting's link. If the link opens the provider's app, an alert first tells the
 * learner which e-mail address must be signed in to that app.
 */
function useLinkOut({ isExternalZoomApp, learnerEmail: email, onJoinWithZoom }: LivePlayerProps) {
  const { t } = useTranslation("player");
  return () => {
    if (!isExternalZoomApp) return onJoinWithZoom?.();
    // The first choice has no handler, so pressing it just closes the alert. The link is opened by
    // the second choice alone.
    const choices = [{ text: t("cancel") }, { text: t("joinNow"), onPress: onJoinWithZoom }];
    const message = t("zoomSignInAlertMessage", { email });
    return alert(t("zoomSignInAlertHead"), message, choices, { cancelable: true });
  };
}

function LinkButton(props: LivePlayerProps) {
  const { t } = useTranslation("player");
  return (
    <Button appearance="ghost" size="medium" onPress={useLinkOut(props)}>
      {t("joinWithZoom")}
    </Button>
  );
}

function OnAir(props: LivePlayerProps) {
  const { t } = useTranslation("player");
  // Called even if the main button doesn't use the link, because hooks have to run in the same
  // order on each render.
  const openLink = useLinkOut(props);
  // Re-renders every minute to update the remaining time of the class.
  useRedrawAt([timeAtSchool() + A_MINUTE]);
  // Rounds the end down to a whole second: 11:00:00.750 becomes 11:00:00.000.
  const end = Math.floor(toDate(props.liveEndTime as TimeValue).getTime() / 1000) * 1000;
  return (
    <>
      <PanelLine>{t("liveEnds") + getTimeFromNow(end)}</PanelLine>
      <View style={buttons}>
        <Button onPress={props.isJoinedByLink ? openLink : () => props.openLiveLesson()}>
          {t(props.isJoinedByLink ? "joinWithZoom" : "joinNow")}
        </Button>
        {props.showLinkToJoinViaLink && <LinkButton {...props} />}
      </View>
      {props.showSignInToZoomMessage && (
        <PanelLine category="c1">{t("signInToZoomAppMessage", { email: props.learnerEmail })}</PanelLine>
      )}
    </>
  );
}

/**
 * Reached if the class takes place in the provider's app and the learner isn't registered. Any
 * status other than IN_PROGRESS, including a failed request or none at all, shows that a
 * registration is required.
 */
function Unregistered({ liveClassRegistrationStatus: status, registerZoomLive }: LivePlayerProps) {
  const { t } = useTranslation("player");
  const isSent = status === fetchStatus.IN_PROGRESS;
  return (
    <>
      <PanelLine>{t(isSent ? "registrationINProgress" : "registrationRequired")}</PanelLine>
      <Button onPress={() => registerZoomLive?.()}>{t("registerToLiveClass")}</Button>
    </>
  );
}

/**
 * The reason is optional. Boolean turns a null or empty reason into false, so that React Native
 * isn't given a bare string outside a Text.
 */
function Cancelled({ cancelReason }: LivePlayerProps) {
  const { t } = useTranslation("player");
  return (
    <>
      <StatusIcon name={iconConstants.alertCircular} status="accent" />
      <PanelLine>{t("liveCancelled")}</PanelLine>
      {Boolean(cancelReason) && <PanelLine category="c1">{cancelReason}</PanelLine>}
    </>
  );
}

function Over() {
  const { t } = useTranslation("player");
  return (
    <>
      <StatusIcon name={iconConstants.checkCircle} status="primary" />
      <PanelLine>{t("liveCompleted")}</PanelLine>
      <PanelLine category="c1">{t("liveNotify")}</PanelLine>
    </>
  );
}

/**
 * Also reached if the start and end are invalid dates, since comparisons with NaN are false in
 * liveClassStateOf.
 */
function Scheduled({ liveStartTime, onLiveScheduleTimeOver }: LivePlayerProps) {
  const { t } = useTranslation("player");
  return (
    <>
      <StatusIcon name={iconConstants.timer} status="accent" />
      <PanelLine>{t("liveSchedule")}</PanelLine>
      <CountDownToLive
        start={liveStartTime as TimeValue}
        includeSeconds
        timeOver={() => onLiveScheduleTimeOver?.()}
      />
    </>
  );
}

/**
 * In this state isExternalZoomApp is false or undefined, so the link button opens the link without
 * the sign-in alert. Without a joinUrl, the message stands alone.
 */
function Unsupported(props: LivePlayerProps) {
  const { t } = useTranslation("player");
  return (
    <>
      <PanelLine>{t("zoomAppDeprecationMessage")}</PanelLine>
      {Boolean(props.joinUrl) && <LinkButton {...props} />}
    </>
  );
}

const Fetching = () => {
  const { t } = useTranslation("player");
  return <Loading size="tiny" message={t("fetchLiveClassDetails")} />;
};
const Unreachable = () => {
  const { t } = useTranslation("player");
  return <PanelLine>{t("fetchLiveClassDetailsFailed")}</PanelLine>;
};
const Unready = () => {
  const { t } = useTranslation("player");
  return <PanelLine>{t("lessonUnderConstruction")}</PanelLine>;
};

/**
 * The Record type demands an entry for each state, so a state added to LiveClassState doesn't
 * compile until it has a content. The entries must be rendered as components, not called as
 * functions, because they use hooks of their own.
 */
const contents: Record<LiveClassState, (props: LivePlayerProps) => ReactNode> = {
  fetching: Fetching,
  unreachable: Unreachable,
  unready: Unready,
  unsupported: Unsupported,
  unregistered: Unregistered,
  cancelled: Cancelled,
  over: Over,
  live: OnAir,
  scheduled: Scheduled,
};

/** Shows the state of a live class, with the buttons for joining it. */
export function LivePlayer(props: LivePlayerProps) {
  // The state is worked out during rendering, so without a redraw at these two times the panel
  // would keep showing the old one. OnAir itself doesn't check whether the class is over.
  useRedrawAt([props.liveStartTime as TimeValue, props.liveEndTime as TimeValue]);
  const Content = contents[liveClassStateOf(props, timeAtSchool())];
  return (
    <PanelBody>
      <Content {...props} />
    </PanelBody>
  );
}
