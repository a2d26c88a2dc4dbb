/*
 * Shows confirmation dialogs and an options menu in the gallery, each behind a button that opens
 * it. The modals are controlled through props, so every wrapper component keeps an open flag of
 * its own, sets it from the button and clears it from the modal's callbacks. The exported section
 * gives the reply dialog as elements with different texts, and hands over the wrappers that need
 * no props as components.
 */
import { type ReactNode, useState } from "react";
import { ActionModal, ConfirmationModal, DeleteReply } from "@/ui-mobile/dialogs";
import { ProgressBar } from "@/ui-mobile/loading";
import { Toast } from "@/ui-mobile/overlay";
import { Button } from "@/ui-mobile/text";
import type { GallerySection } from "../section";

/**
 * The order of the answers matters: the first goes on the primary button, which goes ahead, and
 * the second on the secondary button, which backs out.
 */
interface ConfirmationProps {
  title: string;
  subTitle: string;
  answers: [string, string];
  isAttachment?: boolean;
  children?: ReactNode;
}

/**
 * One title serves three places: "Delete Reply" labels the opening button, heads the dialog and
 * becomes the headline "Delete Reply?". The primary answer only shows a toast and does not touch
 * the flag itself; the secondary answer and closeModal set it to false.
 */
function Confirmation({ title, subTitle, answers, isAttachment, children }: ConfirmationProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button text={title} onPress={() => setOpen(true)} />
      <DeleteReply
        isModalOpened={isOpen}
        title={title}
        headline={`${title}?`}
        subTitle={subTitle}
        buttonPrimaryText={answers[0]}
        buttonSecondaryText={answers[1]}
        isAttachment={isAttachment}
        primaryFunction={() => Toast.showToast("Done")}
        secondaryFunction={close}
        closeModal={close}
      >
        {children}
      </DeleteReply>
    </>
  );
}

/**
 * The discussion's user and the signed-in user both have id 1, so the modal is opened by someone
 * looking at their own entry. Whatever is picked just closes it.
 */
function Actions() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button text="Options" onPress={() => setOpen(true)} />
      <ActionModal
        isModalOpened={isOpen}
        discussion={{ userInfo: { userId: 1 } }}
        discussionUtils={{ authUserId: 1, isUserLoggedIn: true }}
        commentId={7}
        onEditPress={close}
        onDeletePress={close}
        onReportPress={close}
        closeModal={close}
      />
    </>
  );
}

/**
 * Cancel and accept are about the editing, not the question: onCancel carries "Yes, discard" and
 * onAccept "No, keep editing". Swapping the callbacks would turn the answers round.
 */
function Discarding() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button text="Discard Changes" onPress={() => setOpen(true)} />
      <ConfirmationModal
        isVisible={isOpen}
        title="Discard Changes"
        confirmationTitle="Discard Changes?"
        confirmationMessage="Your changes will not be saved."
        svg="discard"
        onCancelText="Yes, discard"
        onCancel={close}
        onAcceptText="No, keep editing"
        onAccept={close}
      />
    </>
  );
}

/**
 * The upload specimen also fills the dialog's children, with a bar whose percentage fits its text:
 * 4 of 10 MB is 40.
 */
export const dialogs: GallerySection = {
  title: "Confirmations",
  specimens: [
    {
      name: "Before something is deleted",
      show: (
        <Confirmation
          title="Delete Reply"
          subTitle="Your reply will be deleted if you click yes, please confirm."
          answers={["Yes, delete", "No, keep it"]}
        />
      ),
    },
    {
      name: "Before an upload ends",
      show: (
        <Confirmation
          isAttachment
          title="Cancel Upload"
          subTitle="Your file is on its way. What has been sent so far is lost."
          answers={["Yes, cancel", "No, continue"]}
        >
          <ProgressBar percentage={40} supportText="4 of 10 MB" />
        </Confirmation>
      ),
    },
    { name: "Before what was written is dropped", show: Discarding },
    { name: "What can be done with a reply", show: Actions },
  ],
};
