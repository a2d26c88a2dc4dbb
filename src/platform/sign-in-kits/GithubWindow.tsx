import { useContext, useSyncExternalStore } from "react";
import { KeyboardAvoidingView, Modal, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { WebFrame } from "../webview";
import { getOpenPage, subscribeToPage } from "./github";

/** Covers the screen with GitHub's sign-in page while one is asked for. */
export function GithubWindow() {
  const page = useSyncExternalStore(subscribeToPage, getOpenPage);
  const insets = useContext(SafeAreaInsetsContext);
  if (!page) return null;
  return (
    <Modal animationType="slide" onRequestClose={page.cancel}>
      {/* The window lies under the system's bars, and doesn't shrink for the keyboard. */}
      <View style={[styles.window, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}>
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <WebFrame
            testID="github-page"
            source={{ uri: page.url }}
            shouldOpen={(url) => !page.visit(url)}
            // Android doesn't ask about an address that answers a form.
            onNavigation={({ url }) => page.visit(url)}
            onError={page.fail}
          />
        </KeyboardAvoidingView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1, backgroundColor: "#FFFFFF" }, page: { flex: 1 } });
