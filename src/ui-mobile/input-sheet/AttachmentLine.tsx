/*
 * Turns the upload state of the sheet into one line under the text field: a text, its colour, an
 * icon and up to two ways to remove the file. It holds no state of its own. Both buttons call
 * onRemove, with which the sheet opens a confirmation, so a press doesn't remove the file at once.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { attachmentUploadingState as states } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { InputSheetProps } from "./models";
import { isEditing, type SheetState } from "./sheetState";

interface AttachmentLineProps extends Pick<InputSheetProps, "getFileNameFromUrl"> {
  state: SheetState;
  onRemove: () => void;
}

function useStatusText({ state, getFileNameFromUrl }: AttachmentLineProps): string {
  const { t } = useTranslation("common");
  const { t: inDiscussion } = useTranslation("discussion");
  // The name given by the upload comes first. An existing attachment may have only its address,
  // from which a name is then derived.
  const name = state.attachmentName || getFileNameFromUrl(state.attachmentUrl ?? "") || "";
  switch (state.fileUploadState) {
    case states.IN_PROGRESS:
      // Rounding down means that 99.6 shows as 99%, so 100% doesn't appear before the upload has
      // got there.
      return `${t("uploadState.attachmentUploading")}: ${Math.floor(state.uploadProgressInPercentage)}%`;
    case states.IN_QUEUE:
      return t("uploadState.uploadInQueue");
    case states.FAILED:
      // A cancelled upload also has the state FAILED, so the cancellation must be checked before
      // the reasons for a real failure.
      if (state.isUploadCancelled) return inDiscussion("fileUploadCancelledTitle");
      return t(state.isUploadFileSizeExceeded ? "errorHead.fileSizeTooHigh" : "uploadState.uploadFailed");
    case states.UPLOADED:
      // The comma separates the name from the "remove" button that follows it in this state only.
      return `${name},`;
    default:
      return name;
  }
}

/** Shows the state of the attachment, with a button that removes it. */
export function AttachmentLine(props: AttachmentLineProps) {
  const { state, onRemove } = props;
  const { t } = useTranslation("discussion");
  const text = useStatusText(props);
  const iconColor = useKittenTheme()["text-basic-color"];
  const { fileUploadState } = state;
  // A cancellation was the learner's own choice and isn't coloured as an error.
  const hasFailed = fileUploadState === states.FAILED && !state.isUploadCancelled;
  const isUploaded = fileUploadState === states.UPLOADED;
  // This return comes after the hooks, which React needs to run in the same order on every render.
  // An edited item with an older file has an address but no upload, so its line is still shown.
  if (fileUploadState === states.NOT_UPLOADED && !state.attachmentUrl) return null;
  return (
    <View style={styles.line}>
      {isEditing(state) ? (
        <Pressable role="button" accessibilityLabel={t("removeAttachment")} hitSlop={16} onPress={onRemove}>
          <StatusIcon name={iconConstants.minusCircle} color={iconColor} style={styles.icon} />
        </Pressable>
      ) : null}
      {isUploaded ? (
        <StatusIcon name={iconConstants.checkCircle} status="success" style={styles.icon} />
      ) : null}
      <Text
        category="c1"
        numberOfLines={1}
        status={hasFailed ? "error" : "basic"}
        style={isUploaded ? styles.name : styles.text}
      >
        {text}
      </Text>
      {isUploaded ? (
        <Text role="button" category="c2" style={styles.remove} onPress={onRemove}>
          {t("remove")}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 16, paddingTop: 4 },
  icon: { width: 14, height: 14 },
  text: { flexShrink: 1 },
  name: { width: 200 },
  remove: { paddingVertical: 6 },
});
