import type { Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { type AskType, askType, maxLimits } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { TextField, type TextFieldHandle } from "@/ui-mobile/fields";
import { IconButton } from "@/ui-mobile/icons";
import { Spinner } from "@/ui-mobile/loading";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { InputSheetProps } from "./models";
import { wordingOf } from "./wording";

interface InputBarProps extends Pick<InputSheetProps, "type" | "discussionType"> {
  /**
   * Type of the text in the field. While an existing text is edited, it differs from `type`, which is the
   * type of new texts.
   */
  written: AskType;
  field: Ref<TextFieldHandle>;
  /** The stored draft that the field shows at first. */
  firstMessage: string;
  isUploading: boolean;
  /**
   * Whether the text has been sent and the request is still pending. Until the response arrives, the text can't be
   * changed.
   */
  isSending: boolean;
  onType: (text: string) => void;
  onAttach: () => void;
  onSend: () => void;
  /**
   * Only set if the learner isn't allowed to write. Every press on the bar then calls this function, which shows the
   * reason to the learner.
   */
  onLockedPress?: () => void;
}

interface BarButtonProps {
  name: IconName;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

function BarButton({ name, label, disabled, onPress }: BarButtonProps) {
  const tintColor = useKittenTheme()["text-basic-color"];
  return (
    <IconButton
      name={name}
      appearance="ghost"
      status="basic"
      size="small"
      iconStyle={{ width: 24, height: 24, tintColor }}
      buttonStyle={styles.button}
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
    />
  );
}

const Waiting = () => (
  <View style={styles.spinner}>
    <Spinner size="small" status="primary" />
  </View>
);

/** The text field, with buttons to attach a file and to send. */
export function InputBar(props: InputBarProps) {
  const { type, discussionType, field, isUploading, isSending, onLockedPress } = props;
  const { t } = useTranslation("discussion");
  const takesFiles = type === askType.DISCUSSION_ASK || type === askType.DISCUSSION_REPLY;
  const attach = isUploading ? (
    <Waiting />
  ) : (
    <BarButton
      name={iconConstants.attachment}
      label={t("attachFile")}
      disabled={isSending}
      onPress={props.onAttach}
    />
  );
  const send = isSending ? (
    <Waiting />
  ) : (
    <BarButton
      name={iconConstants.paperplane}
      label={t(wordingOf(props.written, discussionType).send)}
      onPress={props.onSend}
    />
  );
  const placeholder = `${t(wordingOf(type, discussionType).placeholder)}...`;
  const bar = (
    <TextField
      ref={field}
      defaultValue={props.firstMessage}
      size="large"
      multiline
      shouldAvoidCaption
      placeholder={placeholder}
      maxLength={maxLimits.DISCUSSION_INPUT_MAX_CHAR}
      editable={!onLockedPress && !isSending}
      onChangeCallback={props.onType}
      accessoryLeft={takesFiles ? attach : undefined}
      accessoryRight={send}
      style={styles.field}
      textStyle={styles.text}
    />
  );
  if (!onLockedPress) return bar;
  return (
    <View>
      <View pointerEvents="none" aria-hidden>
        {bar}
      </View>
      {/* This button lies on top of the bar. It can't contain the bar, because the bar has buttons and buttons can't be
          nested. */}
      <Pressable
        role="button"
        accessibilityLabel={placeholder}
        style={StyleSheet.absoluteFill}
        onPress={onLockedPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: "100%", borderColor: "transparent", backgroundColor: "transparent" },
  text: { alignSelf: "center", maxHeight: 120, textAlignVertical: "center" },
  button: { paddingHorizontal: 4, borderWidth: 0 },
  spinner: { width: 32, height: 32 },
});
