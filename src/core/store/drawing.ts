interface Source {
  subscribe(listener: () => void): () => void;
}

/** Tells views of changes: at once, or a moment later where the changes are made by `drawTogether`. */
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
    // Something else may have had everything drawn until then.
    defer(() => isDue && draw());
  };
  subscribe(() => (later && isHeldBack ? drawLater(later) : draw()));

  return {
    subscribe(view: () => void) {
      views.add(view);
      return () => void views.delete(view);
    },
    /** Settles once views know. */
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
