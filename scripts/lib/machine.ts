import { availableParallelism, freemem } from "node:os";

const GIGABYTE = 2 ** 30;

/**
 * Returns how many processes can run in parallel if each needs one core and `gigabytes` of memory. `others` is the
 * number of cores that other processes use.
 */
export function processesOf(gigabytes: number, others = 0): number {
  const free = (process.availableMemory?.() ?? freemem()) / GIGABYTE;
  return Math.max(1, Math.min(availableParallelism() - others, Math.floor(free / gigabytes)));
}
