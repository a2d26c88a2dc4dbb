/*
 * Offers three sources for a file in a sheet at the foot of the screen and reports the pressed
 * one. The caller owns the visibility: a press on a row only calls `onFileChooseModeSelected`, so
 * the sheet stays until `shouldShowFileChooser` turns false. Dismissing takes another path, where
 * the backdrop and the modal's own close request both end in `onFileChooserClose`.
 */
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { FileChooseTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Modal } from "@/ui-mobile/overlay";
import { Sheet, SheetRow } from "@/ui-mobile/sheets";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

export interface FileChooserProps {
  shouldShowFileChooser: boolean;
  /**
   * Called when the learner has chosen a source. The caller must hide this sheet, and open the picker only after the
   * sheet has closed.
   */
  onFileChooseModeSelected: (source: FileChooseTypes) => unknown;
  onFileChooserClose: () => unknown;
  /**
   * Comes from the modal's `onModalHide`, which makes it the signal to wait for before the picker
   * opens.
   */
  onModalCompletelyHidden?: () => unknown;
}

/** Lets the learner choose where to take a file from: camera, photos or files. */
export function FileChooser(props: FileChooserProps) {
  const { shouldShowFileChooser, onFileChooseModeSelected, onFileChooserClose } = props;
  const { t } = useTranslation("common");
  const { sx } = useTheme();
  // The rows appear in this order. Each enum value is both the React key and the argument of the
  // callback, so the values must differ.
  const sources = [
    [FileChooseTypes.FROM_CAMERA, t("fileChooser.camera"), iconConstants.camera],
    [FileChooseTypes.FROM_PHOTO_LIBRARY, t("fileChooser.photoLibrary"), iconConstants.image],
    [FileChooseTypes.FROM_FILE_BROWSER, t("fileChooser.browse"), iconConstants.fileText],
  ] as const;
  return (
    <Modal
      coverScreen
      visible={shouldShowFileChooser}
      style={styles.atFoot}
      onBackdropPress={() => onFileChooserClose()}
      onClose={() => onFileChooserClose()}
      onModalHide={() => props.onModalCompletelyHidden?.()}
    >
      <Sheet aria-label={t("selectOption")}>
        <Text category="c1" style={sx({ marginTop: 2, marginBottom: 1, marginHorizontal: 5 })}>
          {t("selectOption")}
        </Text>
        {sources.map(([source, label, iconName]) => (
          <SheetRow
            key={source}
            iconName={iconName}
            label={label}
            onPress={() => onFileChooseModeSelected(source)}
          />
        ))}
      </Sheet>
    </Modal>
  );
}

const styles = StyleSheet.create({ atFoot: { justifyContent: "flex-end" } });
