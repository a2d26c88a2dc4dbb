/*
 * Entry point of the benchmark page, which puts the benchmarks on the global object, where a
 * script that controls the browser can call them.
 */
import "expo";
import { answerQuestions } from "./answers";
import { firstRowOfMany, memoryOfMany } from "./collection";
import { downloadLesson } from "./downloads";
import { openLesson } from "./lesson";
import { reportPlayTime } from "./playTime";
import { postsOfKit } from "./posts";
import { rowsOfKit } from "./rows";
import { searchLessons } from "./search";
import { dispatchInApp } from "./store";

// These two take arguments from their caller. The download benchmark waits for the name
// `downloadLesson` to appear here before it calls it.
Object.assign(globalThis, { openLesson, downloadLesson });
// The benchmark runner calls these functions in the page.
Object.assign(globalThis, {
  benches: {
    rowsOfKit,
    postsOfKit,
    dispatchInApp,
    firstRowOfMany,
    memoryOfMany,
    reportPlayTime,
    searchLessons,
    answerQuestions,
  },
});
