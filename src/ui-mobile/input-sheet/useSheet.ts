import { type RefObject, useEffect, useImperativeHandle, useReducer, useRef } from "react";
import { noteWithDraft } from "@/core/storage";
import { isBeingSent, useIsOwnerHere, useSending } from "@/ui-mobile/calls";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { keepSheet, openKeptSheet, submitKept } from "./keptSheet";
import type { InputSheetProps, SheetInput } from "./models";
import { sheetReducer } from "./sheetReducer";
import { emptySheet, isUploading } from "./sheetState";

const FOCUS_DELAY = 100;

/** The state and the actions of the input field for questions, replies and notes. */
export function useSheet(props: InputSheetProps, field: RefObject<TextFieldHandle | null>) {
  const { draftKey } = props;
  const [state, dispatch] = useReducer(sheetReducer, props.type, (type) =>
    openKeptSheet(draftKey, emptySheet(type)),
  );
  const firstMessage = useRef(state.message).current;
  const isOwnerHere = useIsOwnerHere();
  useEffect(() => {
    if (isOwnerHere()) keepSheet(draftKey, state);
  }, [draftKey, state, isOwnerHere]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  /**
   * A text that was opened for editing while another text was being sent. It is loaded into the field as soon
   * as the server has accepted the other text.
   */
  const next = useRef<SheetInput>(undefined);

  const load = (input: SheetInput, isCleared?: boolean) => {
    clearTimeout(timer.current);
    // A file that is still uploading belongs to the previous text, so its upload is cancelled.
    if (isUploading(state)) props.cancelCurrentUpload();
    field.current?.removeAll();
    dispatch({ type: "loaded", input });
    sending.forgetRefusal();
    if (isCleared) return;
    field.current?.setValue(input.message ?? "");
    timer.current = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
  };
  const leave = () => {
    field.current?.setValue(state.draft?.message ?? "");
    dispatch({ type: "ended" });
    sending.forgetRefusal();
  };
  const note = draftKey ? noteWithDraft(draftKey) : undefined;
  const sending = useSending(submitKept(draftKey, props.onSubmit), () => {
    leave();
    if (next.current) load(next.current);
  });
  const write = (message: string) => {
    dispatch({ type: "typed", message });
    sending.forgetRefusal();
  };
  useImperativeHandle(props.ref, () => ({
    setInputData: (input: SheetInput, isCleared?: boolean) => {
      if (!sending.isSending) load(input, isCleared);
      else if (!isCleared) next.current = input;
    },
    updateText: write,
  }));
  const send = async () => {
    next.current = undefined;
    await sending.submit(state.message.trim(), state.attachmentUrl, state.data, note);
    dispatch({ type: "noted", sent: note?.read() });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only resumes what was being sent before the sheet opened
  useEffect(() => {
    if (state.message && isBeingSent(draftKey)) void send();
  }, []);
  const { isSending, refusal } = sending;
  const giveUp = () => !isSending && leave();
  return { state, firstMessage, dispatch, write, send, leave: giveUp, isSending, refusal };
}
