import type { MathJaxComponentProps } from "./models";
import { openWebLink } from "./openWebLink";
import type { AttachmentRequest, PageMessage } from "./readPageMessage";

/** What the component does itself when a page asks for it. */
export interface PageActions {
  growTo(height: number): void;
  openFileChooser(): void;
  handleAttachment(request: AttachmentRequest): void;
}

/** The members that end the handling of their message. */
function answerQuestion(message: PageMessage, inputs: MathJaxComponentProps, actions: PageActions): boolean {
  const { onUserAnsweringQuestion } = inputs;
  if (message.selected && onUserAnsweringQuestion) onUserAnsweringQuestion(message.selected);
  else if (message.answer) onUserAnsweringQuestion?.(message.answer.value);
  else if (message.upload) actions.openFileChooser();
  else return false;
  return true;
}

/** Does what a page's message asks for, as far as the host offers it. */
export function answerPage(message: PageMessage, inputs: MathJaxComponentProps, actions: PageActions): void {
  const { scrollTop, height, externalLink, downloadAttachment, editComment, deleteComment, openModal } =
    message;
  if (message.scrolled) inputs.onScroll?.();
  if (scrollTop !== undefined) inputs.scrollToItem?.({ x: 0, y: scrollTop });
  if (height !== undefined) actions.growTo(height);
  if (answerQuestion(message, inputs, actions)) return;
  if (message.explanation) inputs.showExplanation?.();
  if (message.viewFullScreenExplanation) inputs.showExplanationFullScreen?.();
  if (externalLink) openWebLink(externalLink);
  if (downloadAttachment) actions.handleAttachment(downloadAttachment);
  if (editComment) inputs.editComment?.(editComment.value, editComment.element);
  if (deleteComment) inputs.deleteComment?.(deleteComment.value);
  if (openModal) inputs.openModal?.(openModal.value, openModal.isFromEditOrDeleteQuestion);
  if (message.hubspotFromSubmitSuccess) inputs.onHubSpotFormSubmitted?.();
}
