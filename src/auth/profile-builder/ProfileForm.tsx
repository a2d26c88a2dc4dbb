import { useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { SignInFrame, type SignInFrameProps } from "../shared/SignInFrame";
import { AnswerField } from "./AnswerField";
import type { AnswerInput, ProfileFieldsProps } from "./models";
import { StepBar } from "./StepBar";

const numberIn = (input: AnswerInput | null) =>
  input?.getValue() ? (input.getFullPhoneNumber?.().replaceAll(" ", "") ?? "") : "";

/** Phone fields are asked for their number when the learner moves on. One that was left alone stays as it is stored. */
function usePhoneNumber({ data, callbacks }: ProfileFieldsProps) {
  const input = useRef<AnswerInput>(null);
  const known = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question has a field of its own
  useEffect(() => {
    known.current = data.currentFieldDefaultValue ? numberIn(input.current) : undefined;
  }, [data.currentFieldConfig?.id]);
  const sendPhoneNumOnNextOrSave = () => {
    if (!input.current?.getFullPhoneNumber) return;
    const number = numberIn(input.current);
    if (number !== known.current) callbacks.onDateOrTextFieldChange(number);
    known.current = number;
  };
  return { input, sendPhoneNumOnNextOrSave };
}

const Problem = ({ text }: { text: string }) =>
  text ? (
    <View role="alert" accessibilityLiveRegion="assertive" style={styles.problem}>
      <StatusIcon name={iconConstants.alertCircular} status="error" />
      <Text category="p2" status="error" style={styles.words}>
        {text.trim()}
      </Text>
    </View>
  ) : null;

/** One question, the field for its answer, and the ways on. */
export function ProfileForm(props: ProfileFieldsProps & { frame: Omit<SignInFrameProps, "children"> }) {
  const { frame, data, callbacks } = props;
  const { t } = useTranslation("account");
  const { input, sendPhoneNumOnNextOrSave } = usePhoneNumber(props);
  const hold = useCallback(
    (field: AnswerInput | null) => {
      input.current = field;
    },
    [input],
  );
  const after = (step: () => void) => () => {
    sendPhoneNumOnNextOrSave();
    step();
  };
  const bar = (
    <StepBar
      data={data}
      onPrevious={after(callbacks.onPrevField)}
      onSkip={callbacks.onSkipProfile}
      onNext={after(() => callbacks.onNextField(input.current, t))}
      onSave={after(() => callbacks.onSaveProfileField(input.current, t))}
    />
  );
  const { currentFieldConfig, currentFieldLabel } = data;
  return (
    <SignInFrame {...frame} bar={bar}>
      <Text appearance="hint" style={styles.hint}>
        {t("Help_us_building_your_profile")}
      </Text>
      <View role="group" aria-label={currentFieldLabel} style={styles.question}>
        {currentFieldLabel ? (
          <Text category="h5" role="heading" accessibilityLiveRegion="polite">
            {`${currentFieldLabel}${currentFieldConfig?.isMandatory ? "*" : ""}`}
          </Text>
        ) : null}
        <AnswerField key={currentFieldConfig?.id} data={data} callbacks={callbacks} hold={hold} />
        <Problem text={data.currentFieldValidationCaption} />
      </View>
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: 16, marginBottom: 24 },
  question: { gap: 16 },
  problem: { flexDirection: "row", alignItems: "center", gap: 8 },
  words: { flex: 1 },
});
