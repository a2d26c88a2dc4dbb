import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { SignInFrame, type SignInFrameProps } from "../shared/SignInFrame";
import { AnswerField } from "./AnswerField";
import type { ProfileFieldsProps, ProfileFieldsRecord } from "./models";
import { Problem } from "./Problem";
import { StepBar } from "./StepBar";
import { usePhoneNumber } from "./usePhoneNumber";

/** Questions with more characters than this, which is about two lines, are shown in a smaller font. */
const LONG = 60;

const Question = ({ currentFieldLabel: words, currentFieldConfig }: ProfileFieldsRecord) =>
  words ? (
    <Text category={words.length > LONG ? "h6" : "h5"} role="heading" accessibilityLiveRegion="polite">
      {`${words}${currentFieldConfig?.isMandatory ? "*" : ""}`}
    </Text>
  ) : null;

/** One question with its field, and the buttons to go on. */
export function ProfileForm(props: ProfileFieldsProps & { frame: Omit<SignInFrameProps, "children"> }) {
  const { frame, data, callbacks } = props;
  const { t } = useTranslation("account");
  const { input, hold, sendPhoneNumOnNextOrSave } = usePhoneNumber(props);
  const after = (step: () => void) => () => {
    sendPhoneNumOnNextOrSave();
    step();
  };
  const problem = data.currentFieldValidationCaption;
  // A list of options can be longer than the screen, so its error message is shown above the buttons instead
  // of below the list.
  const bar = (
    <>
      {data.isRadioButtonType && <Problem text={problem} style={styles.aboveBar} />}
      <StepBar
        data={data}
        onPrevious={after(callbacks.onPrevField)}
        onSkip={callbacks.onSkipProfile}
        onNext={after(() => callbacks.onNextField(input.current, t))}
        onSave={after(() => callbacks.onSaveProfileField(input.current, t))}
      />
    </>
  );
  return (
    <SignInFrame {...frame} bar={bar} contentKey={data.currentFieldConfig?.id}>
      <Text appearance="hint" style={styles.hint}>
        {t("Help_us_building_your_profile")}
      </Text>
      <View role="group" aria-label={data.currentFieldLabel} style={styles.question}>
        <Question {...data} />
        <AnswerField key={data.currentFieldConfig?.id} data={data} callbacks={callbacks} hold={hold} />
        {!data.isRadioButtonType && <Problem text={problem} />}
      </View>
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: 16, marginBottom: 24 },
  question: { gap: 16 },
  aboveBar: { width: "100%", maxWidth: 480, alignSelf: "center", paddingHorizontal: 16, paddingVertical: 12 },
});
