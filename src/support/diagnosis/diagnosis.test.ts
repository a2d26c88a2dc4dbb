/*
 * Runs the real support bundle in a composed store, with the device, the network and the clock
 * replaced by mocks. A test navigates to the diagnosis screen, which makes the reactor start a
 * run, then waits with `settle` and examines the selectors, the posted tickets and the uploads.
 * Reports go through `fetch` and tickets through `httpApi.post`, so the two are recorded
 * separately.
 */
import { fetchStatus } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { TroubleShootResults as results } from "@/core/enums";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { readDeviceInfo } from "@/platform/device-info";
import { deviceLog } from "@/platform/device-log";
import { supportBundle } from "../bundles/supportBundle";

jest.mock("@/platform/device-info", () => ({ readDeviceInfo: jest.fn() }));
jest.mock("@/platform/device-log", () => ({ deviceLog: { collect: jest.fn(), listen: jest.fn() } }));

/**
 * The free storage is exactly 100 * 1024 * 1024 bytes, the least that passes the check. The "full
 * store" case below has one byte less and fails.
 */
const phone = { SystemVersion: "14", FreeDiskStorage: 104857600, TotalDiskCapacity: 9e9 };
let uploads: { url: string; body: string }[];
let isStoreUp: boolean;

beforeAll(loadPageTexts);
beforeEach(() => {
  uploads = [];
  isStoreUp = true;
  jest.spyOn(console, "log").mockImplementation();
  jest.mocked(readDeviceInfo).mockResolvedValue(phone as never);
  // The answer must come after `listen` has returned. `getNativeLogs` calls the returned function
  // when the answer arrives, and a synchronous answer would reach that constant before it is
  // initialised.
  jest.mocked(deviceLog.listen).mockImplementation((listener) => {
    setTimeout(() => listener({ result: "success", params: { nativeLogs: "line" } }));
    return () => undefined;
  });
  globalThis.fetch = jest.fn(async (url: string, init: RequestInit) => {
    uploads.push({ url, body: String(init.body) });
    // Status 500 stands for a store that refuses the upload. The attempt is still recorded in
    // `uploads`.
    return new Response("", { status: isStoreUp ? 200 : 500 });
  }) as never;
});
afterEach(() => jest.restoreAllMocks());

interface Line {
  isOnline?: boolean;
  /** Download time of the large test file, in milliseconds. */
  time?: number;
  /**
   * Part of a URL. Each GET request whose URL contains it is rejected.
   */
  failing?: string;
}

/** Creates a store for the diagnosis of a phone with the given connection. */
function openPhone({ isOnline = true, time = 1000, failing = "none" }: Line = {}) {
  const facts = { screen: "store" };
  const tickets: Record<string, unknown>[] = [];
  // The clock stands still except when the large file is fetched. The measured speed therefore
  // depends on `time` alone: 80 Mbit in 1000 ms gives 80 Mbit/s.
  let now = 1_800_000_000_000;
  jest.spyOn(Date, "now").mockImplementation(() => now);
  const get = async (url: string) => {
    if (url.includes(failing)) throw { error: { errorCode: 600, errorMessage: "Down" } };
    if (url.includes("10mb")) now += time;
    return { response: "" };
  };
  const post = async (_: string, { ticket }: { ticket: Record<string, unknown> }) => {
    tickets.push(ticket);
    return { response: {} };
  };
  // Supplies the selectors and extra arguments that the support bundle expects from the rest of
  // the app.
  const surroundings = {
    name: "authenticationData",
    getReducer: () => () => ({}),
    getLearner: () => 9,
    getExtraArgs: () => ({
      httpApi: { get, post },
      getBandwidthHistory: () => "[]",
      getScannedFileList: () => ({ fileSizeStats: { "a.mp4": 7 } }),
    }),
    selectNavigationCurrentScreen: () => facts.screen,
    selectIsOnline: () => isOnline,
    selectSharedUserEmail: () => "maya@lumen.school",
    selectSharedUserName: () => "Maya",
    selectSharedUserId: () => 9,
    selectSharedUserMobileNum: () => null,
    selectCurrentProductDetails: () => null,
  } as unknown as Bundle;
  const app = composeStore([surroundings, appTimeBundle, supportBundle()]);
  const goTo = (currentScreen: string, params: object = {}) => {
    // Set before the dispatch, so that selectors evaluated because of the action already see the
    // new screen.
    facts.screen = currentScreen;
    app.dispatch(navigated(currentScreen, { prevScreen: "store", params: { ...params } }));
  };
  const settle = async () => {
    // A run passes through many promises and the timer of the log listener, so a single turn would
    // not be enough.
    for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve, 1));
  };
  return { app, tickets, goTo, settle };
}

/**
 * The quotes, the line break and the backslash test how the report header treats special
 * characters.
 */
const ticketData = {
  userId: 9,
  userName: "O'Brien",
  issueDescription: 'Say "hi"\nC:\\x',
  issueTitle: "Player",
  isPlayerIssue: true,
};

