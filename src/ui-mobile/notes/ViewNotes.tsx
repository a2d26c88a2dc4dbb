/*
 * Shows the title and text of a note in a full-screen modal, with a button in the top bar that
 * opens the options. The component keeps no state: the caller owns the visibility and changes it
 * when the toggle is called.
 */
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { GeneralNav } from "@/ui-mobile/headers";
import { IconButton } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";

export interface ViewNotesProps {
  notesTag: string;
  notesText: string;
  showViewNotesComponent: boolean;
  /**
   * Receives no new value, so the caller must flip its own flag. It is only called from inside the
   * visible modal, where flipping means closing.
   */
  toggleShowViewNotesComponent: () => void;
  openOptionsModal: () => void;
}

/** One note on a screen of its own. */
export function ViewNotes(props: ViewNotesProps) {
  const { t } = useTranslation("discussion");
  const close = props.toggleShowViewNotesComponent;
  // A function rather than an element, because the top bar takes its accessory in this form.
  const options = () => (
    <IconButton
      name={iconConstants.ellipsis}
      appearance="ghost"
      status="basic"
      accessibilityLabel={t("options")}
      onPress={props.openOptionsModal}
    />
  );
  return (
    <Modal
      visible={props.showViewNotesComponent}
      coverScreen
      isFullScreen
      onBackdropPress={close}
      onClose={close}
    >
      <Layout level="4" style={styles.fill}>
        <GeneralNav title={t("notes")} backClicked={close} accessoryRight={options} />
        <PageScroll contentContainerStyle={styles.body}>
          <Text category="s1">{props.notesTag}</Text>
          <Text category="p1">{props.notesText}</Text>
        </PageScroll>
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { padding: 16, gap: 8 },
});
