/*
 * Shows the star rating and the text field of a review, and asks before unsent changes are thrown
 * away. Both inputs pass their values to `useReviewForm`, which returns the state that this page
 * displays and the functions to submit or forget the entry. The icon in the top bar and the back
 * key both go through `leave`, so neither can bypass the question.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { ActionBar } from "@/ui-mobile/action-bar";
import { PageScroll } from "@/ui-mobile/column";
import { ConfirmationModal } from "@/ui-mobile/dialogs";
import { TextField } from "@/ui-mobile/fields";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { StarRating } from "@/ui-mobile/ratings";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ReviewProps } from "../reviews/models";
import { useReviewForm } from "./useReviewForm";

interface DiscardProps {
  isVisible: boolean;
  discard: () => void;
  keep: () => void;
}

/**
 * The buttons are wired the opposite way to what the prop names suggest: cancelling the dialog
 * discards the review, and accepting it returns to the form. Swapping the two handlers would lose
 * the learner's text.
 */
function DiscardDialog({ isVisible, discard, keep }: DiscardProps) {
  const { t } = useTranslation("product");
  return (
    <ConfirmationModal
      isVisible={isVisible}
      title={t("discardChanges")}
      confirmationTitle={t("discardchangesTitle")}
      confirmationMessage={t("discardchangesMessage")}
      svg="discard"
      onCancelText={t("yesDiscard")}
      onCancel={discard}
      onAcceptText={t("keepEditing")}
      onAccept={keep}
    />
  );
}

/** Form for reviewing a product or the school, or for changing the learner's earlier review. */
export function AddReviews(props: ReviewProps) {
  const { goBack } = props.callbacks;
  const { t } = useTranslation("product");
  const { isSending, refusal, ...form } = useReviewForm(props);
  const [isAsking, setAsking] = useState(false);
  // Also runs without the dialog when nothing has changed. The entry is forgotten before the page
  // is left.
  const discard = () => {
    form.forget();
    goBack();
  };
  // There are three cases. While a review is being sent, the page closes without a question and
  // without `forget`. With unsent changes, the dialog opens and the page stays. Otherwise the page
  // closes at once.
  const leave = () => {
    if (isSending) goBack();
    else if (form.isChanged) setAsking(true);
    else discard();
  };
  // Returning true marks the key press as handled, as in React Native's `BackHandler`. Otherwise
  // the default back action could close the page while the dialog is opening.
  useBackKey(() => {
    leave();
    return true;
  });
  // Star positions start at 0, so pressing the third star passes 2 and enters 3 stars. The text
  // field keeps its own text: `defaultValue` just fills it at the start, and changes reach the
  // form through `enter`. The submit button needs a rating other than 0 and a text that isn't
  // empty. While the review is being sent, the stars, the field and the button are all blocked, so
  // the entry can't change and can't be submitted twice from here.
  return (
    <Layout level="4" style={styles.page}>
      <KeyboardFrame>
        <TopNavBar
          responsive
          alignment="center"
          title={form.isEdit ? t("account:edit") : t("reviewUs")}
          navigationIcon={form.isEdit ? "close" : "back"}
          navigationAction={leave}
        />
        <PageScroll column="form" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <Text category="h6" role="heading">
            {t("shareUrExperiance")}
          </Text>
          <StarRating
            maxStar={5}
            rating={form.rating}
            iconStyle={styles.star}
            onPress={(position) => !isSending && form.enter({ stars: position + 1 })}
          />
          <TextField
            multiline
            size="large"
            numberOfLines={5}
            textAlignVertical="top"
            textStyle={styles.text}
            label={`${t("writeReview")} *`}
            placeholder={t("writeReviewPlaceholder")}
            defaultValue={form.prefilled}
            disabled={isSending}
            onChangeCallback={(typed) => form.enter({ typed })}
          />
          {refusal ? (
            <Text role="alert" status="error">
              {refusal}
            </Text>
          ) : null}
        </PageScroll>
        <View>
          <Divider variant="full-bleed" />
        </View>
        <ActionBar
          column="form"
          accessoryRight={() => (
            <Button
              size="small"
              text={t(form.isEdit ? "account:save" : "account:submit").toUpperCase()}
              disabled={!form.rating || !form.text || isSending}
              onPress={() => form.submit()}
            />
          )}
        />
      </KeyboardFrame>
      <DiscardDialog isVisible={isAsking} discard={discard} keep={() => setAsking(false)} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: 16, gap: 16 },
  star: { width: 36, height: 36, marginRight: 8 },
  text: { minHeight: 120 },
});
