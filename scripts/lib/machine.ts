import { availableParallelism, freemem } from "node:os";

const GIGABYTE = 2 ** 30;

/**
 * How many processes can run in parallel with one core each. Each needs `gigabytes` of memory, and `others` cores are
 * taken.
 */
export function processesOf(gigabytes: number, others = 0): number {
  const free = (process.availableMemory?.() ?? freemem()) / GIGABYTE;
  return Math.max(1, Math.min(availableParallelism() - others, Math.floor(free / gigabytes)));
}
