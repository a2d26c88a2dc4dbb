import type { MathJaxComponentProps } from "./models";
import { openWebLink } from "./openWebLink";
import type { AttachmentRequest, PageMessage } from "./readPageMessage";

export interface PageActions {
  growTo(height: number): void;
  openFileChooser(): void;
  handleAttachment(request: AttachmentRequest): void;
}

/**
 * Handles a message that contains the learner's answer or starts an upload. Returns true for such a message, and the
 * caller then ignores the rest of the message.
 */
function answerQuestion(message: PageMessage, inputs: MathJaxComponentProps, actions: PageActions): boolean {
  const { onUserAnsweringQuestion } = inputs;
  if (message.selected && onUserAnsweringQuestion) onUserAnsweringQuestion(message.selected);
  else if (message.answer) onUserAnsweringQuestion?.(message.answer.value);
  else if (message.upload) actions.openFileChooser();
  else return false;
  return true;
}

/** Handles a message from the web page. Fields for which the caller passed no callback are ignored. */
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
