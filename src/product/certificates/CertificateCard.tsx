/*
 * Shows how far the learner has got with a certificate, above a single button for its file. The
 * texts come from `messageOf`, which looks at the certificate alone, while the button's label
 * follows the state that `useStoredFile` reports for the file. Both can therefore change
 * independently of each other.
 */
import { Image, StyleSheet, View } from "react-native";
import { pictureSource } from "@/assets";
import { storageType } from "@/core/constants";
import { attachmentDownloadingState as states } from "@/core/enums";
import type { CourseCertificateDetails } from "@/courses";
import { type TextKey, useTranslation } from "@/i18n";
import { Loading } from "@/ui-mobile/loading";
import { Button, Card, Text } from "@/ui-mobile/text";
import { useStoredFile } from "../files/useStoredFile";
import { messageOf } from "./messageOf";

interface CertificateCardProps {
  certificateData: CourseCertificateDetails;
  courseId: number;
  userSelectedDownloadDir: string | null;
}

/**
 * The type accepts a record with missing states, so the compiler won't point out a state that
 * lacks a label. A new state needs an entry here.
 */
const actions: Record<number, TextKey> = {
  [states.UNKNOWN]: "Loading",
  [states.NOT_DOWNLOADED]: "download",
  [states.IN_QUEUE]: "Download_in_queue",
  [states.IN_PROGRESS]: "Downloading",
  [states.DOWNLOADED]: "View_certificate",
  [states.FAILED]: "Download_failed",
};
/**
 * These states add a spinner to the button. Whether it can be pressed depends on the certificate's
 * address and eligibility instead.
 */
const waiting: readonly number[] = [states.UNKNOWN, states.IN_QUEUE, states.IN_PROGRESS];

/** The state of a certificate, with a button that downloads or opens its file. */
export function CertificateCard(props: CertificateCardProps) {
  const { certificateData: certificate, courseId, userSelectedDownloadDir } = props;
  const { t } = useTranslation();
  const file = useStoredFile({
    address: certificate.certificateUrl,
    kind: storageType.STORAGE_TYPE_CERTIFICATES,
    folder: courseId,
    baseDir: userSelectedDownloadDir,
  });
  const [heading, message] = messageOf(certificate);
  // Progress is a fraction: 0.427 becomes " 42%". Rounding down keeps 0.999 at 99%, so 100%
  // appears only once the fraction reaches 1. The leading space separates the number from the
  // label.
  const progress = file.state === states.IN_PROGRESS ? ` ${Math.floor(file.progress * 100)}%` : "";
  const isWaiting = waiting.includes(file.state);
  return (
    <Card disabled style={styles.card}>
      <View style={styles.column}>
        <Image source={pictureSource("logo")} resizeMode="contain" style={styles.logo} />
        <Text category="s1" style={styles.text}>
          {t(heading)}
        </Text>
        <Text category="p2" appearance="hint" style={styles.text}>
          {t(message)}
        </Text>
        <Button
          style={styles.button}
          disabled={!certificate.certificateUrl || !certificate.isElegible}
          accessoryLeft={isWaiting ? () => <Loading size="tiny" status="control" /> : undefined}
          text={t(actions[file.state]) + progress}
          onPress={file.use}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  column: { alignItems: "center", gap: 8 },
  logo: { width: 96, height: 96 },
  text: { textAlign: "center" },
  button: { width: "90%", marginTop: 12 },
});
