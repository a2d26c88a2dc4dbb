/*
 * Collects a reason and a text about a piece of content and sends them as a demand. `ReportForm`
 * creates the sending state with `useReport`, and `FormFrame` supplies the categories from which
 * `reasonsIn` takes the reasons. `Form` keeps the input and passes it to `submit`, and a refusal
 * comes back to it as a message. Unlike the ticket form, it stores no draft.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { SupportTypes } from "@/core/enums";
import { showToast } from "@/core/services";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { type SendResult, useKeptSending } from "@/ui-mobile/calls";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { Radio, RadioGroup, TextField } from "@/ui-mobile/fields";
import { Button, Text } from "@/ui-mobile/text";
import { FormFrame } from "../form/FormFrame";
import type { ReportedContent, SupportSubType, SupportType } from "../models";

interface ReportFormProps {
  /**
   * The type is left out because `useReport` adds the one for reports itself.
   */
  content: Omit<ReportedContent, "supportType">;
  close: () => void;
}

/**
 * Returns the reasons that a learner can choose. If the school has no category for reports, these are the issue types
 * of all categories.
 */
function reasonsIn(types: SupportType[]): SupportSubType[] {
  // With categories A (2 issue types) and B (3) and none for reports, the learner gets all 5. If a
  // category for reports exists, its list is used even when it is empty.
  const reports = types.find(({ supportType }) => supportType === SupportTypes.SUPPORT_TYPE_REPORT);
  return reports?.subTypes ?? types.flatMap(({ subTypes }) => subTypes);
}

/**
 * Sends the report. If the learner has left out the reason or the text, an error message is shown in the same way as an
 * error from the server.
 */
function useReport({ content, close }: ReportFormProps) {
  const app = useAppStore();
  const { t } = useTranslation("support");
  const report = async (reason: SupportSubType | undefined, text: string): SendResult => {
    // The button can be pressed without a reason, so this case does occur and leads to a message
    // instead of a request.
    if (!reason) return { message: t("selectDemandType") };
    if (!text.trim()) return { message: t("issueDescriptionEmpty") };
    return app.doSubmitNewDemand({
      subIssueTitle: reason.subTypeName,
      issueDescription: text,
      srcDetails: { supportType: SupportTypes.SUPPORT_TYPE_REPORT, ...content },
      categoryId: reason.id,
      courseId: app.selectCurrentProductDetails()?.courseId,
    });
  };
  // Serves both outcomes. `finish` calls it without an argument, which gives the success text,
  // while a problem is shown as it is.
  const tell = (problem = "") => showToast(problem || t("submitReportSuccess"));
  const finish = () => {
    tell();
    close();
  };
  // The key contains the values of `content`, so reports about different content are kept apart. A
  // `communitySlug` of "maths" with a `communityPostId` of 7 gives "supportData:report:maths:7".
  // The order of the properties matters, so callers should build `content` consistently.
  return useKeptSending(`supportData:report:${Object.values(content).join(":")}`, report, finish, tell);
}

interface FormProps {
  reasons: SupportSubType[];
  report: ReturnType<typeof useReport>;
}

function Form({ reasons, report }: FormProps) {
  const { t } = useTranslation("support");
  // Index into `reasons`. With -1 no radio button is selected, and `reasons[-1]` is undefined,
  // which `report` answers with the message about the missing reason.
  const [chosen, setChosen] = useState(-1);
  const { isSending, refusal, submit, forgetRefusal } = report;
  const [text, setText] = useState("");
  return (
    <>
      <PageScroll column="form" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Text category="s1">{t("helpUsKnowIssue")}</Text>
        <RadioGroup
          selectedIndex={chosen}
          onChange={(index) => {
            // The message belongs to the previous attempt, so it disappears as soon as the input
            // changes. The text field does the same.
            forgetRefusal();
            setChosen(index);
          }}
        >
          {reasons.map(({ id, subTypeName }) => (
            <Radio key={id} style={styles.reason}>
              {subTypeName}
            </Radio>
          ))}
        </RadioGroup>
        <TextField
          multiline
          size="large"
          numberOfLines={4}
          textAlignVertical="top"
          placeholder={t("pleaseExplain")}
          disabled={isSending}
          onChangeCallback={(next) => {
            forgetRefusal();
            setText(next);
          }}
        />
      </PageScroll>
      <BottomScreenActionBar stacked>
        {refusal ? (
          <Text role="alert" status="error">
            {refusal}
          </Text>
        ) : null}
        <Text category="c1" appearance="hint">
          {t("explainReportIssue")}
        </Text>
        <Button
          text={t("report").toUpperCase()}
          disabled={isSending}
          onPress={() => submit(reasons[chosen], text)}
        />
      </BottomScreenActionBar>
    </>
  );
}

/** Form for reporting content of other learners. It closes once the school has received the report. */
export function ReportForm(props: ReportFormProps) {
  const { t } = useTranslation("support");
  // Called here and not in `Form`, so the sending state is kept even while `FormFrame` shows its
  // loading or error view.
  const report = useReport(props);
  return (
    <FormFrame title={t("reportContent")} close={props.close}>
      {(types) => <Form reasons={reasonsIn(types)} report={report} />}
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, gap: 16 },
  reason: { marginVertical: 8 },
});
