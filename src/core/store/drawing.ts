interface Source {
  subscribe(listener: () => void): () => void;
}

/** Notifies views of state changes. Changes made in `drawTogether` are batched if there is a scheduler (`later`). */
export function createDrawing({ subscribe }: Source, later?: (run: () => void) => void) {
  const views = new Set<() => void>();
  const waiting: (() => void)[] = [];
  let isHeldBack = false;
  let isDue = false;

  const draw = () => {
    isDue = false;
    const ready = waiting.splice(0);
    try {
      for (const view of [...views]) view();
    } finally {
      for (const goOn of ready) goOn();
    }
  };
  const drawLater = (defer: NonNullable<typeof later>) => {
    if (isDue) return;
    isDue = true;
    // Another change may have notified the views in the meantime.
    defer(() => isDue && draw());
  };
  subscribe(() => (later && isHeldBack ? drawLater(later) : draw()));

  return {
    subscribe(view: () => void) {
      views.add(view);
      return () => void views.delete(view);
    },
    /**
     * Makes a state change and notifies the views later, together with other changes. The promise resolves when the
     * views have been notified. Returns undefined if no notification is pending.
     */
    drawTogether(change: () => void): Promise<void> | undefined {
      const wasHeldBack = isHeldBack;
      isHeldBack = true;
      try {
        change();
      } finally {
        isHeldBack = wasHeldBack;
      }
      return isDue ? new Promise((resolve) => waiting.push(resolve)) : undefined;
    },
  };
}
