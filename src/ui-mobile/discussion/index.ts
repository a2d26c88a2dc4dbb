export { ActionModal, DeleteReply } from "@/ui-mobile/dialogs";
export { type DiscussionUtils, DiscussionWebView, type DiscussionWebViewProps } from "./DiscussionWebView";
export type { CommentDetails, Comments, DiscussionDetails, UserInfo } from "./models";
