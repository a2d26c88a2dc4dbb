/*
 * Draws the form where a learner types an institute code, starts the QR scanner or asks for help.
 * It keeps its own copy of the code and also reports each change to the parent, which hands the
 * text back as the default value when the form mounts again. Connecting is left to the parent: its
 * `disabled` and error props decide whether the Connect button, a progress indicator or an error
 * strip is drawn.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { assets } from "@/assets";
import { TextField } from "@/ui-mobile/fields";
import { Icon } from "@/ui-mobile/icons";
import { Image } from "@/ui-mobile/images";
import { Spinner } from "@/ui-mobile/loading";
import { feedbackOf } from "@/ui-mobile/press";
import { Button, Text } from "@/ui-mobile/text";
import { colors } from "./colors";
import { PellumoErrorComponent, type SchoolConfigError } from "./PellumoErrorComponent";

interface CodeFormProps {
  /** The code that the learner typed before the form was last unmounted. */
  defaultValue: string;
  /**
   * An empty `errorMsg` means that no error strip is drawn.
   */
  schoolConfigError: SchoolConfigError;
  /** True while the app is connecting to an institute. */
  disabled: boolean;
  onChangeCode: (code: string) => void;
  onSumbit: (code: string) => void;
  onScanPress: () => void;
  onKnowHowPress: () => void;
}

/**
 * Removes all characters except the digits 0 to 9, so "12-a4" becomes "124" and "abc" becomes an
 * empty string. Leading zeros stay.
 */
const digitsOf = (text: string) => text.replace(/\D/g, "");

const Separator = () => (
  <View style={styles.separator}>
    <View style={styles.line} />
    <Text category="c1" style={styles.or}>
      OR
    </Text>
    <View style={styles.line} />
  </View>
);

export function CodeForm(props: CodeFormProps) {
  const { defaultValue, schoolConfigError, disabled, onChangeCode, onSumbit, onScanPress } = props;
  // Only the first render reads `defaultValue`. The parent passes a new one after each change,
  // which doesn't affect this state until the form is mounted again.
  const [code, setCode] = useState(defaultValue);
  const change = (text: string) => {
    setCode(text);
    onChangeCode(text);
  };
  // Serves both the keyboard's submit key and the button. The button is disabled or absent when
  // there is nothing to send, but the key has no such guard, so the check is repeated here. The
  // code "0" passes, because a string with a character in it is truthy.
  const submit = () => {
    if (code && !disabled) onSumbit(code);
  };
  return (
    <View style={styles.form}>
      <Text category="h5" role="heading" level={1} style={styles.centred}>
        Connect to Institute App
      </Text>
      {schoolConfigError.errorMsg ? <PellumoErrorComponent schoolConfigError={schoolConfigError} /> : null}
      <TextField
        size="large"
        label="Institute code"
        isRequired
        shouldAvoidCaption
        keyboardType="number-pad"
        returnKeyType="go"
        placeholder="Enter Institute code here"
        defaultValue={defaultValue}
        disabled={disabled}
        textStyle={styles.code}
        setFilteredValue={digitsOf}
        onChangeCallback={change}
        onSubmitEditing={submit}
      />
      {disabled ? (
        <View aria-busy aria-label="Connecting" role="progressbar" style={styles.busy}>
          <Spinner size="small" />
        </View>
      ) : (
        <Button text="Connect" size="large" disabled={!code} onPress={submit} />
      )}
      <Separator />
      <Button
        text="Scan QR"
        appearance="ghost"
        status="basic"
        size="large"
        disabled={disabled}
        style={styles.scan}
        accessoryLeft={<QrIcon />}
        onPress={onScanPress}
      />
      <KnowHow onPress={props.onKnowHowPress} />
      <Image source={{ uri: assets.logo.tavoroLogo }} resizeMode="contain" style={styles.logo} />
    </View>
  );
}

const QrIcon = () => <Icon name="qrCode" style={styles.qr} />;

const KnowHow = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.help}>
    <Text category="p2">Don’t know how to connect?</Text>
    <Pressable role="button" hitSlop={12} style={feedbackOf} onPress={onPress}>
      <Text category="p2" style={styles.link}>
        Know how
      </Text>
    </Pressable>
  </View>
);

/**
 * Declared after the components that use it. That works because they read it only when they
 * render, after the module has been evaluated.
 */
const styles = StyleSheet.create({
  form: { gap: 16 },
  centred: { textAlign: "center" },
  code: { color: colors.textWhite },
  // Same height as the button that this view replaces.
  busy: { height: 48 },
  separator: { flexDirection: "row", alignItems: "center", gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.backgroundColor1 },
  or: { color: colors.textColor1 },
  scan: { backgroundColor: colors.backgroundColor1 },
  qr: { height: 20, tintColor: colors.textWhite },
  help: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 6 },
  link: { color: colors.textColor2, textDecorationLine: "underline" },
  logo: { width: 120, height: 30, alignSelf: "center" },
});
