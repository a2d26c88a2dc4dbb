import type { Browser, Page } from "@playwright/test";

/** How many times slower a cheap phone's processor is than the one that measures. */
const SLOWDOWN = 6;
const FRAME = 1000 / 60;

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds. */
  ts: number;
  /** Of the processor alone, so that other work of the machine doesn't count. */
  tdur?: number;
  args: { name?: string; data?: { type?: string } };
}

const onPhone = ({ tdur = 0 }: TraceEvent) => (tdur / 1000) * SLOWDOWN;
const sumOf = (tasks: TraceEvent[]) => tasks.reduce((sum, task) => sum + onPhone(task), 0);

/** What a page's main thread did meanwhile. Other pages that are open rest. */
async function record(browser: Browser, page: Page, act: () => Promise<unknown>): Promise<TraceEvent[]> {
  await browser.startTracing(page, { categories: ["toplevel", "devtools.timeline"] });
  await act();
  const trace = (await browser.stopTracing()).toString();
  const { traceEvents } = JSON.parse(trace) as { traceEvents: TraceEvent[] };
  const threads = traceEvents
    .filter(({ name, args }) => name === "thread_name" && args.name === "CrRendererMain")
    .map((thread) => traceEvents.filter(({ pid, tid }) => pid === thread.pid && tid === thread.tid));
  const [busiest] = threads.sort((one, other) => sumOf(tasksOf(other)) - sumOf(tasksOf(one)));
  return busiest.sort((one, other) => one.ts - other.ts);
}

const tasksOf = (events: TraceEvent[]) =>
  events.filter(({ name }) => name === "ThreadControllerImpl::RunTask");

/** The frames that a cheap phone can't draw in time while something moves. */
export async function framesLost(browser: Browser, page: Page, move: () => Promise<unknown>) {
  const tasks = tasksOf(await record(browser, page, move));
  return tasks.reduce((lost, task) => lost + Math.floor(onPhone(task) / FRAME), 0);
}

/** Milliseconds that a cheap phone works from a tap until the screen changes. */
export async function timeToAnswer(browser: Browser, page: Page, tap: () => Promise<unknown>) {
  const events = await record(browser, page, tap);
  const pressed = events.find(({ name, args }) => name === "EventDispatch" && args.data?.type === "click");
  const painted = events.find(({ name, ts }) => name === "Paint" && pressed && ts > pressed.ts);
  if (!pressed || !painted) throw new Error("The tap changed nothing");
  const tasks = tasksOf(events).filter(({ ts }) => ts <= painted.ts);
  return sumOf(tasks.slice(tasks.findLastIndex(({ ts }) => ts <= pressed.ts)));
}
