import { useEffect, useRef, useState } from "react";
import { signIn } from "@/auth";
import type { SchoolConfiguration } from "@/core/config";
import { PELLUMO_CONFIG_ERROR_MSG } from "@/core/constants";
import { I18n } from "@/i18n";
import { appState } from "@/platform/app-state";
import { links } from "@/platform/links";
import { type InstituteRefusal, isRefusal } from "../start/loadSchool";
import { type Invitation, invitationAtStart, invitationIn, readCode } from "./invitation";
import type { PlayStoreReferral } from "./PlayReferralAdapter";

export interface InstituteChoiceProps {
  getSchoolConfigData: (
    schoolId: number,
    forInstituteChoice: boolean,
  ) => Promise<SchoolConfiguration | InstituteRefusal>;
  /** Shows the welcome page of an institute. `false` closes the welcome page. */
  setConfigData: (configuration: SchoolConfiguration | false) => void;
  doSigninUser: StoreActions["doSigninUser"];
  playStoreReferralParams: PlayStoreReferral;
  networkReturnedAt: number;
}

const WELCOME_STAY = 2500;

const { PELLUMO_APP_DISABLED, NO_ANSWER } = PELLUMO_CONFIG_ERROR_MSG;
const DISABLED = "Pellumo App is not enabled for the school. Please contact Admin to enable.";
const INCORRECT = "The code you entered is incorrect. Please check the code and try again.";

function reasonOf({ pellumoErrorMsg }: InstituteRefusal): string {
  if (pellumoErrorMsg === NO_ANSWER) return I18n.t("Network_error");
  return pellumoErrorMsg === PELLUMO_APP_DISABLED ? DISABLED : INCORRECT;
}

// This variable must outlive the component, because the system returns the same launch link until the process ends.
let isLaunchLinkHandled = false;

/**
 * Connects the app to the institute that a code, QR code, link or install referrer names. While the app is connecting
 * to an institute, further attempts are ignored.
 */
export function useInstituteChoice(props: InstituteChoiceProps) {
  const { getSchoolConfigData, setConfigData, doSigninUser, networkReturnedAt } = props;
  const referral = props.playStoreReferralParams;
  const [errorMsg, setErrorMsg] = useState("");
  const [disabled, setDisabled] = useState(false);
  const isLoading = useRef(false);

  const doSignInPellumoUser = (token: string) =>
    signIn(doSigninUser, { exchangeToken: token }).catch(() =>
      console.log("The learner was not signed in by the invitation"),
    );

  const forgetInvitation = () => {
    isLaunchLinkHandled = true;
    referral.current = {};
  };

  const handOver = (configuration: SchoolConfiguration) => {
    setConfigData(configuration);
    setTimeout(() => setConfigData(false), WELCOME_STAY);
  };

  /** Connects to the institute. If its configuration can't be loaded, the promise resolves to the error message. */
  const connect = async ({ schoolId, getToken }: Invitation): Promise<string | undefined> => {
    if (isLoading.current) return;
    if (!schoolId) {
      setErrorMsg(INCORRECT);
      return;
    }
    isLoading.current = true;
    setDisabled(true);
    const result = await getSchoolConfigData(schoolId, true).catch(() => ({ pellumoErrorMsg: "" }));
    isLoading.current = false;
    if (isRefusal(result)) {
      setErrorMsg(reasonOf(result));
      setDisabled(false);
      return result.pellumoErrorMsg;
    }
    const token = getToken();
    forgetInvitation();
    if (token) void doSignInPellumoUser(token);
    handOver(result);
  };

  const handlePellumoInitialUrl = async () => {
    const link = await links.getLaunchUrl().catch(() => null);
    const invitation = invitationAtStart(isLaunchLinkHandled ? null : link, referral.current);
    if (isLoading.current || !invitation.schoolId) return;
    // An invitation is used only once, but it stays valid if the school's server didn't respond.
    if ((await connect(invitation)) !== NO_ANSWER) forgetInvitation();
  };

  const latest = useRef({ handlePellumoInitialUrl, connect });
  latest.current = { handlePellumoInitialUrl, connect };
  useEffect(() => {
    const handle = () => void latest.current.handlePellumoInitialUrl();
    void referral.isRead.then(handle);
    const ignoreReturns = appState.subscribe((phase) => phase === "active" && handle());
    // The institute's web page, opened from this screen, can lead back to the app with a link.
    const ignoreLinks = links.subscribe((url) => {
      const invitation = invitationIn(url);
      if (invitation.schoolId) void latest.current.connect(invitation);
    });
    return () => {
      ignoreReturns();
      ignoreLinks();
    };
  }, [referral]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: retries an unanswered invitation when the network returns
  useEffect(() => void latest.current.handlePellumoInitialUrl(), [networkReturnedAt]);

  return {
    errorMsg,
    disabled,
    clearError: () => setErrorMsg(""),
    onSumbit: (code: string) => connect({ schoolId: readCode(code), getToken: () => null }),
    onScanned: (text: string) => connect(invitationIn(text)),
  };
}
