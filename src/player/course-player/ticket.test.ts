/*
 * Checks that a support ticket carries the course, the slide and the lesson id.
 */
import type { AppStore } from "@/core/store";
import { playerTicket } from "./ticket";

test("names the course and the lesson in a support ticket", () => {
  const facts: Record<string, unknown> = { selectCurrentCourseSeoTitle: "mosses", selectCurrentLessonId: 88 };
  // Any selector exists on this store: it returns its entry in `facts`, or null.
  const app = new Proxy({} as AppStore, { get: (_, name: string) => () => facts[name] ?? null });
  expect(playerTicket(app, { slideId: 3 } as never)).toMatchObject({
    srcDetails: { course: "mosses", slideId: 3 },
    lessonDetails: { lessonId: 88 },
  });
});
