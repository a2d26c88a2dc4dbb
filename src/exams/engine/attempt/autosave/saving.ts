import type { S3Service } from "@/core/http";
import { crashReporter } from "@/core/log";
import type { UserAnswer } from "../records/models";
import { mergeAddress, toWriteAddress } from "./addresses";

export interface Status {
  status: "testopened" | "testclosed";
  secId?: number | string;
  qid?: number | null;
  /** Ids of the questions whose answers are saved in the file storage, but haven't been submitted yet. */
  unsavedAnswers?: number[];
}

export type Unsaved = [questionId: number, answer: UserAnswer][];

export const STATUS_FILE = "testSubmitStatus.txt";
const OWNER = { "x-amz-acl": "bucket-owner-full-control" };

interface Slot {
  content: object;
  /** The next write to this file, while it waits for the previous one to end. */
  next?: Promise<unknown>;
  last: Promise<unknown>;
}

/**
 * Runs the writes to each file one after another. Changes during a write are combined into a single next write with
 * the newest content.
 */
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
 * Saves the answers of one attempt. `earlier` resolves when the writes of the previously open attempt have ended. New
 * writes start only after that. Pending writes are finished even if another test has been opened.
 */
export function createSaving(address: string, storage: S3Service, earlier: Promise<unknown>) {
  const write = createWriter(address, storage, earlier);
  const underWay = new Set<Promise<unknown>>();
  const answers = new Map<number, UserAnswer>();
  /** Ids of the questions whose answer couldn't be saved yet, in the order in which they are retried. */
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

  /** Saves the current section and question, then retries answers that couldn't be saved before. */
  async function updateQuizTime(questionId?: number, sectionId?: number): Promise<number> {
    // After the attempt was submitted, a late write must not mark it as open again.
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

  /** Uploads the newest answer of the question, so that a retry can't overwrite it with an older one. */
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
    /** Sets the section id that the next write to the status file stores. */
    setSectionId(sectionId: number): void {
      own = { ...own, secId: sectionId };
    },
    saveAnswer(answer: UserAnswer, questionId: number, sectionId?: number): Promise<number> {
      answers.set(questionId, answer);
      return track(save(questionId, sectionId));
    },
    /**
     * Queues answers that weren't saved before the learner left the attempt. They are uploaded after the next
     * successful write.
     */
    wait(left: Unsaved): void {
      for (const [questionId, answer] of left) {
        answers.set(questionId, answer);
        waiting.add(questionId);
      }
    },
    /**
     * Waits for all pending writes and resolves to the answers that couldn't be saved. If the status file
     * couldn't be written, it may not list the saved answers, so all answers are returned.
     */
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