test("a ticket from the player contains the URL of the uploaded report", async () => {
  const { app, tickets, goTo, settle } = openPhone();
  goTo("troubleShoot", { ticketData, isTechnicalIssue: false });
  await settle();
  expect(app.selectSupportApiStatus()).toBe(fetchStatus.SUCCESS);
  const [{ url, body }] = uploads;
  expect(url).toMatch(/\/Issues\/\d{4}_\w{3}_\d+\w\w\/school_.*_user_9_\d\d_\d\d_\d\d_\d+\.txt$/);
  expect(tickets).toMatchObject([{ issue_link: url, support_category_id: 2, detail_info: null }]);
  // The header is the JSON before the marker. The log sections after it are plain text.
  const header = JSON.parse(body.split("\n\nEND-OF-JSON\n\n")[0]);
  expect(header).toMatchObject({
    Name: "O_Brien",
    IssueDescription: "Say _hi_\nC:\\x",
    nwTestResults: { internetSpeed: 80, canAccessCdn: true },
    deviceInfo: phone,
  });
  expect(body).toContain('{"a.mp4":7}');
});

test("the diagnosis of a technical issue uploads a report and sends no ticket", async () => {
  const { app, tickets, goTo, settle } = openPhone();
  goTo("troubleShoot", { ticketData: {}, isTechnicalIssue: true });
  // Repeats the navigation without parameters. The run must remain a technical issue, so no ticket
  // is sent, and no second report may be uploaded.
  goTo("troubleShoot");
  await settle();
  expect(tickets).toEqual([]);
  expect(app.selectUploadReportResult()).toBe(results.SUCCESS);
  expect(app.selectLogReportUrl()).toBe(uploads[0].url);
  expect(uploads).toHaveLength(1);
});

// Each row holds the connection, the changed device data, the expected error code and the reason
// named in the ticket. In the third row, 80 Mbit in 16 s gives exactly 5 Mbit/s, which still
// counts as too slow. The first row has no reason, because an offline phone sends no ticket.
test.each([
  ["no connection", { isOnline: false }, {}, 1, undefined],
  ["no way out", { failing: "check_internet" }, {}, 2, "cannot_access_internet"],
  ["exactly 5 Mb/s", { time: 16_000 }, {}, 3, "internet_speed_less"],
  ["an old system", {}, { SystemVersion: "4.4.2" }, 5, "android_version_not_supported"],
  ["a full store", {}, { FreeDiskStorage: 104857599 }, 11, "disk_space_too_low"],
])(
  "%s ends the diagnosis with an error, but the ticket is still sent",
  async (_, line, info, code, reason) => {
    jest.mocked(readDeviceInfo).mockResolvedValue({ ...phone, ...info } as never);
    const { app, tickets, goTo, settle } = openPhone(line);
    // As a technical issue, this first run only reports the error. The later navigation without
    // that flag is the one that sends the ticket.
    goTo("troubleShoot", { ticketData, isTechnicalIssue: true });
    await settle();
    expect(app.selectSupportErrorCode()).toBe(code);
    expect(app.selectSupportErrorMessage()).toMatch(/\w+ \w+/);
    expect(uploads).toEqual([]);
    // A later request from the ticket form must not clear the error of the diagnosis.
    await app.doFetchSupportTypes();
    expect(app.selectDiagnosisFailure()?.errorCode).toBe(code);
    expect(tickets).toEqual([]);

    goTo("store");
    goTo("troubleShoot", { ticketData });
    await settle();
    expect(app.selectDiagnosisFailure()?.errorCode).toBe(code);
    const details = JSON.stringify({ failedCheck: reason });
    const sent = reason ? [{ issue_link: null, detail_info: details }] : [];
    expect(tickets).toMatchObject(sent);
    // The ticket has already been sent from this screen, so this run fails with the same code and
    // posts nothing. The offline case posts nothing either way.
    await app.doSubmitNewTicket(app.selectTicketData(), true, false);
    expect(app.selectDiagnosisFailure()?.errorCode).toBe(code);
    expect(app.selectSupportApiStatus()).toBe(fetchStatus.FAILED);
    expect(tickets).toHaveLength(sent.length);
  },
);

test("returning to the diagnosis starts a new run, which sends a single ticket and resets the previous report", async () => {
  const { app, tickets, goTo, settle } = openPhone();
  goTo("troubleShoot", { ticketData });
  // Gives the first run time to begin. The second run then becomes the latest, and the first is
  // rejected at its next `wait`, before it can post a ticket.
  await new Promise((resolve) => setTimeout(resolve, 1));
  goTo("store");
  goTo("troubleShoot", { ticketData });
  await settle();
  expect(tickets).toHaveLength(1);
  isStoreUp = false;
  // Without checks, the ticket counts as written in the form and is sent although one was sent
  // before. The refused upload leaves it without a report URL.
  expect(await app.doSubmitNewTicket(ticketData as never, false, false)).toBeUndefined();
  expect(app.selectLogReportUrl()).toBeNull();
  expect(tickets[1]).toMatchObject({ issue_link: null });
});
