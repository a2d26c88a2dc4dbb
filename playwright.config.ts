import { resolve } from "node:path";
import { defineConfig } from "@playwright/test";
import { findChromium } from "./scripts/lib/chromium.mjs";
import { processesOf } from "./scripts/lib/machine";

export default defineConfig({
  testDir: "e2e",
  globalSetup: resolve("e2e/freshBuild.ts"),
  testMatch: "*.spec.ts",
  fullyParallel: true,
  // Each worker runs a browser and a sample school, which need about 0.7 GB together. A browser consists of several
  // processes, so fewer workers than cores take the same time, and their tests run into fewer timeouts.
  workers: processesOf(1, 2),
  // Tests that pass only on the retry are listed as flaky at the end of the run.
  retries: 1,
  // Long enough for a busy machine, so that a timeout always means a real failure.
  timeout: 300_000,
  expect: { timeout: 30_000 },
  reporter: [["list"]],
  use: {
    viewport: { width: 400, height: 800 },
    actionTimeout: 30_000,
    // The DOM snapshots of the trace show what a failed test saw. Screenshots of every step would need more CPU time
    // than the app.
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
