import { useEffect, useReducer, useRef } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { back } from "@/platform/back";
import { attachmentUploadingState } from "@/ui-mobile/enums";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { useKeyboardGap } from "@/ui-mobile/keyboard";
import { alert } from "@/ui-mobile/overlay";
import { useKittenTheme } from "@/ui-mobile/theme";
import { AttachmentLine } from "./AttachmentLine";
import { InputBar } from "./InputBar";
import type { InputSheetProps } from "./models";
import { SheetModals } from "./SheetModals";
import { emptySheet, isUploading, type SheetState, sheetReducer } from "./sheetState";
import { useSheetHandle } from "./useSheetHandle";
import { explainLock } from "./writeAccess";

const FOOT = 12;

/** Leaving the screen gives up a running upload; while the upload's own view is open, the key closes that. */
function useBackKey(state: SheetState, cancelCurrentUpload: () => void) {
  const latest = useRef({ state, cancelCurrentUpload });
  latest.current = { state, cancelCurrentUpload };
  useEffect(
    () =>
      back.subscribe(() => {
        const { fileUploadState, openFileAttachmentModal } = latest.current.state;
        const isRunning = fileUploadState === attachmentUploadingState.IN_PROGRESS;
        if (isRunning && !openFileAttachmentModal) latest.current.cancelCurrentUpload();
        return false;
      }),
    [],
  );
}

/** Tells a learner without write access what is missing; nothing for the others. */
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

/** The bar at the foot of discussions and notebooks where the learner writes, edits and attaches a file. */
export function DiscussionAndNoteBookInput(props: InputSheetProps) {
  const { type, onSubmit } = props;
  const [state, dispatch] = useReducer(sheetReducer, type, emptySheet);
  const field = useRef<TextFieldHandle>(null);
  const view = useRef<View>(null);
  const gap = useKeyboardGap(view);
  const colors = useKittenTheme();
  const explain = useLock(props, () => field.current?.blur());
  useSheetHandle(props, state, dispatch, field);
  useBackKey(state, props.cancelCurrentUpload);

  const openFileChooser = () => {
    if (explain) return explain();
    field.current?.blur();
    dispatch({ type: "chooserOpened" });
  };
  const send = () => {
    const message = state.message.trim();
    if (!message || isUploading(state)) return;
    Keyboard.dismiss();
    onSubmit(state.askType, message, state.data, state.attachmentUrl);
    dispatch({ type: "sent" });
  };
  return (
    <View ref={view} style={{ backgroundColor: colors["background-basic-color-1"] }}>
      <ScrollView
        style={[styles.bar, { borderTopColor: colors["border-basic-color-4"] }]}
        contentContainerStyle={{ paddingBottom: FOOT + gap }}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <InputBar
          type={type}
          discussionType={props.discussionType}
          field={field}
          isUploading={isUploading(state)}
          onType={(message) => dispatch({ type: "typed", message })}
          onAttach={openFileChooser}
          onSend={send}
          onLockedPress={explain}
        />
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
});
