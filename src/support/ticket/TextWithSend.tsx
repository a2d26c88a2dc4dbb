import { useRef, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { type Outcome, useKeptSending } from "@/ui-mobile/calls";
import { feedbackOf, Icon, type SlotProps } from "@/ui-mobile/controls";
import { TextField, type TextFieldHandle } from "@/ui-mobile/fields";
import type { draftAt } from "../drafts";

const LONGEST = 500;

interface TextWithSendProps {
  onSend: (text: string) => Outcome;
  draft: ReturnType<typeof draftAt>;
}

/** A text field with a send button. The text stays until the school has it. */
export function TextWithSend({ onSend, draft }: TextWithSendProps) {
  const { t } = useTranslation("support");
  const field = useRef<TextFieldHandle>(null);
  const [first] = useState(draft.read);
  const sendDraft = async (text: string) => {
    const refusal = await onSend(text);
    if (!refusal) draft.forget(text);
    return refusal;
  };
  const { isSending, submit } = useKeptSending(
    draft.key,
    sendDraft,
    () => field.current?.removeAll(),
    () => undefined,
  );
  const send = () => {
    const text = field.current?.getValue();
    if (text) void submit(text);
  };
  const plane = ({ style }: SlotProps) => (
    <Pressable
      role="button"
      accessibilityLabel={t("discussion:sendReply")}
      hitSlop={12}
      disabled={isSending}
      style={(state) => [styles.send, feedbackOf(state)]}
      onPress={send}
    >
      <Icon name={iconConstants.paperplane} style={style} />
    </Pressable>
  );
  return (
    <TextField
      ref={field}
      multiline
      shouldAvoidCaption
      maxLength={LONGEST}
      placeholder={t("writeHere")}
      defaultValue={first}
      onChangeCallback={draft.keep}
      disabled={isSending}
      accessoryRight={plane}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({ send: { padding: 4 }, text: { maxHeight: 160 } });
