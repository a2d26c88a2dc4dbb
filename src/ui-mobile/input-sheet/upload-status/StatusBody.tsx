/*
 * Draws the middle part of the upload dialog from the props alone, without any state of its own.
 * The wording comes from `statusTexts`, which both components call with the same props, so that
 * the title and the message below it match. The progress bar and the uploading picture depend on a
 * single check of the state.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { attachmentUploadingState as states } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { StatusIcon } from "@/ui-mobile/icons";
import { BrandDrawing } from "@/ui-mobile/images";
import { ProgressBar } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { UploadStatusProps } from "./models";
import { statusTexts } from "./statusTexts";

const DRAWING = 240;

function StatusMessage(props: UploadStatusProps) {
  const { fileUploadStatus, uploadedFileSize, selectedFileSize, convertBytesToSize } = props;
  const { t } = useTranslation("discussion");
  const dangerColor = useKittenTheme()["color-danger-500"];
  // All three values are passed whichever message was chosen, because the key is only known at run
  // time. The sizes become text with their unit first, while the percentage goes in as it is,
  // without rounding.
  const message = t(statusTexts(props).message, {
    uploadedFileSize: convertBytesToSize(uploadedFileSize, true),
    totalSize: convertBytesToSize(selectedFileSize, true),
    percentage: props.uploadPercentage,
  });
  return (
    <View style={styles.message}>
      {fileUploadStatus === states.FAILED ? (
        <StatusIcon name={iconConstants.closeCircle} color={dangerColor} style={styles.icon} />
      ) : null}
      <Text category="c1" appearance="hint">
        {message}
      </Text>
    </View>
  );
}

/** The file's name, the state of its upload and a matching illustration. */
export function StatusBody(props: UploadStatusProps) {
  const { fileUploadStatus, uploadPercentage } = props;
  const { t } = useTranslation("discussion");
  // True only once progress has been reported. A file that is still in the queue therefore gets no
  // bar, and the same picture as a failed upload.
  const isRunning = fileUploadStatus === states.IN_PROGRESS;
  return (
    <PageScroll column="form" style={styles.fill} contentContainerStyle={styles.body}>
      <Text category="p1" numberOfLines={1}>
        {props.attachmentName}
      </Text>
      <Text category="p2" appearance="hint" style={styles.centred}>
        {t(statusTexts(props).title)}
      </Text>
      <BrandDrawing
        svg={isRunning ? "uploadingAttachment" : "cancelUploading"}
        width={DRAWING}
        height={DRAWING}
      />
      {isRunning ? (
        <ProgressBar status="success" name={props.attachmentName} percentage={uploadPercentage} />
      ) : null}
      <StatusMessage {...props} />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
  centred: { textAlign: "center" },
  message: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 20, height: 20 },
});
