/*
 * Collects a reply and hands it to onSend, with a draft stored under draftKey. The field holds the
 * visible text itself: changes are written to the kept form, and the ref serves to read and empty
 * the field. A press on the paper plane leads through send to submit, and from there to onSend
 * with the kept text.
 */
import { useRef } from "react";
import { Pressable, StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import type { SentNote } from "@/core/storage";
import { useTranslation } from "@/i18n";
import { type SendResult, useKeptForm } from "@/ui-mobile/calls";
import { TextField, type TextFieldHandle } from "@/ui-mobile/fields";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import type { SlotProps } from "@/ui-mobile/text";

const LONGEST = 500;

interface TextWithSendProps {
  onSend: (text: string, note: SentNote) => SendResult;
  /**
   * Has to differ between conversations, or they would share one draft.
   */
  draftKey: string;
}

/** Text field with a send button. The text is kept until the school has received it. */
export function TextWithSend({ onSend, draftKey }: TextWithSendProps) {
  const { t } = useTranslation("support");
  const field = useRef<TextFieldHandle>(null);
  // The form doesn't control the field, which takes only its starting text from first. That is why
  // finish empties the field through the ref. tell does nothing, because SupportTicket already
  // shows a message after a refusal.
  const { first, write, isSending, submit } = useKeptForm({
    key: draftKey,
    begun: { text: "" },
    send: ({ text }, note) => onSend(text, note),
    finish: () => field.current?.removeAll(),
    tell: () => undefined,
  });
  const send = () => {
    // An empty field submits nothing.
    if (field.current?.getValue()) void submit();
  };
  // The style comes from the field and is meant for the icon. hitSlop extends the touch area of
  // the small button by 12 on each side.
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
      defaultValue={first.text}
      onChangeCallback={(text) => write({ text })}
      disabled={isSending}
      accessoryRight={plane}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({ send: { padding: 4 }, text: { maxHeight: 160 } });
