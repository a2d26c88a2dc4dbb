import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/controls";
import { TextField } from "@/ui-mobile/fields";
import { GeneralNav } from "@/ui-mobile/headers";
import { Divider } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";

const TITLE_LENGTH = 40;

export interface AddAndEditNotesProps {
  /** The sheet's heading. */
  title: string;
  isModalOpened: boolean;
  /** The note to edit; both empty for a new one. */
  notesTag?: string;
  notesText?: string;
  onPress: (description: string, title: string) => void;
  /** Called however the sheet ends, and again once it has gone. */
  closeModal: () => void;
}

/** A sheet over the whole screen to write a note with a title. */
export const AddAndEditNotes = (props: AddAndEditNotesProps) => (
  <Modal
    coverScreen
    isFullScreen
    visible={props.isModalOpened}
    onBackdropPress={props.closeModal}
    onClose={props.closeModal}
    onModalHide={props.closeModal}
  >
    <NoteForm {...props} />
  </Modal>
);

/** Lives as long as the sheet shows, so each opening starts with what it is given. */
function NoteForm({ title, notesTag = "", notesText = "", onPress, closeModal }: AddAndEditNotesProps) {
  const { t } = useTranslation("discussion");
  const [heldTitle, setTitle] = useState(notesTag);
  const [description, setDescription] = useState(notesText);
  const isComplete = heldTitle !== "" && description !== "";
  const save = () => {
    onPress(description, heldTitle);
    closeModal();
  };
  return (
    <Layout style={styles.fill}>
      <GeneralNav title={title} iconName={iconConstants.arrowLeft} backClicked={() => closeModal()} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <View style={styles.label}>
          <Text category="label" style={styles.bold}>{`${t("title").toUpperCase()}*`}</Text>
          <Text category="c1">{t("titleCount", { occupied: heldTitle.length, total: TITLE_LENGTH })}</Text>
        </View>
        <TextField
          shouldAvoidCaption
          placeholder={t("addTitle")}
          maxLength={TITLE_LENGTH}
          defaultValue={notesTag}
          onChangeCallback={setTitle}
        />
        <TextField
          multiline
          isRequired
          shouldAvoidCaption
          label={t("description")}
          placeholder={t("addDescription")}
          defaultValue={notesText}
          onChangeCallback={setDescription}
          textStyle={styles.description}
        />
      </ScrollView>
      <Divider variant="full-bleed" />
      <View style={styles.footer}>
        <Button
          size="small"
          text={t("save")}
          status={isComplete ? "success" : "basic"}
          disabled={!isComplete}
          onPress={save}
        />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { padding: 16, gap: 8 },
  label: { flexDirection: "row", justifyContent: "space-between" },
  bold: { fontWeight: "bold" },
  description: { minHeight: 160, textAlignVertical: "top" },
  footer: { flexDirection: "row", justifyContent: "flex-end", padding: 8 },
});
