export { ActionModal, type ActionModalProps } from "./ActionModal";
export { DeleteReply, type DeleteReplyProps } from "./DeleteReply";
export { allowedActions } from "./rights";
