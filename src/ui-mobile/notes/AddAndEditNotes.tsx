import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { type Outcome, useSending } from "@/ui-mobile/calls";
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
  /** The sheet stays until this has ended in nothing, and shows why it did not. */
  onPress: (description: string, title: string) => Outcome;
  /** Called however the sheet ends, and again once it has gone. */
  closeModal: () => void;
}

/** A sheet over the whole screen to write a note with a title. */
export function AddAndEditNotes(props: AddAndEditNotesProps) {
  const { isModalOpened, onPress, closeModal } = props;
  const saving = useSending(onPress, closeModal);
  // It may still be refused, and would be gone.
  const close = () => {
    if (saving.isSending) return;
    saving.forgetRefusal();
    closeModal();
  };
  return (
    <Modal
      coverScreen
      isFullScreen
      visible={isModalOpened}
      onBackdropPress={close}
      onClose={close}
      onModalHide={close}
    >
      <NoteForm {...props} closeModal={close} saving={saving} />
    </Modal>
  );
}

type NoteFormProps = AddAndEditNotesProps & { saving: ReturnType<typeof useSending<[string, string]>> };

/** Lives as long as the sheet shows, so each opening starts with what it is given. */
function NoteForm({ title, notesTag = "", notesText = "", closeModal, saving }: NoteFormProps) {
  const { t } = useTranslation("discussion");
  const [heldTitle, setTitle] = useState(notesTag);
  const [description, setDescription] = useState(notesText);
  const isComplete = heldTitle !== "" && description !== "";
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
          editable={!saving.isSending}
          defaultValue={notesTag}
          onChangeCallback={setTitle}
        />
        <TextField
          multiline
          isRequired
          shouldAvoidCaption
          label={t("description")}
          placeholder={t("addDescription")}
          editable={!saving.isSending}
          defaultValue={notesText}
          onChangeCallback={setDescription}
          textStyle={styles.description}
        />
      </ScrollView>
      <Divider variant="full-bleed" />
      <View style={styles.footer}>
        <Text role="alert" category="c1" status="error" style={styles.refusal}>
          {saving.refusal}
        </Text>
        <Button
          size="small"
          text={t("save")}
          status={isComplete ? "success" : "basic"}
          disabled={!isComplete || saving.isSending}
          onPress={() => saving.submit(description, heldTitle)}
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
  footer: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 8, padding: 8 },
  refusal: { flexShrink: 1 },
});
