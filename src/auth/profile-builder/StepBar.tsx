/*
 * Draws the row of buttons under a profile question. Flags in `data` decide which buttons appear,
 * and the last one is either next or save, never both. Each press is passed straight to the
 * caller: `ProfileForm` wraps previous, next and save so that a typed phone number is stored
 * first, but passes skip on unwrapped.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { Button } from "@/ui-mobile/text";
import { SubmitButton } from "../shared/SubmitButton";
import type { ProfileFieldsRecord } from "./models";

interface StepBarProps {
  data: ProfileFieldsRecord;
  onPrevious: () => void;
  onSkip: () => void;
  onNext: () => void;
  onSave: () => void;
}

export function StepBar({ data, onPrevious, onSkip, onNext, onSave }: StepBarProps) {
  const { t } = useTranslation("account");
  // Editing an existing profile never offers skipping, whatever the count. Otherwise the button
  // goes away once the limit is reached, for example at 3 skips of 3.
  const isSkippable = !data.isEdit && !data.isProfileFieldSkipCountExceeded;
  return (
    <BottomScreenActionBar column="narrow" style={styles.bar}>
      {data.isPrevProfileFieldPresent && (
        <Button appearance="ghost" status="basic" text={t("previous").toUpperCase()} onPress={onPrevious} />
      )}
      <View style={styles.gap} />
      {isSkippable && <Button appearance="ghost" status="basic" text={t("skipForNow")} onPress={onSkip} />}
      {data.isNextProfileFieldPresent ? (
        <SubmitButton style={styles.main} text={t("next").toUpperCase()} onPress={onNext} />
      ) : (
        <SubmitButton
          style={styles.main}
          text={t("save").toUpperCase()}
          isInProgress={data.isSaving}
          onPress={onSave}
        />
      )}
    </BottomScreenActionBar>
  );
}

const styles = StyleSheet.create({
  // Without a gap, all three buttons fit on a narrow phone. The borderless buttons have enough padding.
  bar: { columnGap: 0 },
  gap: { flex: 1 },
  main: { width: "auto", minWidth: 96 },
});
