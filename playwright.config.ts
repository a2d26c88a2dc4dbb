import { resolve } from "node:path";
import { defineConfig } from "@playwright/test";
import { findChromium } from "./scripts/lib/chromium.mjs";

export default defineConfig({
  testDir: "e2e",
  globalSetup: resolve("e2e/freshBuild.ts"),
  testMatch: "*.spec.ts",
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  timeout: 90_000,
  // A machine that builds and tests at once may stumble over time; a fault fails twice.
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 20_000 },
  reporter: [["list"]],
  use: {
    viewport: { width: 400, height: 800 },
    actionTimeout: 20_000,
    trace: "retain-on-failure",
    launchOptions: {
      executablePath: findChromium(),
      args: [
        "--disable-background-networking",
        "--disable-component-update",
        "--disable-sync",
        "--disable-quic",
      ],
    },
  },
});
