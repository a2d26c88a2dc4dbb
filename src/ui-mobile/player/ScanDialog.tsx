import { StyleSheet, View } from "react-native";
import { CardBase } from "@/ui-mobile/cards";
import { Spinner } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";

interface ScanDialogProps {
  title: string;
  message: string;
  isVisible: boolean;
  /** Called on the back key. The caller leaves the screen, but the search for downloaded lessons continues. */
  leave: () => void;
}

/** Shown while the app searches the phone for downloaded lessons. */
export function ScanDialog({ title, message, isVisible, leave }: ScanDialogProps) {
  return (
    <Modal aria-label={title} visible={isVisible} coverScreen onClose={leave} style={styles.centred}>
      <CardBase>
        <Text category="h6">{title}</Text>
        <View style={styles.row}>
          <View>
            <Spinner size="small" status="primary" />
          </View>
          <Text style={styles.message}>{message}</Text>
        </View>
      </CardBase>
    </Modal>
  );
}

const styles = StyleSheet.create({
  centred: { justifyContent: "center", paddingHorizontal: 24 },
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingTop: 12 },
  message: { flex: 1 },
});
