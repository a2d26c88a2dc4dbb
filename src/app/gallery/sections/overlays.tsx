/*
 * Shows alerts, a modal, a toast and a snackbar, each started by a button press. Both specimens
 * are passed as components, since they call hooks and those can only run while React renders.
 */
import { useState } from "react";
import { Alert } from "@/ui-mobile/kit";
import { Layout } from "@/ui-mobile/layout";
import { Modal, useSnackbar, useToast } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { Row } from "../Row";
import type { GallerySection } from "../section";

function Dialogs() {
  const [isOpen, setOpen] = useState(false);
  // Only the two buttons of the first alert write this. It keeps the last answer, and the long
  // alert and the modal leave it alone.
  const [answer, setAnswer] = useState("Nothing answered yet");
  // Shared by onClose, the backdrop and "Done", because the modal's visible prop follows this
  // state and nothing else here sets it to false.
  const close = () => setOpen(false);
  const ask = () =>
    Alert.alert("Leave the test?", "Your answers are kept for two days.", [
      { text: "Stay", style: "cancel", onPress: () => setAnswer("Stayed") },
      { text: "Leave", style: "destructive", onPress: () => setAnswer("Left") },
    ]);
  // The sentence has 33 characters with its trailing space, so 80 repeats make a body of 2640
  // characters to test overflow.
  const tellAll = () => Alert.alert("Terms of this course", "What you may do with the course. ".repeat(80));
  return (
    <>
      <Row>
        <Button text="Alert" onPress={ask} />
        <Button text="Long alert" onPress={tellAll} />
        <Button text="Modal" onPress={() => setOpen(true)} />
      </Row>
      <Text>{answer}</Text>
      <Modal visible={isOpen} onClose={close} onBackdropPress={close} style={{ justifyContent: "flex-end" }}>
        <Layout style={{ padding: 24, gap: 16 }}>
          <Text category="h6">Choose a quality</Text>
          <Text>A lower one saves data.</Text>
          <Button text="Done" onPress={close} />
        </Layout>
      </Modal>
    </>
  );
}

function Messages() {
  // Both hooks return an array whose first element is the function that shows the message.
  const [showToast] = useToast();
  const [showSnackbar] = useSnackbar();
  return (
    <Row>
      <Button text="Toast" onPress={() => showToast("The link was copied")} />
      <Button
        text="Snackbar"
        onPress={() => showSnackbar("You are offline", undefined, { buttonText: "Try again" })}
      />
    </Row>
  );
}

export const overlays: GallerySection = {
  title: "Messages",
  specimens: [
    { name: "Dialogs", show: Dialogs },
    { name: "Short messages", show: Messages },
  ],
};
