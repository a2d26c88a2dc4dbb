import { useContext, useSyncExternalStore } from "react";
import { KeyboardAvoidingView, Modal, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { WebFrame } from "../webview";
import { getOpenPage, subscribeToPage } from "./github";

/** Shows GitHub's sign-in page in a full-screen modal during a sign-in. */
export function GithubWindow() {
  const page = useSyncExternalStore(subscribeToPage, getOpenPage);
  const insets = useContext(SafeAreaInsetsContext);
  if (!page) return null;
  return (
    <Modal animationType="slide" onRequestClose={page.cancel}>
      {/* The system bars cover the edges of the modal, and the modal doesn't shrink when the keyboard opens. */}
      <View style={[styles.window, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}>
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <WebFrame
            testID="github-page"
            source={{ uri: page.url }}
            shouldOpen={(url) => !page.visit(url)}
            // Android doesn't call `shouldOpen` for a redirect after a submitted form.
            onNavigation={({ url }) => page.visit(url)}
            onError={page.fail}
          />
        </KeyboardAvoidingView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1, backgroundColor: "#FFFFFF" }, page: { flex: 1 } });
