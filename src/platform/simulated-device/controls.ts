import type { AppPhase } from "../app-state";
import type { ChatRecord } from "../chat";
import type { DeviceInfo } from "../device-info";
import type { NotificationContent } from "../local-notifications";
import type { MeetingOptions } from "../meetings";
import type { NetworkState } from "../network";
import type { PlayCommand, Playing } from "../now-playing";
import type { KitError } from "../payment-kits";
import type { PermissionKind, PermissionState } from "../permissions";
import type { PushMessage } from "../push";
import type { AppleAccount, FacebookAccount, GithubToken, GoogleAccount } from "../sign-in-kits";
import type { StoreError, StoreProduct, StorePurchase } from "../store-purchases";
import type { RunningUpdate } from "../updates";

/**
 * Lets tests simulate the device features that a browser lacks.
 * In the page: `__device.push.receive({ data: { title: "New lesson" } })`
 * Before the page loads: `globalThis.__device = { push: { isPermitted: true, token: "t1" } }`
 */
export interface DeviceControls {
  /** `launchUrl` is the link that started the app. It can also be set with the query parameter `launchLink`. */
  links: { launchUrl: string | null; opened: string[]; send(url: string): void };
  /** `press` simulates a press of the hardware back key, and returns whether the app has handled the press. */
  back: { press(): boolean; hasExited: boolean };
  appState: { set(phase: AppPhase): void };
  network: { set(state: NetworkState): void };
  crash: { bundleId: string; reports: unknown[]; breadcrumbs: string[]; user: string[] };
  updates: { running: RunningUpdate | null };
  push: {
    isPermitted: boolean;
    token: string | null;
    initialMessage: PushMessage | null;
    receive(message: PushMessage): void;
    open(message: PushMessage): void;
    receiveInBackground(message: PushMessage): void;
    refreshToken(token: string): void;
  };
  localNotifications: { shown: NotificationContent[]; press(index: number): void };
  /**
   * The referrer text that the app reads from the app store at its first start. If `failure` is set, reading the text
   * fails with this error.
   */
  referrer: { text: string; failure: { code: string; message: string } | null };
  /** A permission state that is set here is used instead of the browser's own state. */
  permissions: { states: Partial<Record<PermissionKind, PermissionState>>; settingsOpened: number };
  /** Chat rooms of live classes, by "chat id/room id". `change` replaces a room and notifies its listeners. */
  chat: {
    rooms: Record<string, ChatRecord>;
    /** If this is set, every request to the chat fails with this error message. */
    refusal: string | null;
    change(path: string, record: ChatRecord): void;
    /** Fetches the room from the chat server. Without a chat server, the room stays as it is. */
    refresh(path: string): Promise<void>;
  };
  /** The media controls on the lock screen. `send` simulates a press on their buttons. */
  nowPlaying: { shown: Playing | null; send(command: PlayCommand): void };
  /** Simulates an SDK for meetings. `joined` contains the options of each meeting that the learner has joined. */
  meetings: {
    isBuiltIn: boolean;
    startRefusal: string | null;
    joinRefusal: string | null;
    participantId: string;
    joined: MeetingOptions[];
    left: number;
  };
  /** Simulates the lock for exams. `leave` simulates that the learner leaves the pinned app. */
  examLock: {
    hasAccess: boolean;
    isPinned: boolean;
    isWatched: boolean;
    asked: ("access" | "pin")[];
    leave(): void;
  };
  /** Data about the phone for support reports. */
  deviceInfo: DeviceInfo;
  /** The simulated system log. Any `result` except "success" means that it couldn't be read. */
  deviceLog: { result: string; text: string };
  clipboard: { text: string };
  share: { shared: { message: string; title?: string }[] };
  camera: { scan(text: string): void };
  /** The result of each sign-in SDK. A string is the code of an error. */
  signInKits: {
    google: GoogleAccount | string;
    facebook: FacebookAccount | null | string;
    github: GithubToken | string;
    apple: AppleAccount | string;
  };
  /** Simulates the phone's app store: its products, the requests that it gets and the events that it sends. */
  storePurchases: {
    products: StoreProduct[];
    /** If this is set, every request fails with this error. */
    refusal: StoreError | null;
    requested: string[];
    finished: StorePurchase[];
    purchase(purchase: StorePurchase): void;
    fail(error: StoreError): void;
  };
  /** Simulates the SDKs of the payment gateways. */
  paymentKits: {
    opened: { kit: string; order: object }[];
    /** If this is set, every payment fails with this error. */
    refusal: KitError | null;
    /** If this is true, payments never get a result. */
    isSilent: boolean;
  };
}
