/*
 * Leaves the container undefined, so the list scrolls by itself.
 */
import type { DrawInnerList } from "./contract";

export const drawInnerList: DrawInnerList = undefined;
