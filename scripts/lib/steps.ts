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
}

/** Runs one command; prints what it said only when it failed, so that the failure is easy to find. */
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

/** A command that runs tests says how many; any other counts as one. A failed command has at least one failure. */
export function countTests(name: string, code: number, output: string): StepResult {
  const count = (word: string) => {
    const inJest = output.match(new RegExp(`^Tests:.*?(\\d+) ${word}`, "m"));
    const alone = output.match(new RegExp(`^\\s*(\\d+) ${word}\\b`, "m"));
    return Number((inJest ?? alone)?.[1] ?? 0);
  };
  const passed = count("passed");
  const failed = count("failed");
  if (code === 0) return { name, passed: passed || 1, failed: 0 };
  return { name, passed, failed: failed || 1 };
}
