/*
 * Shows the profile picture with an edit button and the progress of a photo upload. Editing opens
 * a dialog for the source of the photo, and the upload starts only once that dialog has fully
 * disappeared. The choice is kept in a ref in between, while the upload itself belongs to the
 * parent and arrives as a prop.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AttachmentUploadingState, type FileChooseTypes } from "@/core/enums";
import { useStore } from "@/core/store";
import { getFileNameFromUrl } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { FileChooser } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { ProfilePicture } from "./ProfilePicture";
import type { usePhotoUpload } from "./usePhotoUpload";

type Upload = ReturnType<typeof usePhotoUpload>;

/**
 * A failure comes first, even if an address is present. A running upload shows its progress, such
 * as ": 40%" after the translated word, and otherwise the file name from the address is shown.
 * Before any upload there is nothing to tell, so nothing is drawn.
 */
function UploadLine({ state, percent, isTooLarge, address }: Upload) {
  const { t } = useTranslation("common");
  if (state === AttachmentUploadingState.FAILED)
    return (
      <Text category="c1" status="error" role="alert">
        {t(isTooLarge ? "errorHead.fileSizeTooHigh" : "uploadState.uploadFailed")}
      </Text>
    );
  const isRunning = state === AttachmentUploadingState.IN_PROGRESS;
  if (!isRunning && !address) return null;
  return (
    <Text category="c1" appearance="hint" numberOfLines={1}>
      {isRunning ? `${t("uploadState.attachmentUploading")}: ${percent}%` : getFileNameFromUrl(address)}
    </Text>
  );
}

export function PhotoChoice({ upload }: { upload: Upload }) {
  const { t } = useTranslation("account");
  const { sharedUserProfilePhoto } = useStore("selectSharedUserProfilePhoto");
  const [isChoosing, setChoosing] = useState(false);
  // A ref, because the choice must outlast the closing of the dialog but never affects what is
  // drawn.
  const source = useRef<FileChooseTypes>(undefined);
  const open = () => {
    // Forgets the previous choice. Otherwise, opening the dialog again and dismissing it would
    // start another upload from the old source.
    source.current = undefined;
    setChoosing(true);
  };
  // A newly uploaded photo takes precedence over the stored one, so it is visible before the store
  // has caught up.
  return (
    <View style={styles.photo}>
      <ProfilePicture picture={upload.address || sharedUserProfilePhoto} label={t("edit")} onEdit={open} />
      <UploadLine {...upload} />
      <FileChooser
        shouldShowFileChooser={isChoosing}
        onFileChooserClose={() => setChoosing(false)}
        onFileChooseModeSelected={(chosen) => {
          source.current = chosen;
          setChoosing(false);
        }}
        // The system's file picker or camera can only open after this dialog has disappeared.
        onModalCompletelyHidden={() => {
          if (source.current) void upload.start(source.current);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ photo: { alignItems: "center", gap: 8 } });
