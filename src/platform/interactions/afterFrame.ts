/** Without a screen no frame is ever drawn. */
const LONGEST_MS = 200;

/** Runs the task once the screen has been drawn as it is now. */
export function afterFrame(task: () => void): void {
  let isDone = false;
  const once = () => {
    if (!isDone) task();
    isDone = true;
  };
  requestAnimationFrame(() => setTimeout(once));
  setTimeout(once, LONGEST_MS);
}
