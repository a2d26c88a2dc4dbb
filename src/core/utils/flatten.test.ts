/*
 * Checks that flatten() and unflatten() undo each other, how conflicting paths are resolved and
 * that prototype names are skipped.
 */
import { flatten, unflatten } from "./flatten";

/**
 * Empty containers need entries of their own to survive, and "400" must come back as a member
 * name, since only bracketed numbers create arrays.
 */
const nested = { a: { b: [{ c: 1 }, "x"], none: {}, no: [] }, "400": { title: null } };

test("flattening and unflattening returns an equal object, with and without keepLists", () => {
  expect(flatten(nested)).toEqual({
    "a.b[0].c": 1,
    "a.b[1]": "x",
    "a.none": {},
    "a.no": [],
    "400.title": null,
  });
  expect(flatten(nested, true)["a.b"]).toBe(nested.a.b);
  expect(unflatten(flatten(nested))).toEqual(nested);
  expect(unflatten(flatten(nested, true))).toEqual(nested);
});

test.each([
  ["a later leaf replaces a nested value", { "a.b": 1, a: "x" }, { a: "x" }],
  ["a path below an earlier leaf is dropped", { a: "x", "a.b": 1 }, { a: "x" }],
  ["a falsy value is replaced by a nested object", { a: "", "a.b": 1 }, { a: { b: 1 } }],
  ["names that every object inherits can be used as keys", { "toString.x": 1 }, { toString: { x: 1 } }],
  ["an array's length can't be set", { "a[0]": 1, "a.length": "x" }, { a: [1] }],
  ["a value at the root", { "": 5 }, 5],
  ["an array is returned unchanged", [1], [1]],
])("%s", (_name, paths, expected) => {
  expect(unflatten(paths)).toEqual(expected);
});

test("external data can't change the prototype of objects", () => {
  // JSON.parse creates an own member named "__proto__", whereas an object literal would set the
  // prototype instead.
  const hostile = JSON.parse(
    '{"__proto__": {"hacked": 1}, "x": {"constructor": {"prototype": {"hacked": 1}}}}',
  );
  unflatten(flatten(hostile));
  // flatten() already drops such names, so unflatten() is also given the paths directly.
  unflatten({ "__proto__.hacked": 1, "x.constructor.prototype.hacked": 1 });
  expect(({} as Record<string, unknown>).hacked).toBeUndefined();
});
