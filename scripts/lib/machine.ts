import { availableParallelism, freemem } from "node:os";

const GIGABYTE = 2 ** 30;

/** How many processes at a time have a core each, and the memory that one of them needs. */
export function processesOf(gigabytes: number): number {
  const free = (process.availableMemory?.() ?? freemem()) / GIGABYTE;
  return Math.max(1, Math.min(availableParallelism(), Math.floor(free / gigabytes)));
}
