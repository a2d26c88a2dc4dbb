import { StyleSheet, View } from "react-native";
import type { Drawing } from "@/assets";
import { ActionBar } from "@/ui-mobile/action-bar";
import { Illustration } from "@/ui-mobile/images";
import { Layout } from "@/ui-mobile/layout";
import { Divider, Loading } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

export interface ConfirmationModalProps {
  isVisible: boolean;
  title: string;
  confirmationTitle: string;
  confirmationMessage: string;
  /** The illustration above the confirmation message. */
  svg?: Drawing;
  /** The plain button, at the left. */
  onCancelText: string;
  onCancel: () => unknown;
  /** The main button, at the right. */
  onAcceptText: string;
  onAccept: () => unknown;
  /**
   * Called by the close icon and the back key. The default is `onAccept`, so this prop must be set if
   * `onAccept` deletes or changes anything.
   */
  onCloseModal?: () => unknown;
  isAcceptButtonIsInProgress?: boolean;
  /** Error message if the confirmed action has failed. */
  refusal?: string;
}

const Busy = () => <Loading size="tiny" status="control" />;

/** A full-screen dialog that asks the learner to confirm an action. */
export function ConfirmationModal(props: ConfirmationModalProps) {
  const { isVisible, title, onAccept, onCancel, onCloseModal = onAccept, refusal } = props;
  return (
    <Modal visible={isVisible} coverScreen isFullScreen onClose={onCloseModal}>
      <Layout level="4" style={styles.page}>
        <TopNavBar
          title={title}
          alignment="center"
          navigationIcon="close"
          navigationAction={onCloseModal}
          accessoryRight={() => null}
        />
        <Illustration
          svg={props.svg}
          title={props.confirmationTitle}
          message={props.confirmationMessage}
          style={styles.question}
        />
        {refusal ? (
          <Text role="alert" status="error" style={styles.refusal}>
            {refusal}
          </Text>
        ) : null}
        <View>
          <Divider variant="full-bleed" />
        </View>
        <ActionBar
          accessoryRight={() => (
            <View style={styles.buttons}>
              <Button
                size="small"
                appearance="ghost"
                status="basic"
                text={props.onCancelText.toUpperCase()}
                onPress={onCancel}
              />
              <Button
                size="small"
                text={props.onAcceptText.toUpperCase()}
                accessoryRight={props.isAcceptButtonIsInProgress ? Busy : undefined}
                onPress={onAccept}
              />
            </View>
          )}
        />
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  question: { paddingTop: "12%" },
  refusal: { textAlign: "center", paddingHorizontal: 16, paddingVertical: 8 },
  buttons: { flexDirection: "row", gap: 8 },
});
