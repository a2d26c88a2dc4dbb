import { useSyncExternalStore } from "react";
import { Modal } from "react-native";
import { WebFrame } from "../webview";
import { getOpenPage, subscribeToPage } from "./github";

/** Covers the screen with GitHub's sign-in page while one is asked for. */
export function GithubWindow() {
  const page = useSyncExternalStore(subscribeToPage, getOpenPage);
  if (!page) return null;
  return (
    <Modal animationType="slide" onRequestClose={page.cancel}>
      <WebFrame
        testID="github-page"
        source={{ uri: page.url }}
        shouldOpen={(url) => !page.visit(url)}
        // Android doesn't ask about an address that answers a form.
        onNavigation={({ url }) => page.visit(url)}
        onError={page.fail}
      />
    </Modal>
  );
}
