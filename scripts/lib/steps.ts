import { spawn } from "node:child_process";

export interface Step {
  name: string;
  command: string;
  env?: Record<string, string>;
}

export interface StepResult {
  name: string;
  passed: number;
  failed: number;
  /** Tests that passed only on a retry. */
  flaky: string[];
}

/** Runs one command. Prints its output only if it failed, so that the failure is easy to find. */
export async function runStep({ name, command, env }: Step): Promise<StepResult> {
  const started = Date.now();
  const { code, output } = await runCommand(command, env);
  const seconds = ((Date.now() - started) / 1000).toFixed(1);
  const result = countTests(name, code, output);
  console.log(`${code === 0 ? "ok    " : "FAILED"} ${name} (${seconds} s, ${result.passed} passed)`);
  if (code !== 0) console.log(`${output}\n`);
  return result;
}

function runCommand(command: string, env?: Record<string, string>) {
  return new Promise<{ code: number; output: string }>((resolve) => {
    const child = spawn(command, {
      shell: true,
      env: { ...process.env, ...env },
      stdio: ["ignore", "pipe", "pipe"],
    });
    let output = "";
    const collect = (chunk: Buffer) => {
      output += chunk;
    };
    child.stdout.on("data", collect);
    child.stderr.on("data", collect);
    child.on("close", (code) => resolve({ code: code ?? 1, output }));
  });
}

/**
 * Counts the tests in a command's output. A command without tests counts as one test, and a failed command as at least
 * one failure.
 */
export function countTests(name: string, code: number, output: string): StepResult {
  const inJest = output.match(/^Tests: .*$/m)?.[0];
  // The summary comes after the output of failed tests, so the last match is the one from the summary.
  const count = (word: string) => {
    const counts = [...(inJest ?? output).matchAll(new RegExp(`(?:^|[:,])\\s*(\\d+) ${word}\\b`, "gm"))];
    return Number(counts.at(-1)?.[1] ?? 0);
  };
  const named = output.match(/^ {2}\d+ flaky\n((?: {4}.+\n?)+)/m)?.[1] ?? "";
  const flaky = named.split("\n").flatMap((line) => line.replace(/─+$/, "").trim() || []);
  // Jest includes flaky tests in its number of passed tests, Playwright doesn't.
  const passed = count("passed") + (inJest ? 0 : flaky.length);
  if (code === 0) return { name, passed: passed || 1, failed: 0, flaky };
  return { name, passed, failed: count("failed") || 1, flaky };
}
