import { resolve } from "node:path";
import { defineConfig } from "@playwright/test";
import { findChromium } from "./scripts/lib/chromium.mjs";
import { processesOf } from "./scripts/lib/machine";

export default defineConfig({
  testDir: "e2e",
  globalSetup: resolve("e2e/freshBuild.ts"),
  testMatch: "*.spec.ts",
  fullyParallel: true,
  // Each has a browser and a school, of 0.7 GB.
  workers: processesOf(1),
  // Whatever passes only at its second try is named at the end of the run.
  retries: 1,
  // Only what will never come is waited for as long as this, however busy the machine is.
  timeout: 300_000,
  expect: { timeout: 30_000 },
  reporter: [["list"]],
  use: {
    viewport: { width: 400, height: 800 },
    actionTimeout: 30_000,
    // Its pages tell what a failed test saw. A film of each test would take more of the processor than the app does.
    trace: { mode: "retain-on-failure", screenshots: false },
    screenshot: "only-on-failure",
    launchOptions: {
      executablePath: findChromium(true),
      args: [
        "--disable-background-networking",
        "--disable-component-update",
        "--disable-sync",
        "--disable-quic",
      ],
    },
  },
});
