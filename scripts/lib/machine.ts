import { availableParallelism, freemem } from "node:os";

const GIGABYTE = 2 ** 30;

/** How many processes at a time have a core each, beside others, and the memory that one of them needs. */
export function processesOf(gigabytes: number, others = 0): number {
  const free = (process.availableMemory?.() ?? freemem()) / GIGABYTE;
  return Math.max(1, Math.min(availableParallelism() - others, Math.floor(free / gigabytes)));
}
