/*
 * Answers true at once, without testing the font.
 */
import type { DrawsFlags } from "./contract";

export const drawsFlags: DrawsFlags = () => true;
