import { HttpFailure, type S3Service } from "@/core/http";
import { isRecord, safeJsonParse } from "@/core/utils";
import type { Answers, UserAnswer } from "../records/models";
import type { SavedAnswer } from "../records/userAnswer";
import { mergeAddress, toReadAddress } from "./addresses";
import { createSaving, STATUS_FILE, type Status, type Unsaved } from "./saving";

const MERGED_FILE = "mergedAnswers.txt";

/** Whether a file was never written: the storage answers 403 or 404 then. Other failures do not tell. */
const isMissing = (error: unknown): boolean =>
  error instanceof HttpFailure && [403, 404].includes(error.reply?.status ?? 0);

const parse = (data: unknown): Record<string, unknown> => {
  const value = typeof data === "string" ? safeJsonParse(data) : data;
  if (!isRecord(value)) throw new Error("A saved answer can't be read");
  return value;
};

interface Place {
  csUrl: string;
  /** The attempt that the answers belong to. */
  attempt?: number;
}

/** Keeps the answers of the attempt under way in the platform's storage, one file for each question. */
export function createAutosave() {
  let place: Place = { csUrl: "" };
  let storage: S3Service | undefined;
  let saving: ReturnType<typeof createSaving> | undefined;
  let found: Status | undefined;
  let fetched: Record<number, SavedAnswer> = {};
  /** Answers of this attempt that were not saved when the learner left it. */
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
    /** Whether an attempt was left with answers. Fails when that can't be told. */
    async isUnsubmittedTestPresent(): Promise<boolean> {
      // Answers that were still being written belong to the attempt.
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
    /** Lays what was saved over the answers at hand. */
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
    /** What saves the answers of the attempt that is open. */
    current: () => saving,
    /** The next attempt begins without these answers. */
    testSubmitted: async (submitted = saving): Promise<unknown> => submitted?.close(),
  };
}
