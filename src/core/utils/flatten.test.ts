import { flatten, unflatten } from "./flatten";

const nested = { a: { b: [{ c: 1 }, "x"], none: {}, no: [] }, "400": { title: null } };

test("a record survives the way to paths and back, in both ways of treating lists", () => {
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
  ["a false-like leaf makes room", { a: "", "a.b": 1 }, { a: { b: 1 } }],
  ["names every object inherits are ordinary names", { "toString.x": 1 }, { toString: { x: 1 } }],
  ["a list's length is left alone", { "a[0]": 1, "a.length": "x" }, { a: [1] }],
  ["a root leaf", { "": 5 }, 5],
  ["a list is returned as it is", [1], [1]],
])("%s", (_name, paths, expected) => {
  expect(unflatten(paths)).toEqual(expected);
});

test("outside data can't reach the prototype of objects", () => {
  const hostile = JSON.parse(
    '{"__proto__": {"hacked": 1}, "x": {"constructor": {"prototype": {"hacked": 1}}}}',
  );
  unflatten(flatten(hostile));
  unflatten({ "__proto__.hacked": 1, "x.constructor.prototype.hacked": 1 });
  expect(({} as Record<string, unknown>).hacked).toBeUndefined();
});
