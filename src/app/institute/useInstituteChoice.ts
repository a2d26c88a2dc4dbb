import { useEffect, useRef, useState } from "react";
import { signIn } from "@/auth";
import type { SchoolConfiguration } from "@/core/config";
import { PELLUMO_CONFIG_ERROR_MSG } from "@/core/constants";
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
  /** Shows the welcome to the institute; false ends it. */
  setConfigData: (configuration: SchoolConfiguration | false) => void;
  doSigninUser: StoreActions["doSigninUser"];
  playStoreReferralParams: PlayStoreReferral;
}

const WELCOME_STAY = 2500;

const { PELLUMO_APP_DISABLED } = PELLUMO_CONFIG_ERROR_MSG;
const DISABLED = "Pellumo App is not enabled for the school. Please contact Admin to enable.";
const INCORRECT = "The code you entered is incorrect. Please check the code and try again.";

// For the life of the process: the system keeps naming the link that started the app.
let isLaunchLinkHandled = false;

/** Connects the app to an institute, by whatever names it. One at a time: what comes meanwhile waits or is dropped. */
export function useInstituteChoice(props: InstituteChoiceProps) {
  const { getSchoolConfigData, setConfigData, doSigninUser, playStoreReferralParams: referral } = props;
  const [errorMsg, setErrorMsg] = useState("");
  const [disabled, setDisabled] = useState(false);
  const isLoading = useRef(false);

  const doSignInPellumoUser = (token: string) =>
    signIn(doSigninUser, { exchangeToken: token }).catch(() =>
      console.log("The learner was not signed in by the invitation"),
    );

  const handOver = (configuration: SchoolConfiguration) => {
    setConfigData(configuration);
    setTimeout(() => setConfigData(false), WELCOME_STAY);
  };

  const connect = async ({ schoolId, getToken }: Invitation) => {
    if (isLoading.current) return;
    if (!schoolId) return setErrorMsg(INCORRECT);
    isLoading.current = true;
    setDisabled(true);
    const result = await getSchoolConfigData(schoolId, true).catch(() => ({ pellumoErrorMsg: "" }));
    isLoading.current = false;
    if (isRefusal(result)) {
      setErrorMsg(result.pellumoErrorMsg === PELLUMO_APP_DISABLED ? DISABLED : INCORRECT);
      setDisabled(false);
      return;
    }
    const token = getToken();
    if (token) void doSignInPellumoUser(token);
    handOver(result);
  };

  const handlePellumoInitialUrl = async () => {
    const link = await links.getLaunchUrl().catch(() => null);
    const invitation = invitationAtStart(isLaunchLinkHandled ? null : link, referral.current);
    if (isLoading.current || !invitation.schoolId) return;
    isLaunchLinkHandled = true;
    referral.current = {};
    await connect(invitation);
  };

  const latest = useRef({ handlePellumoInitialUrl, connect });
  latest.current = { handlePellumoInitialUrl, connect };
  useEffect(() => {
    const handle = () => void latest.current.handlePellumoInitialUrl();
    handle();
    void referral.isRead.then(handle);
    const ignoreReturns = appState.subscribe((phase) => phase === "active" && handle());
    // The institute's page was opened from here and has led back.
    const ignoreLinks = links.subscribe((url) => {
      const invitation = invitationIn(url);
      if (invitation.schoolId) void latest.current.connect(invitation);
    });
    return () => {
      ignoreReturns();
      ignoreLinks();
    };
  }, [referral]);

  return {
    errorMsg,
    disabled,
    clearError: () => setErrorMsg(""),
    onSumbit: (code: string) => connect({ schoolId: readCode(code), getToken: () => null }),
    onScanned: (text: string) => connect(invitationIn(text)),
  };
}
