/*
 * Shows a spinner until the screen has entered, then the page in a web view, and turns what the
 * page reports into callbacks, uploads, downloads or a new height. Text from WebPageFrame goes
 * through readPageMessage to answerPage, which uses the actions built here. In the other
 * direction, the host and the handle given to the parent reach the page through the same frame
 * ref.
 */
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { useHasEntered } from "@/platform/screen-entry";
import type { WebFrameHandle } from "@/platform/webview";
import { useAvailableWidth } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { answerPage } from "./answerPage";
import { createAttachments } from "./attachments";
import type { MathJaxComponentProps } from "./models";
import { PageFileChooser } from "./PageFileChooser";
import type { PageHost } from "./pageHost";
import { readPageMessage } from "./readPageMessage";
import { usePageHost } from "./usePageHost";
import { PageSpinner, WebPageFrame } from "./WebPageFrame";

/** Space below the content, so that its last line doesn't touch the edge. */
const FOOT = 50;

function useKeyboardRequest(host: PageHost, timeStamp: MathJaxComponentProps["hideKeyBoardTimeStamp"]) {
  const last = useRef(timeStamp);
  useEffect(() => {
    // A stamp of 1 after undefined stays silent, but 2 after 1 tells the page.
    if (last.current && last.current !== timeStamp) host.tell({ event: "hideKeyboard" });
    last.current = timeStamp;
  }, [host, timeStamp]);
}

/** Renders HTML in a web view that is as high as its content, and handles the messages of the page. */
export function MathJaxComponent(props: MathJaxComponentProps) {
  const { initialHeight = 0 } = props;
  const frame = useRef<WebFrameHandle>(null);
  const host = usePageHost(props, frame);
  // Kept in state because it remembers running downloads and downloaded paths. A new one on each
  // render would forget them, and a second tap would download again.
  const [handleAttachment] = useState(() => createAttachments(host));
  const [reported, setReported] = useState(0);
  const [showFileChooser, setFileChooser] = useState(false);
  const width = useAvailableWidth();
  const hasScreenEntered = useHasEntered();
  useKeyboardRequest(host, props.hideKeyBoardTimeStamp);
  // Before the screen has entered there is no frame, so these calls do nothing.
  useImperativeHandle(props.ref, () => ({
    runScript: (script) => frame.current?.runScript(script),
    send: (text) => frame.current?.send(text),
    goBack: () => frame.current?.goBack(),
    reload: () => frame.current?.reload(),
  }));

  const actions = {
    // The height never shrinks: after 300, a report of 250 leaves it at 300.
    growTo: (height: number) => setReported((held) => Math.max(held, height)),
    openFileChooser: () => setFileChooser(true),
    handleAttachment,
  };
  if (!hasScreenEntered)
    return (
      <Layout level="4" style={[styles.waiting, props.loadingStyle]}>
        <PageSpinner />
      </Layout>
    );
  // With 320 reported and an initial height of 200, the layout is 370 high.
  const height = Math.max(reported, initialHeight) + FOOT;
  return (
    <Layout level="4" style={[styles.page, { height, maxWidth: width }]}>
      <WebPageFrame
        inputs={props}
        frame={frame}
        onText={(text) => answerPage(readPageMessage(text), props, actions)}
      />
      <PageFileChooser host={host} isOpen={showFileChooser} onClose={() => setFileChooser(false)} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: FOOT },
  page: { flexGrow: 1, width: "100%" },
});
