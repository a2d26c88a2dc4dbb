import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { ReportForm } from "@/support";
import { ConfirmationModal } from "@/ui-mobile/dialogs";
import { communityMemberStatus } from "@/ui-mobile/enums";
import { Modal } from "@/ui-mobile/overlay";
import { Sheet, SheetRow } from "@/ui-mobile/sheets";
import type { CommunityPostRecord } from "../models";
import type { CommunityProps } from "../parts/CommunityAdapter";

interface CommunityActionsProps extends Pick<CommunityProps, "data" | "callbacks"> {
  post: CommunityPostRecord;
  isOpen: boolean;
  onClose: () => void;
  onEdit: () => void;
}

type Question = "delete" | "ban" | "report";

/** What the author and the community's managers can do about a post. */
export function CommunityActions({ data, callbacks, post, isOpen, onClose, onEdit }: CommunityActionsProps) {
  const { t } = useTranslation("community");
  const navigation = useNavigation();
  const [question, setQuestion] = useState<Question | null>(null);
  const [next, setNext] = useState<Question | null>(null);
  const { user } = post;
  const isOwn = Boolean(user.id) && user.id === Number(data.sharedUserId);
  const isOthersMember = data.isManager && !isOwn && Boolean(user.status);
  const isBanned = user.status === communityMemberStatus.isBanned;
  const doing = (what: () => unknown) => () => {
    onClose();
    void what();
  };
  const asking = (what: Question) => () => {
    setNext(what);
    onClose();
  };
  const answers = {
    delete: {
      title: t("deletePost"),
      accept: t("discussion:yesDelete"),
      act: async () => {
        const isRemoved = await callbacks.removePost(post.id);
        if (isRemoved && navigation.isFocused()) callbacks.navigateBack();
      },
    },
    ban: { title: t("banMember"), accept: t("yesBan"), act: () => callbacks.banMember(user.id, user.status) },
  };
  const asked = question && question !== "report" ? answers[question] : undefined;
  return (
    <>
      <Modal
        visible={isOpen}
        style={styles.atFoot}
        onClose={onClose}
        onBackdropPress={onClose}
        onModalHide={() => {
          setQuestion(next);
          setNext(null);
        }}
      >
        <Sheet>
          {data.isManager && (
            <>
              <SheetRow
                iconName={iconConstants.pin}
                label={t(post.isPinned ? "unPin" : "pinToTop")}
                onPress={doing(() => callbacks.togglePin(post))}
              />
              <SheetRow
                iconName={iconConstants.checkCircle}
                label={t(post.isAnswered ? "markAsUnresolved" : "markAsResolved")}
                onPress={doing(() => callbacks.toggleAnswered(post))}
              />
            </>
          )}
          {isOthersMember && (
            <>
              <SheetRow
                iconName={iconConstants.minusCircle}
                label={t("removeMember")}
                onPress={doing(() => callbacks.removeMember(user.id))}
              />
              <SheetRow
                iconName={iconConstants.close}
                label={t(isBanned ? "unBanMember" : "banMember")}
                onPress={isBanned ? doing(() => callbacks.banMember(user.id, user.status)) : asking("ban")}
              />
            </>
          )}
          {isOwn && <SheetRow iconName={iconConstants.edit} label={t("edit")} onPress={doing(onEdit)} />}
          {(isOwn || data.isManager) && (
            <SheetRow iconName={iconConstants.trash} label={t("delete")} onPress={asking("delete")} />
          )}
          {user.id !== 0 && (
            <SheetRow iconName={iconConstants.flag} label={t("report")} onPress={asking("report")} />
          )}
        </Sheet>
      </Modal>
      {question === "report" && (
        <ReportForm
          content={{
            communitySlug: data.currentCommunityDetails?.slug,
            communityPostId: post.id,
          }}
          close={() => setQuestion(null)}
        />
      )}
      {asked && (
        <ConfirmationModal
          isVisible
          title={asked.title}
          confirmationTitle={asked.title}
          confirmationMessage={t("areYouSure")}
          onCancelText={t("common:cancel")}
          onCancel={() => setQuestion(null)}
          onCloseModal={() => setQuestion(null)}
          onAcceptText={asked.accept}
          onAccept={() => {
            setQuestion(null);
            void asked.act();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ atFoot: { justifyContent: "flex-end" } });
