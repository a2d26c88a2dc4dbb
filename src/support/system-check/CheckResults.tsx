/*
 * Turns the results of the diagnosis and of the test video into a list of labelled rows. A row
 * pairs a label and a result with a table of words, and the result picks both the word and the
 * tone. No state is kept here, so the list follows the props at each render.
 */
import { View } from "react-native";
import { TroubleShootResults as results } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { ResultRow } from "../troubleshoot/ResultRow";
import type { Diagnosis } from "../troubleshoot/useDiagnosis";

interface CheckResultsProps {
  diagnosis: Diagnosis;
  videoResult: results;
}

/**
 * IDLE and INPROGRESS share a tone here and a text in wordsFor, so a check that hasn't started
 * looks like one that is running.
 */
const tones = {
  [results.IDLE]: "accent",
  [results.INPROGRESS]: "accent",
  [results.SUCCESS]: "primary",
  [results.FAILED]: "error",
};

export function CheckResults({ diagnosis, videoResult }: CheckResultsProps) {
  const { t } = useTranslation("troubleShoot");
  const wordsFor = (success: string, failure: string) => ({
    [results.IDLE]: t("testInProgressMessage"),
    [results.INPROGRESS]: t("testInProgressMessage"),
    [results.SUCCESS]: success,
    [results.FAILED]: failure,
  });
  const plain = wordsFor(t("testSuccessMessage"), t("testFailMessage"));
  const { speed } = diagnosis;
  // The speed row shows the measured speed while running, after success and after failure; with
  // IDLE it keeps the general progress text. Labels also serve as React keys, so two rows must not
  // have the same label.
  const rows = [
    [t("support:testNetworkStatus"), diagnosis.onlineResult, plain],
    [t("support:testNetworkConnectivity"), diagnosis.networkConnectivityResult, plain],
    [
      t("support:testInternetSpeed"),
      diagnosis.internetSpeedResult,
      { ...wordsFor(speed, speed), [results.INPROGRESS]: speed },
    ],
    [t("cdnConnectivity"), diagnosis.cdnConnectivityresult, plain],
    [
      t("support:checkOsVersion"),
      diagnosis.osVersionCheckResult,
      wordsFor(t("supported"), t("notSupported")),
    ],
    [
      t("support:checkDiskSpace"),
      diagnosis.diskSpaceCheckResult,
      wordsFor(t("available"), t("notAvailable")),
    ],
    [t("support:testGettingLogs"), diagnosis.nativeLogsResult, plain],
    [t("testVideoCheck"), videoResult, plain],
  ] as const;
  return (
    <View>
      {rows.map(([label, result, words]) => (
        <ResultRow key={label} label={label} value={words[result]} status={tones[result]} />
      ))}
    </View>
  );
}
