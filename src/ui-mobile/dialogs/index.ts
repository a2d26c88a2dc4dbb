export { ActionModal, type ActionModalProps } from "./ActionModal";
export { ConfirmationModal } from "./ConfirmationModal";
export { DeleteReply } from "./DeleteReply";
