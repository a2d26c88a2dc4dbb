/*
 * Takes the install referrer from `expo-application` and passes a rejection on unchanged.
 */
import { getInstallReferrerAsync } from "expo-application";
import type { Referrer } from "./contract";

export const referrer: Referrer = { read: () => getInstallReferrerAsync() };
