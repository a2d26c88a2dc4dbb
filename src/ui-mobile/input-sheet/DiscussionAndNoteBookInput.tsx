import { useEffect, useRef } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { back } from "@/platform/back";
import { useColumn } from "@/ui-mobile/column";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { useKeyboardGap } from "@/ui-mobile/keyboard";
import { alert } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { AttachmentLine } from "./AttachmentLine";
import { EditLine } from "./EditLine";
import { InputBar } from "./InputBar";
import type { InputSheetProps } from "./models";
import { SheetModals } from "./SheetModals";
import { isEditing, isUploading, type SheetState } from "./sheetState";
import { useSheet } from "./useSheet";
import { explainLock } from "./writeAccess";

const FOOT = 12;

/**
 * Cancels a running upload when the learner leaves the screen with the back key. While the upload's dialog is open, the
 * key only closes the dialog.
 */
function useBackKey(state: SheetState, cancelCurrentUpload: () => void) {
  const latest = useRef({ state, cancelCurrentUpload });
  latest.current = { state, cancelCurrentUpload };
  useEffect(
    () =>
      back.subscribe(() => {
        const { state: now } = latest.current;
        if (isUploading(now) && !now.openFileAttachmentModal) latest.current.cancelCurrentUpload();
        return false;
      }),
    [],
  );
}

/** Returns a function that shows the learner why writing isn't allowed. Undefined if the learner may write. */
function useLock(props: InputSheetProps, blur: () => void) {
  const { t } = useTranslation("discussion");
  const lock = explainLock(props);
  return (
    lock &&
    (() => {
      alert(t(lock.title), t(lock.message), [{ text: t(lock.button), style: "cancel" }], {
        cancelable: true,
      });
      blur();
    })
  );
}

/** The bar at the bottom of discussions and notebooks, where the learner writes and edits texts and attaches a file. */
export const DiscussionAndNoteBookInput = (props: InputSheetProps) => (
  // Each discussion has its own draft, so the key remounts the input field for another discussion.
  <InputSheet key={props.draftKey} {...props} />
);

function InputSheet(props: InputSheetProps) {
  const field = useRef<TextFieldHandle>(null);
  const view = useRef<View>(null);
  const gap = useKeyboardGap(view);
  const colors = useKittenTheme();
  const content = useColumn("text", { paddingBottom: FOOT + gap });
  const explain = useLock(props, () => field.current?.blur());
  const { state, firstMessage, dispatch, write, send, leave, isSending, refusal } = useSheet(props, field);
  useBackKey(state, props.cancelCurrentUpload);

  const openFileChooser = () => {
    if (explain) return explain();
    field.current?.blur();
    dispatch({ type: "chooserOpened" });
  };
  const trySending = () => {
    if (!state.message.trim()) return;
    Keyboard.dismiss();
    // The text can only be sent when its attachment has been uploaded. The upload's dialog may have been closed, so it
    // is shown again.
    if (isUploading(state)) dispatch({ type: "statusShown", isOpen: true });
    else send();
  };
  return (
    <View ref={view} style={{ backgroundColor: colors["background-basic-color-1"] }}>
      <ScrollView
        style={[styles.bar, { borderTopColor: colors["border-basic-color-4"] }]}
        contentContainerStyle={content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {isEditing(state) ? <EditLine type={state.askType} onLeave={leave} /> : null}
        <InputBar
          type={props.type}
          written={isEditing(state) ? state.askType : props.type}
          discussionType={props.discussionType}
          field={field}
          firstMessage={firstMessage}
          isUploading={isUploading(state)}
          isSending={isSending}
          onType={write}
          onAttach={openFileChooser}
          onSend={trySending}
          onLockedPress={explain}
        />
        {refusal ? (
          <Text role="alert" category="c1" status="error" style={styles.refusal}>
            {refusal}
          </Text>
        ) : null}
        <AttachmentLine
          state={state}
          getFileNameFromUrl={props.getFileNameFromUrl}
          onRemove={() => dispatch({ type: "removeAsked", isOpen: true })}
        />
      </ScrollView>
      <SheetModals inputs={props} state={state} dispatch={dispatch} onRetry={openFileChooser} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderTopWidth: 0.25 },
  refusal: { paddingHorizontal: 16 },
});
