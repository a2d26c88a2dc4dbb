/*
 * Shows one review over the whole screen and, for its author, the buttons to edit or delete it
 * while approval is pending. Deleting takes two steps: `DeleteButton` asks for confirmation first
 * and then submits the `deletion` that the page passes in. Whether the question is open is local
 * state, while the request's progress and refusal belong to the page.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { readWritten } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { ActionBar } from "@/ui-mobile/action-bar";
import type { useSending } from "@/ui-mobile/calls";
import { PageScroll } from "@/ui-mobile/column";
import { ConfirmationModal } from "@/ui-mobile/dialogs";
import { Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { formatReviewDate, type Review } from "@/ui-mobile/ratings";
import { Button } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { ReviewListCard } from "./ReviewListCard";

interface ReviewDetailsModalProps {
  isVisible: boolean;
  /**
   * Undefined when the page's selected index has no review, for instance in an empty list.
   */
  item?: Review;
  isCurrentUser: boolean;
  /** Called when the learner wants to edit the review. */
  onAccept: () => void;
  onCancel: () => void;
  /**
   * State of the request that deletes the review. The page keeps this state, because the dialog is unmounted
   * together with the review.
   */
  deletion: ReturnType<typeof useSending<[]>>;
}

/**
 * The confirmation's two roles are swapped here: its cancel button carries the text "yesDelete"
 * and submits the request, while its accept button keeps the review. Exchanging the handlers
 * without the texts would delete reviews that learners want to keep.
 */
function DeleteButton({ deletion }: Pick<ReviewDetailsModalProps, "deletion">) {
  const { t } = useTranslation("product");
  const [isAsking, setAsking] = useState(false);
  const keep = () => {
    // While the request is under way the question can't be dismissed this way, so it remains there
    // to show a refusal.
    if (deletion.isSending) return;
    // Clears the last refusal, which would otherwise still be there when the question is opened
    // again, since it is stored outside this component.
    deletion.forgetRefusal();
    setAsking(false);
  };
  return (
    <>
      <Button
        size="small"
        appearance="ghost"
        status="basic"
        text={t("delete")}
        textStyle={styles.capitalised}
        accessoryLeft={(offered) => <Icon name={iconConstants.trash} {...offered} />}
        onPress={() => setAsking(true)}
      />
      <ConfirmationModal
        isVisible={isAsking}
        title={t("deleteReview")}
        confirmationTitle={t("deleteReviewTitle")}
        confirmationMessage={t("deleteReviewMessage")}
        svg="discard"
        refusal={deletion.refusal}
        onCancelText={t("yesDelete")}
        onCancel={() => deletion.submit()}
        onAcceptText={t("noKeepIt")}
        onAccept={keep}
      />
    </>
  );
}

/** A review in full. Its author can edit or delete it until the school has approved it. */
export function ReviewDetailsModal(props: ReviewDetailsModalProps) {
  const { item, isCurrentUser, onAccept, onCancel } = props;
  const { t } = useTranslation("product");
  // Comes after the hook, because React needs the same hooks in every render. Returning null also
  // unmounts `DeleteButton`, so its open question disappears together with the review.
  if (!item) return null;
  return (
    <Modal visible={props.isVisible} isFullScreen coverScreen onClose={onCancel}>
      <Layout level="4" style={styles.page}>
        <TopNavBar title={t("reviews")} alignment="center" navigationAction={onCancel} />
        <PageScroll style={styles.page}>
          <ReviewListCard
            showFullText
            name={item.userName}
            time={formatReviewDate(item.createdAt)}
            rating={item.rating}
            comment={readWritten(item.comment)}
            profileImageSrc={item.profilePhoto}
          />
        </PageScroll>
        {isCurrentUser && item.approvedStatus === 0 && (
          <>
            <View>
              <Divider variant="full-bleed" />
            </View>
            <ActionBar
              column="text"
              accessoryRight={() => (
                <View style={styles.buttons}>
                  <DeleteButton deletion={props.deletion} />
                  <Button size="small" text={t("account:edit").toUpperCase()} onPress={onAccept} />
                </View>
              )}
            />
          </>
        )}
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: "row", gap: 8 },
  capitalised: { textTransform: "capitalize" },
});
