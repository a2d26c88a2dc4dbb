import type { Browser, Page } from "@playwright/test";

/** How many times slower a cheap phone's processor is than this machine's. */
const SLOWDOWN = 6;
const FRAME = 1000 / 60;

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Timestamp in microseconds. */
  ts: number;
  /** CPU time of the task in microseconds. It doesn't include other load on the machine. */
  tdur?: number;
  args: { name?: string; data?: { type?: string } };
}

const onPhone = ({ tdur = 0 }: TraceEvent) => (tdur / 1000) * SLOWDOWN;
const sumOf = (tasks: TraceEvent[]) => tasks.reduce((sum, task) => sum + onPhone(task), 0);

/** Records the tasks of the page's main thread during an action. Other pages may be open, but must be idle. */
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

/** Counts the frames that a cheap phone would drop during an animation or while scrolling. */
export async function framesLost(browser: Browser, page: Page, move: () => Promise<unknown>) {
  const tasks = tasksOf(await record(browser, page, move));
  return tasks.reduce((lost, task) => lost + Math.floor(onPhone(task) / FRAME), 0);
}

/** CPU time on a cheap phone from a press until the screen changes, in milliseconds. */
export async function timeToAnswer(browser: Browser, page: Page, tap: () => Promise<unknown>) {
  const events = await record(browser, page, tap);
  const pressed = events.find(({ name, args }) => name === "EventDispatch" && args.data?.type === "click");
  const painted = events.find(({ name, ts }) => name === "Paint" && pressed && ts > pressed.ts);
  if (!pressed || !painted) throw new Error("The tap changed nothing");
  const tasks = tasksOf(events).filter(({ ts }) => ts <= painted.ts);
  return sumOf(tasks.slice(tasks.findLastIndex(({ ts }) => ts <= pressed.ts)));
}
