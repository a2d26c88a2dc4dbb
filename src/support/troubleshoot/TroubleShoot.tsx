/*
 * Shows the progress of a diagnosis that is kept in the store, and what the learner can do when it
 * ends. `useDiagnosis` supplies the results, `Results` lists them, and `endOf` reduces them to one
 * outcome that decides the message, the buttons and whether the screen closes itself. A sent
 * ticket closes the screen after a short wait. An uploaded report or a failure keeps it open, with
 * buttons to go on to the web form or to retry.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { TroubleShootResults as results, SupportStates } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { close, navigateBack } from "@/navigation";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { SupportWebForm } from "../form/SupportWebForm";
import { ResultRow } from "./ResultRow";
import { type Diagnosis, useDiagnosis } from "./useDiagnosis";

/**
 * In milliseconds, so the success message stays for two seconds before the screen closes.
 */
const TIME_TO_READ = 2000;

function Results({ diagnosis }: { diagnosis: Diagnosis }) {
  const { t } = useTranslation("support");
  // Keyed by result, so a new member of the enum needs an entry here, or its row would have no
  // text.
  const words = {
    [results.IDLE]: "-",
    [results.INPROGRESS]: t("troubleShoot:testInProgressMessage"),
    [results.SUCCESS]: t("testSuccessMessage"),
    [results.FAILED]: t("testFailMessage"),
  };
  // The optional third item is a measured value that is shown instead of the word for the result.
  // Labels serve as React keys and must differ.
  const rows = [
    [t("testNetworkStatus"), diagnosis.onlineResult],
    [t("testNetworkConnectivity"), diagnosis.networkConnectivityResult],
    [t("testCdnConnectivity"), diagnosis.cdnConnectivityresult],
    [t("testInternetSpeed"), diagnosis.internetSpeedResult, diagnosis.speed],
    [t("checkOsVersion"), diagnosis.osVersionCheckResult],
    [t("checkDiskSpace"), diagnosis.diskSpaceCheckResult],
    [t("testGettingLogs"), diagnosis.nativeLogsResult],
    [t("submittingReport"), diagnosis.uploadReportResult],
  ] as const;
  // The speed stays hidden until its check has begun: IDLE gives "-", while any other result gives
  // the text of `speed`, such as "12 Mb/s". Rows without a value fall through to `words`.
  return rows.map(([label, result, value]) => (
    <ResultRow
      key={label}
      label={label}
      value={(result !== results.IDLE && value) || words[result]}
      status={result === results.FAILED ? "error" : "primary"}
    />
  ));
}

/** Outcome of the diagnosis. Undefined while it is running. */
function endOf({ supportState, supportApiStatus, ...diagnosis }: Diagnosis) {
  // A technical issue ends with the upload of the report, any other issue with the reply to the
  // ticket request.
  const { isTechnicalIssue, supportErrorMessage, uploadReportResult } = diagnosis;
  if (isTechnicalIssue) {
    if (supportErrorMessage) return "failed";
    return uploadReportResult === results.SUCCESS ? "uploaded" : undefined;
  }
  // The request status counts only while a new ticket is being submitted. In any other support
  // state this is false, so the outcome stays undefined and a status left by something else isn't
  // taken for this ticket's.
  const status = supportState === SupportStates.SUBMITTING_NEW_TICKET && supportApiStatus;
  if (status === fetchStatus.FAILED) return "failed";
  if (status !== fetchStatus.SUCCESS) return undefined;
  // A request can succeed and still carry an error message, which makes it a failure here.
  return supportErrorMessage ? "failed" : "ticket";
}

function useReturnWhen(isDone: boolean): void {
  // The cleanup cancels the timer if the screen is unmounted or `isDone` turns false within the
  // wait, for example because the diagnosis was started again.
  useEffect(() => {
    if (!isDone) return;
    // The screen is closed by its name, because the learner may have opened another screen before the timer ends.
    const timer = setTimeout(() => close(navigatorScreens.TROUBLESHOOT), TIME_TO_READ);
    return () => clearTimeout(timer);
  }, [isDone]);
}

function Outcome({ diagnosis }: { diagnosis: Diagnosis }) {
  const { t } = useTranslation("support");
  const end = endOf(diagnosis);
  if (end === "failed")
    return (
      <View role="alert" style={styles.failure}>
        <Text category="s1">{t("diagnosisResult")}</Text>
        <Text status="error">{diagnosis.supportErrorMessage}</Text>
        {diagnosis.isTicketSent && <Text>{t("sentWithoutReport")}</Text>}
      </View>
    );
  // While the diagnosis runs, `end` is undefined and nothing is shown. Here it can otherwise be
  // just "ticket" or "uploaded", as failures returned above.
  return end ? (
    <Text role="status" category="s1" status="primary" style={styles.success}>
      {t(end === "ticket" ? "submitTicketSuccess" : "logsGenerated")}
    </Text>
  ) : null;
}

/** Checks the device and its connection step by step, and shows the results. */
export function TroubleShoot() {
  const { t } = useTranslation("support");
  const diagnosis = useDiagnosis();
  const end = endOf(diagnosis);
  const [isFormOpen, setFormOpen] = useState(false);
  // "uploaded" doesn't close the screen, because the learner still has to press "Next" to open the
  // web form.
  useReturnWhen(end === "ticket");
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title="Connection Diagnosis" alignment="center" navigationAction={navigateBack} />
      <PageScroll column="form" contentContainerStyle={styles.body}>
        <Text appearance="hint">{t("troubleShootInfo")}</Text>
        <View>
          <Results diagnosis={diagnosis} />
        </View>
        <Outcome diagnosis={diagnosis} />
      </PageScroll>
      {(end === "failed" || end === "uploaded") && (
        <BottomScreenActionBar>
          {end === "failed" && (
            <Button size="small" text={t("retryDiagnosis").toUpperCase()} onPress={diagnosis.startAgain} />
          )}
          {diagnosis.isTechnicalIssue && (
            <Button size="small" text={t("next").toUpperCase()} onPress={() => setFormOpen(true)} />
          )}
        </BottomScreenActionBar>
      )}
      {isFormOpen && <SupportWebForm close={() => setFormOpen(false)} />}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  failure: { gap: 8 },
  success: { textAlign: "center" },
});
