/*
 * Checks the defaults for absent parameters, the solutions path that the number 1 as mode adds but
 * the string "1" doesn't, and the encoding of an id with reserved characters.
 */
import { testAddress } from "./address";

test.each([
  [{ id: 6001 }, "/learn/mock-test/6001", "id=6001&mode=undefined&qId=0&resultType=2&testPlayerLessonId=0"],
  [
    { id: 42, mode: 1, qId: 7, resultType: 1, lessonId: 9 },
    "/learn/mock-test/42/report/solutions",
    "id=42&mode=1&qId=7&resultType=1&testPlayerLessonId=9",
  ],
  [
    { id: "../x?a=b&c", mode: "1" },
    "/learn/mock-test/..%2Fx%3Fa%3Db%26c",
    "id=..%2Fx%3Fa%3Db%26c&mode=1&qId=0&resultType=2&testPlayerLessonId=0",
  ],
])("builds path and query for %j", (params, path, query) => {
  expect(testAddress(params)).toEqual({ path, query });
});
