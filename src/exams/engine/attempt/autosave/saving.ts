import type { S3Service } from "@/core/http";
import { crashReporter } from "@/core/log";
import type { UserAnswer } from "../records/models";
import { mergeAddress, toWriteAddress } from "./addresses";

export interface Status {
  status: "testopened" | "testclosed";
  secId?: number | string;
  qid?: number | null;
  /** The questions that have a file. */
  unsavedAnswers?: number[];
}

export type Unsaved = [questionId: number, answer: UserAnswer][];

export const STATUS_FILE = "testSubmitStatus.txt";
const OWNER = { "x-amz-acl": "bucket-owner-full-control" };

interface Slot {
  content: object;
  /** Waits until the write before it has ended. */
  next?: Promise<unknown>;
  last: Promise<unknown>;
}

/** Writes one after another for each file. What still waits for its turn takes the newest content along. */
function createWriter(address: string, storage: S3Service, earlier: Promise<unknown>) {
  const slots = new Map<string, Slot>();
  return (file: string, content: object, isAnswer = false): Promise<unknown> => {
    const slot = slots.get(file) ?? { content, last: earlier };
    slots.set(file, slot);
    slot.content = content;
    if (slot.next) return slot.next;
    const merged = isAnswer ? mergeAddress(address, file) : undefined;
    const next = slot.last
      .catch(() => undefined)
      .then(() => {
        slot.next = undefined;
        const target = merged ?? toWriteAddress(address, file);
        return storage.upload(target, JSON.stringify(slot.content), merged ? {} : OWNER);
      });
    slot.next = next;
    slot.last = next;
    return next;
  };
}

/**
 * Saves the answers of one attempt, once what is under way `earlier` has ended. Its own ends in its own place, whatever
 * test is open by then.
 */
export function createSaving(address: string, storage: S3Service, earlier: Promise<unknown>) {
  const write = createWriter(address, storage, earlier);
  const underWay = new Set<Promise<unknown>>();
  const answers = new Map<number, UserAnswer>();
  /** Questions whose answer could not be saved yet, the longest wait first. */
  const waiting = new Set<number>();
  let own: Status = { status: "testopened", secId: "", qid: null, unsavedAnswers: [] };
  let isNoted = true;
  let isClosed = false;

  const track = <Result>(work: Promise<Result>): Promise<Result> => {
    underWay.add(work);
    const end = () => void underWay.delete(work);
    work.then(end, end);
    return work;
  };
  const list = (questionId: number) => {
    const saved = own.unsavedAnswers ?? [];
    if (!saved.includes(questionId)) own = { ...own, unsavedAnswers: [...saved, questionId] };
  };

  /** Notes where the learner is, then tries what could not be saved before. Ends in how many answers still wait. */
  async function updateQuizTime(questionId?: number, sectionId?: number): Promise<number> {
    // A late answer must not open an attempt again that was handed in.
    if (isClosed) return 0;
    own = { ...own, secId: sectionId, ...(questionId && { qid: questionId }) };
    try {
      await write(STATUS_FILE, own);
      isNoted = true;
    } catch (error) {
      isNoted = false;
      throw error;
    }
    const [next] = waiting;
    return next ? save(next) : 0;
  }

  /** Always the newest answer: one that failed before never ends up over it. */
  async function save(questionId: number, sectionId?: number): Promise<number> {
    list(questionId);
    waiting.delete(questionId);
    try {
      await write(`${questionId}.txt`, answers.get(questionId) as UserAnswer, true);
    } catch (error) {
      console.log("AutoSave Status:: Error :: ", questionId);
      crashReporter.notify(error);
      waiting.delete(questionId);
      waiting.add(questionId);
      throw Object.assign(new Error("An answer waits to be saved"), { waiting: waiting.size });
    }
    console.log("AutoSave Status:: Success :: ", questionId);
    waiting.delete(questionId);
    return updateQuizTime(questionId, sectionId);
  }

  return {
    list,
    updateQuizTime,
    /** Where the learner is, for the next write. */
    setSectionId(sectionId: number): void {
      own = { ...own, secId: sectionId };
    },
    saveAnswer(answer: UserAnswer, questionId: number, sectionId?: number): Promise<number> {
      answers.set(questionId, answer);
      return track(save(questionId, sectionId));
    },
    /** Takes over answers that are to be saved along with the next one. */
    wait(left: Unsaved): void {
      for (const [questionId, answer] of left) {
        answers.set(questionId, answer);
        waiting.add(questionId);
      }
    },
    /** Ends the saving: waits for all writes and gives the answers that did not reach the storage. */
    async leave(): Promise<Unsaved> {
      await Promise.allSettled(underWay);
      if (isClosed) return [];
      return isNoted ? [...answers].filter(([questionId]) => waiting.has(questionId)) : [...answers];
    },
    close(): Promise<unknown> {
      isClosed = true;
      waiting.clear();
      return track(write(STATUS_FILE, { status: "testclosed" }));
    },
  };
}
