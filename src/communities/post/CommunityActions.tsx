/*
 * Offers the actions for one post in a sheet at the foot of the page and passes them to the
 * callbacks. An action that needs no question runs as soon as the sheet is told to close.
 * Deleting, banning and reporting are first stored in next, and onModalHide then opens the
 * matching alert or the report form. Without that order, the alert would be requested while the
 * sheet is still on screen.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { communityMemberStatus } from "@/core/enums";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { ReportForm } from "@/support";
import { alert, Modal } from "@/ui-mobile/overlay";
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

/** Menu for reporting a post. The post's author and the community's managers get further actions. */
export function CommunityActions({ data, callbacks, post, isOpen, onClose, onEdit }: CommunityActionsProps) {
  const { t } = useTranslation("community");
  const app = useAppStore();
  const navigation = useNavigation();
  const [isReporting, setReporting] = useState(false);
  const [next, setNext] = useState<Question | null>(null);
  const { user } = post;
  // An author id of 0 must not count as a match, since Number turns an empty or null sharedUserId
  // into 0 as well.
  const isOwn = Boolean(user.id) && user.id === Number(data.sharedUserId);
  // The rows for removing and banning need an author with a status, and managers don't get them
  // for their own posts.
  const isOthersMember = data.isManager && !isOwn && Boolean(user.status);
  const isBanned = user.status === communityMemberStatus.isBanned;
  const doing = (what: () => unknown) => () => {
    onClose();
    void what();
  };
  // Just notes the question. It is asked in onModalHide, once the sheet has gone.
  const asking = (what: Question) => () => {
    setNext(what);
    onClose();
  };
  const ask = (what: Question) => {
    if (what === "report") return setReporting(true);
    const [title, accept] =
      what === "delete" ? [t("deletePost"), t("discussion:yesDelete")] : [t("banMember"), t("yesBan")];
    // Runs after the learner has accepted the alert. banMember receives the author's current
    // status, and the same call also serves for lifting a ban, which the sheet sends without a
    // question.
    const act = async () => {
      if (what === "ban") return void callbacks.banMember(user.id, user.status);
      // Deleting can take a while, so the focus and the current post are read after the wait. The
      // data from this render could be out of date by then.
      const isRemoved = await callbacks.removePost(post.id);
      // The learner may have opened another post in the meantime. The page is only closed if it still shows the deleted
      // post.
      const isShown = navigation.isFocused() && app.selectCurrentCommunityPost()?.id === post.id;
      if (isRemoved && isShown) callbacks.navigateBack();
    };
    alert(
      title,
      t("areYouSure"),
      [
        { text: t("common:cancel"), style: "cancel" },
        { text: accept.toUpperCase(), style: "destructive", onPress: () => void act() },
      ],
      { cancelable: true },
    );
  };
  return (
    <>
      <Modal
        visible={isOpen}
        style={styles.atFoot}
        onClose={onClose}
        onBackdropPress={onClose}
        onModalHide={() => {
          // Closing by the backdrop or by a direct action leaves next null, so nothing is asked.
          if (next) ask(next);
          // Without this, the next closing of the sheet would ask the same question again.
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
      {isReporting && (
        <ReportForm
          content={{
            communitySlug: data.currentCommunityDetails?.slug,
            communityPostId: post.id,
          }}
          close={() => setReporting(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ atFoot: { justifyContent: "flex-end" } });
