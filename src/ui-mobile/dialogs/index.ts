export { ActionModal, type ActionModalProps } from "./ActionModal";
export { ConfirmationModal, type ConfirmationModalProps } from "./ConfirmationModal";
export { DeleteReply, type DeleteReplyProps } from "./DeleteReply";
export { allowedActions } from "./rights";
