import { HttpFailure, type S3Service } from "@/core/http";
import { crashReporter } from "@/core/log";
import { isRecord, safeJsonParse } from "@/core/utils";
import type { Answers, UserAnswer } from "../records/models";
import type { SavedAnswer } from "../records/userAnswer";
import { mergeAddress, toReadAddress, toWriteAddress } from "./addresses";

interface Status {
  status: "testopened" | "testclosed";
  secId?: number | string;
  qid?: number | null;
  /** The questions that have a file. */
  unsavedAnswers?: number[];
}

const STATUS_FILE = "testSubmitStatus.txt";
const MERGED_FILE = "mergedAnswers.txt";
const OWNER = { "x-amz-acl": "bucket-owner-full-control" };

const opened = (): Status => ({ status: "testopened", secId: "", qid: null, unsavedAnswers: [] });

/** The storage says so of a file that was never written. Any other failure says nothing of it. */
const isMissing = (error: unknown): boolean =>
  error instanceof HttpFailure && [403, 404].includes(error.reply?.status ?? 0);

const parse = (data: unknown): Record<string, unknown> => {
  const value = typeof data === "string" ? safeJsonParse(data) : data;
  if (!isRecord(value)) throw new Error("A saved answer can't be read");
  return value;
};

/** Keeps the answers of the attempt under way in the platform's storage, one file for each question. */
export function createAutosave() {
  let address = "";
  let storage: S3Service | undefined;
  let own = opened();
  let found: Status | undefined;
  let waiting: { questionId: number; answer: UserAnswer }[] = [];
  let fetched: Record<number, SavedAnswer> = {};
  /** The last write of each file: a later one waits for it, or an older answer could be the one that stays. */
  let writes = new Map<string, Promise<unknown>>();

  function write(file: string, content: object, isAnswer = false): Promise<unknown> {
    const service = storage as S3Service;
    const merged = isAnswer ? mergeAddress(address, file) : undefined;
    const target = merged ?? toWriteAddress(address, file);
    const text = JSON.stringify(content);
    const earlier = writes.get(file) ?? Promise.resolve();
    const next = earlier.catch(() => undefined).then(() => service.upload(target, text, merged ? {} : OWNER));
    writes.set(file, next);
    return next;
  }
  const read = async (file: string) => parse(await storage?.download(toReadAddress(address, file)));
  const drop = (questionId: number) => {
    waiting = waiting.filter((one) => one.questionId !== questionId);
  };
  const list = (questionId: number) => {
    const saved = own.unsavedAnswers ?? [];
    if (!saved.includes(questionId)) own = { ...own, unsavedAnswers: [...saved, questionId] };
  };

  /** Notes where the learner is, then tries what could not be saved before. Ends in how many answers still wait. */
  async function updateQuizTime(questionId?: number, sectionId?: number): Promise<number> {
    own = { ...own, secId: sectionId, ...(questionId && { qid: questionId }) };
    await write(STATUS_FILE, own);
    const next = waiting.shift();
    return next ? saveAnswer(next.answer, next.questionId) : 0;
  }

  async function saveAnswer(answer: UserAnswer, questionId: number, sectionId?: number): Promise<number> {
    list(questionId);
    try {
      await write(`${questionId}.txt`, answer, true);
    } catch (error) {
      console.log("AutoSave Status:: Error :: ", questionId);
      crashReporter.notify(error);
      drop(questionId);
      waiting.push({ questionId, answer });
      throw Object.assign(new Error("An answer waits to be saved"), { waiting: waiting.length });
    }
    console.log("AutoSave Status:: Success :: ", questionId);
    // An older answer that failed would otherwise be written over this one.
    drop(questionId);
    return updateQuizTime(questionId, sectionId);
  }

  async function fetchMerged(): Promise<void> {
    const merged = await read(MERGED_FILE);
    fetched = merged as Record<number, SavedAnswer>;
    own = { ...own, unsavedAnswers: Object.keys(merged).map(Number) };
  }
  async function fetchOne(questionId: number): Promise<void> {
    try {
      fetched[questionId] = await read(`${questionId}.txt`);
      list(questionId);
    } catch (error) {
      if (!isMissing(error)) throw error;
    }
  }

  return {
    init(data: { csUrl: string }, service: S3Service): void {
      address = data.csUrl;
      storage = service;
      own = opened();
      found = undefined;
      waiting = [];
      fetched = {};
      writes = new Map();
    },
    /** Whether an attempt was left with answers. Fails when that can't be told. */
    async isUnsubmittedTestPresent(): Promise<boolean> {
      try {
        const status = (await read(STATUS_FILE)) as unknown as Status;
        if (status.status === "testopened") found = status;
        return status.status === "testopened" && Boolean(status.unsavedAnswers?.length);
      } catch (error) {
        if (isMissing(error)) return false;
        throw error;
      }
    },
    async fetchAnswers(): Promise<void> {
      if (mergeAddress(address, MERGED_FILE)) return fetchMerged();
      for (const questionId of found?.unsavedAnswers ?? []) await fetchOne(questionId);
    },
    getQid: () => found?.qid ?? null,
    getSectionId: () => found?.secId,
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
    saveAnswer,
    updateQuizTime,
    /** The next attempt begins without these answers. */
    testSubmitted(): Promise<unknown> {
      own = opened();
      return write(STATUS_FILE, { status: "testclosed" });
    },
  };
}
