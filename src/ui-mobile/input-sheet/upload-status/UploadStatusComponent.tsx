/*
 * Shows the state of one upload in a full-screen dialog and lets the learner cancel or retry it.
 * The upload's data belong to the caller, so the component itself remembers just two things:
 * whether the question about cancelling is open, and whether a retry was chosen. Cancelling takes
 * two steps, from the footer to the question and from there to `cancelCurrentUpload`. A retry runs
 * through `closeModal` and reaches `retryFunction` only when the dialog has been hidden.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { attachmentUploadingState as states } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { DeleteReply } from "@/ui-mobile/dialogs";
import { GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { isUploading } from "../sheetState";
import type { UploadStatusProps } from "./models";
import { StatusBody } from "./StatusBody";

interface FooterProps extends UploadStatusProps {
  onCancel: () => void;
  onRetry: () => void;
}

function Footer({ fileUploadStatus, closeModal, onCancel, onRetry }: FooterProps) {
  const { t } = useTranslation("discussion");
  // After a failure there is nothing left to cancel, so the same button just closes the dialog,
  // and a retry button appears beside it. During an upload it opens the question instead.
  const hasFailed = fileUploadStatus === states.FAILED;
  // Without a queued, running or failed upload, there is nothing to cancel or retry, and the
  // divider is left out too.
  if (!hasFailed && !isUploading({ fileUploadState: fileUploadStatus })) return null;
  return (
    <>
      <Divider variant="full-bleed" />
      <View style={styles.footer}>
        <Button
          size="small"
          appearance="ghost"
          status="basic"
          text={t("cancelFullCaps")}
          onPress={hasFailed ? closeModal : onCancel}
        />
        {hasFailed ? <Button size="small" status="success" text={t("retry")} onPress={onRetry} /> : null}
      </View>
    </>
  );
}

/** A full-screen dialog with the progress of an upload. Closing it doesn't cancel the upload. */
export function UploadStatusComponent(props: UploadStatusProps) {
  const { isModalOpened, fileUploadStatus, closeModal, cancelCurrentUpload } = props;
  const { t } = useTranslation("discussion");
  const [isAsking, setAsking] = useState(false);
  // Retrying opens the file chooser, which must not open before this dialog has closed.
  const isRetrying = useRef(false);
  const retry = () => {
    // Set before `closeModal`, so that `finishHiding` finds it however soon the dialog is hidden.
    isRetrying.current = true;
    closeModal();
  };
  // Runs after every closing of the dialog, and the flag tells a retry from an ordinary closing.
  // It is reset here, because otherwise the next ordinary closing would start a retry as well.
  const finishHiding = () => {
    if (isRetrying.current) props.retryFunction();
    isRetrying.current = false;
  };
  const stopAsking = () => setAsking(false);
  const cancel = () => {
    cancelCurrentUpload();
    stopAsking();
  };
  // While the question is open, a request to close takes away only the question, and the dialog
  // stays.
  return (
    <Modal
      coverScreen
      isFullScreen
      visible={isModalOpened}
      onClose={isAsking ? stopAsking : closeModal}
      onModalHide={finishHiding}
    >
      <Layout level="1" style={styles.fill}>
        <GeneralNav
          title={t("fileAttachment")}
          iconName={iconConstants.arrowLeft}
          backClicked={() => closeModal()}
        />
        <StatusBody {...props} />
        <Footer {...props} onCancel={() => setAsking(true)} onRetry={retry} />
      </Layout>
      <DeleteReply
        isAttachment
        // An upload that has ended can't be cancelled any more.
        isModalOpened={isAsking && isUploading({ fileUploadState: fileUploadStatus })}
        title={t("fileAttachment")}
        headline={t("cancelUpload")}
        subTitle={t("cancelUploadMessage")}
        buttonPrimaryText={t("yesCancel")}
        buttonSecondaryText={t("noContinue")}
        primaryFunction={cancel}
        secondaryFunction={stopAsking}
        closeModal={stopAsking}
      >
        <Text category="p1" numberOfLines={1}>
          {props.attachmentName}
        </Text>
      </DeleteReply>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: {
    flexDirection: "row",
    justifyContent: "flex-end",
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});
