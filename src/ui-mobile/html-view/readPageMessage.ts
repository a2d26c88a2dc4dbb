import { safeJsonParse } from "@/core/utils";

export interface AttachmentRequest {
  attachmentUrl: string;
  /** NaN when the page sent no number. */
  downloadState: number;
  /** The id of the question or reply that the attachment belongs to. */
  comment: number;
  keyName: string;
  isDiscussion: string;
}

type Id = string | number;

/**
 * A message that the web page sends to the app. If several fields are set, the app handles them in the order
 * in which they are declared here. After an answer or an upload, it ignores the remaining fields.
 */
export interface PageMessage {
  scrolled?: boolean;
  scrollTop?: number;
  height?: number;
  selected?: { index: number; checked: boolean };
  answer?: { value: unknown };
  upload?: boolean;
  explanation?: boolean;
  viewFullScreenExplanation?: boolean;
  externalLink?: string;
  downloadAttachment?: AttachmentRequest;
  editComment?: { value: Id; element: unknown };
  deleteComment?: { value: Id };
  openModal?: { value: Id; isFromEditOrDeleteQuestion: unknown };
  hubspotFromSubmitSuccess?: boolean;
}

type Given = Readonly<Record<string, unknown>>;

const toRecord = (value: unknown): Given =>
  typeof value === "object" && value !== null ? (value as Given) : {};
const toText = (value: unknown) => (typeof value === "string" || typeof value === "number" ? `${value}` : "");
const toNumber = (value: unknown) => (Number.isFinite(value) ? (value as number) : undefined);
const toId = (value: unknown): Id | undefined =>
  (typeof value === "string" || typeof value === "number") && value ? value : undefined;

function readSelected(value: unknown): PageMessage["selected"] {
  if (!Array.isArray(value)) return undefined;
  const index = Number.parseInt(value[0], 10);
  return Number.isNaN(index) ? undefined : { index, checked: value[1] === true || value[1] === "true" };
}

function readAttachment(value: unknown): AttachmentRequest | undefined {
  const { value: record } = toRecord(value);
  if (!record) return undefined;
  const given = toRecord(record);
  return {
    attachmentUrl: toText(given.attachmentUrl),
    downloadState: Number.parseInt(toText(given.downloadState), 10),
    comment: Number(toText(given.comment)),
    keyName: toText(given.keyName),
    isDiscussion: toText(given.isDiscussion),
  };
}

/** Reads a request that concerns one question or reply, such as deleting it. Undefined if the request has no id. */
function readTarget(message: unknown) {
  const value = toId(toRecord(message).value);
  return value === undefined ? undefined : { ...toRecord(message), value };
}

/** Parses a message from the web page. If the text isn't a JSON object, the message has no effect. */
export function readPageMessage(text: string): PageMessage {
  const given = toRecord(safeJsonParse(text));
  const has = (name: keyof PageMessage) => given[name] !== undefined;
  return {
    scrolled: has("scrolled"),
    scrollTop: toNumber(toRecord(given.scroll).top),
    height: toNumber(given.height),
    selected: readSelected(given.selected),
    answer: has("answer") ? { value: given.answer } : undefined,
    upload: has("upload"),
    explanation: has("explanation"),
    viewFullScreenExplanation: has("viewFullScreenExplanation"),
    externalLink: toText(given.externalLink),
    downloadAttachment: readAttachment(given.downloadAttachment),
    editComment: readTarget(given.editComment) as PageMessage["editComment"],
    deleteComment: readTarget(given.deleteComment),
    openModal: readTarget(given.openModal) as PageMessage["openModal"],
    hubspotFromSubmitSuccess: has("hubspotFromSubmitSuccess"),
  };
}
