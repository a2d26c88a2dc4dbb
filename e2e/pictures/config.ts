/*
 * Runs `pictures.ts` with the shared Playwright settings, without retries or traces.
 */
import shared from "../../playwright.config";

export default {
  ...shared,
  testDir: ".",
  testMatch: "pictures.ts",
  retries: 0,
  timeout: 240_000,
  use: { ...shared.use, trace: "off" as const },
};
