import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { showToast } from "@/core/services";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { type Outcome, useSending } from "@/ui-mobile/calls";
import { Layout, Radio, RadioGroup } from "@/ui-mobile/controls";
import { SupportTypes } from "@/ui-mobile/enums";
import { TextField } from "@/ui-mobile/fields";
import { Loading } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { ErrorComponent } from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ReportedContent, SupportSubType } from "../models";

interface ReportFormProps {
  content: Omit<ReportedContent, "supportType">;
  close: () => void;
}

/** The reasons that the school offers for reports. */
function useReasons() {
  const app = useAppStore();
  const store = useStore("selectSupportTypes", "selectSupportApiStatus", "selectSupportErrorMessage");
  const fetch = useRef(() => void app.doFetchSupportTypes());
  const [hasAsked, setAsked] = useState(false);
  useEffect(() => {
    fetch.current();
    setAsked(true);
  }, []);
  const reports = store.supportTypes.find(
    ({ supportType }) => supportType === SupportTypes.SUPPORT_TYPE_REPORT,
  );
  const reasons = reports?.subTypes ?? store.supportTypes.flatMap(({ subTypes }) => subTypes);
  return {
    reasons,
    isLoading: !hasAsked || (!reasons.length && store.supportApiStatus === fetchStatus.IN_PROGRESS),
    failure: !reasons.length && store.supportApiStatus === fetchStatus.FAILED && store.supportErrorMessage,
    fetch: fetch.current,
  };
}

/** What is still missing is told like a refusal. */
function useReport({ content, close }: ReportFormProps, reason: SupportSubType | undefined, text: string) {
  const app = useAppStore();
  const { t } = useTranslation("support");
  const report = async (): Outcome => {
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
  return useSending(report, () => {
    showToast(t("submitReportSuccess"));
    close();
  });
}

function Form(props: ReportFormProps & { reasons: SupportSubType[] }) {
  const { t } = useTranslation("support");
  const { reasons } = props;
  const [chosen, setChosen] = useState(-1);
  const [text, setText] = useState("");
  const { isSending, refusal, submit, forgetRefusal } = useReport(props, reasons[chosen], text);
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Text category="s1">{t("helpUsKnowIssue")}</Text>
        <RadioGroup
          selectedIndex={chosen}
          onChange={(index) => {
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
      </ScrollView>
      <View style={styles.foot}>
        {refusal ? (
          <Text role="alert" status="error">
            {refusal}
          </Text>
        ) : null}
        <Text category="c1" appearance="hint">
          {t("explainReportIssue")}
        </Text>
        <Button text={t("report").toUpperCase()} disabled={isSending} onPress={() => submit()} />
      </View>
    </>
  );
}

/** Tells the school that something which others wrote should not be there. It closes once the school has the report. */
export function ReportForm(props: ReportFormProps) {
  const { t } = useTranslation("support");
  const { reasons, isLoading, failure, fetch } = useReasons();
  return (
    <Modal visible isFullScreen onClose={props.close}>
      <Layout level="4" style={styles.page}>
        <TopNavBar
          title={t("reportContent")}
          alignment="center"
          navigationIcon="close"
          navigationAction={props.close}
        />
        {isLoading && <Loading message={t("pleaseWait")} />}
        {!isLoading && failure !== false && (
          <ErrorComponent errorBody={failure ?? undefined} refresh={fetch} />
        )}
        {!isLoading && failure === false && <Form {...props} reasons={reasons} />}
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: 16, gap: 16 },
  reason: { marginVertical: 8 },
  foot: { padding: 16, gap: 12 },
});
