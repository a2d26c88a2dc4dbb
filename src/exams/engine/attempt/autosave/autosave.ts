import { HttpFailure, type S3Service } from "@/core/http";
import { isRecord, safeJsonParse } from "@/core/utils";
import type { Answers, UserAnswer } from "../records/models";
import type { SavedAnswer } from "../records/userAnswer";
import { mergeAddress, toReadAddress } from "./addresses";
import { createSaving, STATUS_FILE, type Status, type Unsaved } from "./saving";

const MERGED_FILE = "mergedAnswers.txt";

/** Whether the error means that the file doesn't exist. For a missing file, the storage responds with 403 or 404. */
const isMissing = (error: unknown): boolean =>
  error instanceof HttpFailure && [403, 404].includes(error.reply?.status ?? 0);

const parse = (data: unknown): Record<string, unknown> => {
  const value = typeof data === "string" ? safeJsonParse(data) : data;
  if (!isRecord(value)) throw new Error("A saved answer can't be read");
  return value;
};

interface Place {
  csUrl: string;
  /** Id of the attempt to which the answers belong. */
  attempt?: number;
}

/** Saves the answers of the current attempt in the school's file storage, with one file per question. */
export function createAutosave() {
  let place: Place = { csUrl: "" };
  let storage: S3Service | undefined;
  let saving: ReturnType<typeof createSaving> | undefined;
  let found: Status | undefined;
  let fetched: Record<number, SavedAnswer> = {};
  /**
   * The answers that weren't saved yet when the learner left the attempt. They are only kept if the same attempt is
   * opened again.
   */
  let left: Promise<Unsaved> = Promise.resolve([]);
  let unsaved = new Map<number, UserAnswer>();

  const read = async (file: string) => parse(await storage?.download(toReadAddress(place.csUrl, file)));

  async function readStatus(): Promise<Status | undefined> {
    try {
      const status = (await read(STATUS_FILE)) as unknown as Status;
      return status.status === "testopened" ? status : undefined;
    } catch (error) {
      if (isMissing(error)) return undefined;
      throw error;
    }
  }
  async function fetchMerged(): Promise<void> {
    fetched = (await read(MERGED_FILE)) as Record<number, SavedAnswer>;
    for (const id of Object.keys(fetched)) saving?.list(Number(id));
  }
  async function fetchOne(questionId: number): Promise<void> {
    try {
      fetched[questionId] = unsaved.get(questionId) ?? (await read(`${questionId}.txt`));
      saving?.list(questionId);
    } catch (error) {
      if (!isMissing(error)) throw error;
    }
  }

  return {
    init(next: Place, service: S3Service): void {
      const isSame = next.attempt !== undefined && next.attempt === place.attempt;
      const before = Promise.all([left, saving?.leave() ?? []]);
      left = before.then((lists) => (isSame ? lists.flat() : []));
      place = next;
      storage = service;
      saving = createSaving(next.csUrl, service, before);
      found = undefined;
      fetched = {};
      unsaved = new Map();
    },
    /**
     * Whether the learner has given answers in this attempt that weren't submitted yet. Rejects if the file
     * storage can't be read.
     */
    async isUnsubmittedTestPresent(): Promise<boolean> {
      // Includes the answers whose upload failed or was still pending when the learner left the attempt.
      unsaved = new Map(await left);
      left = Promise.resolve([]);
      saving?.wait([...unsaved]);
      const status = await readStatus();
      const ids = [...new Set([...(status?.unsavedAnswers ?? []), ...unsaved.keys()])];
      const qid = [...unsaved.keys()].at(-1) ?? status?.qid;
      found =
        status || ids.length ? { ...status, status: "testopened", qid, unsavedAnswers: ids } : undefined;
      return ids.length > 0;
    },
    async fetchAnswers(): Promise<void> {
      const isMerged = mergeAddress(place.csUrl, MERGED_FILE);
      if (isMerged) await fetchMerged();
      for (const id of isMerged ? unsaved.keys() : (found?.unsavedAnswers ?? [])) await fetchOne(id);
    },
    getQid: () => found?.qid ?? null,
    getSectionId: () => found?.secId,
    setSectionId: (sectionId: number) => saving?.setSectionId(sectionId),
    processAutoSavedAnswers(answers: Answers): Answers {
      const merged = { ...answers };
      for (const id of found?.unsavedAnswers ?? []) {
        if (!fetched[id]) continue;
        const { tempAnswer: _, ...saved } = fetched[id];
        merged[id] = { ...merged[id], ...saved };
        delete fetched[id];
      }
      return merged;
    },
    saveAnswer: async (answer: UserAnswer, questionId: number, sectionId?: number) =>
      saving?.saveAnswer(answer, questionId, sectionId) ?? 0,
    updateQuizTime: async (questionId?: number, sectionId?: number) =>
      saving?.updateQuizTime(questionId, sectionId) ?? 0,
    /**
     * Returns the open attempt. Callers get it before a submission and then pass it to `testSubmitted`,
     * because another test may be open when the submission succeeds.
     */
    current: () => saving,
    /** Marks the attempt as closed, so that its answers aren't restored in the next attempt. */
    testSubmitted: async (submitted = saving): Promise<unknown> => submitted?.close(),
  };
}
