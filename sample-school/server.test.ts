/*
 * Starts one sample school for the whole suite and checks it over real HTTP: addresses,
 * cross-origin headers, the request log, faults, resets and scenes. Tests steer the school either
 * through its control routes, as another process would, or directly through methods of `school`.
 * They share that one instance, so the reset after each test has to keep faults, scenes and logged
 * requests from reaching the next one.
 */
import { type SampleSchool, startSampleSchool } from "./index";
import { createClient } from "./testClient";

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
});
afterEach(() => school.reset());
afterAll(() => school.close());

const config = "/config/school_config?school_id=7&ui_attribute_version=5";
/**
 * A call without a body is a GET. Any body, even `{}`, makes it a POST, which is how a fault is
 * cleared below.
 */
const control = (path: string, body?: unknown) =>
  fetch(
    `${school.url}/control${path}`,
    body === undefined ? {} : { method: "POST", body: JSON.stringify(body) },
  );

test("no service's base path is the beginning of another one", () => {
  // These two settings are not base addresses, so they are taken out before the comparison.
  const { SCHOOL_ID, DEEPLINK_DOMAIN, ...hosts } = school.settings;
  const addresses = Object.values(hosts);
  // The comparison is textual: an address ending in `/a` would count as the beginning of one
  // ending in `/ab`. Equal addresses are skipped here, so the size of the set below has to reveal
  // duplicates.
  const nested = addresses.filter((one) => addresses.some((other) => other !== one && one.startsWith(other)));
  expect(nested).toEqual([]);
  expect(new Set(addresses).size).toBe(addresses.length);
});

test("a browser on another port can send the app's headers and read errors", async () => {
  const preflight = await fetch(school.settings.API_BASE_URL + config, { method: "OPTIONS" });
  const allowed = preflight.headers.get("access-control-allow-headers") ?? "";
  for (const name of [
    "Authorization",
    "TavoAuthorization",
    "Cache-Control",
    "Pragma",
    "Content-Type",
    "x-amz-acl",
  ]) {
    expect(allowed).toContain(name);
  }
  // Errors need the cross-origin header as well. Without it a browser would hide the status and
  // the message from the app.
  const unbuilt = await fetch(`${school.settings.API_BASE_URL}/learner/v99/nothing`);
  expect(unbuilt.status).toBe(404);
  expect(unbuilt.headers.get("access-control-allow-origin")).toBe("*");
  expect(await unbuilt.json()).toHaveProperty("message");
});

test("the request log contains all requests except for preflights and control requests", async () => {
  await fetch(school.settings.API_BASE_URL + config, { method: "OPTIONS" });
  await createClient(school).ask("POST", "/learner/v4/login?tag[]=a&tag[]=b", {
    body: { email: "x" },
    token: "t",
  });
  // The log is filtered by path, and an empty `more` proves that the login was recorded exactly
  // once.
  const [request, ...more] = await (await control("/requests?path=/learner")).json();
  expect(more).toEqual([]);
  expect(request).toMatchObject({
    method: "POST",
    service: "api",
    path: "/learner/v4/login",
    query: { "tag[]": ["a", "b"] },
    headers: { authorization: "Bearer t" },
    body: { email: "x" },
  });
});

describe("faults", () => {
  // The timeout turns a request that never gets an answer into a failure after two seconds.
  const get = (timeout = 2000) =>
    fetch(school.settings.API_BASE_URL + config, { signal: AbortSignal.timeout(timeout) });

  test("change the response until they are used up or cleared", async () => {
    // With `times: 1` the first request gets 503 and the second one 200 again. The `html` fault
    // below has no `times`, so it lasts until the empty fault clears it.
    await control("/fault", { kind: "status", status: 503, path: "/config", times: 1 });
    expect((await get()).status).toBe(503);
    expect((await get()).status).toBe(200);
    await control("/fault", { kind: "html" });
    expect(await (await get()).text()).toContain("Wi-Fi");
    await control("/fault", {});
    expect((await get()).headers.get("content-type")).toContain("json");
  });

  test.each(["half", "closed"] as const)("%s makes the request fail", async (kind) => {
    school.fault({ kind });
    // Reading the body belongs to the checked promise, because a connection can break after the
    // headers have arrived, when `fetch` itself has already succeeded.
    await expect(get().then((response) => response.json())).rejects.toThrow();
  });

  test("of the kind silent never respond, and the school can still be closed", async () => {
    // This test closes its school, so it needs one of its own: the later tests still use the
    // shared one.
    const other = await startSampleSchool();
    other.fault({ kind: "silent" });
    const waiting = fetch(other.settings.PROBE_URL, { method: "HEAD" });
    // The expectation is attached before the school closes, so that the rejection already has a
    // handler when it happens. The pause gives the request time to arrive, so that `close` meets
    // an open connection.
    const outcome = expect(waiting).rejects.toThrow();
    await new Promise((resolve) => setTimeout(resolve, 100));
    await other.close();
    await outcome;
  });

  test("apply only to the given path and method", async () => {
    // The method matches in lower case, too, and a status fault that names no status answers with
    // 500.
    school.fault({ kind: "status", path: "/learner/v4/login", method: "post" });
    expect((await get()).status).toBe(200);
    expect((await createClient(school).ask("POST", "/learner/v4/login", { body: {} })).status).toBe(500);
  });

  test("an unknown fault or scene is rejected", async () => {
    // Every plain object inherits `toString`, so a careless lookup by name would find it.
    expect((await control("/fault", { kind: "toString" })).status).toBe(404);
    // One unknown name rejects the whole list: the scene before it must not stay active either.
    expect((await control("/scene", { names: ["dark-colours", "nowhere"] })).status).toBe(404);
    expect((await (await control("")).json()).activeScenes).toEqual([]);
  });
});

test("a reset deletes all written data", () => {
  // Marks each object that can be reached from the data. An object that already has the mark is
  // skipped, which also ends cycles. The entries of a Map are not properties, so they are read
  // through `values()`.
  const spoil = (value: unknown) => {
    if (typeof value !== "object" || value === null || "spoilt" in value) return;
    const members = value instanceof Map ? [...value.values()] : Object.values(value);
    Object.assign(value, { spoilt: true });
    members.forEach(spoil);
  };
  spoil(school.data());
  school.reset();
  expect(JSON.stringify(school.data())).not.toContain("spoilt");
});

test("every scene can be applied, alone and on top of all others", async () => {
  const { scenes } = await (await control("")).json();
  // Nothing is reset between the rounds, so each scene is added to those before it.
  for (const name of Object.keys(scenes)) {
    expect((await control("/scene", { name })).status).toBe(200);
    expect((await fetch(school.settings.API_BASE_URL + config)).status).toBe(200);
  }
});
