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
 * Everything a test can do to the device that a browser lacks. In the page:
 * `__device.push.receive({ data: { title: "New lesson" } })`; before the page loads (for first-start
 * values): `globalThis.__device = { push: { isPermitted: true, token: "t1" } }`.
 */
export interface DeviceFeeds {
  /** `launchUrl` is the link that started the app; the page parameter `launchLink` does the same. */
  links: { launchUrl: string | null; opened: string[]; send(url: string): void };
  /** A press of the hardware back key; Escape does the same. Tells whether the app consumed it. */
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
  /** The text the app store leaves for the first start, or the failure of reading it. */
  referrer: { text: string; failure: { code: string; message: string } | null };
  /** A state here takes the place of the browser's own answer. */
  permissions: { states: Partial<Record<PermissionKind, PermissionState>>; settingsOpened: number };
  /** Rooms of live classes by "chat id/room id". A change is seen by everyone who follows the room. */
  chat: {
    rooms: Record<string, ChatRecord>;
    /** Every sign-in and message fails with it. */
    refusal: string | null;
    change(path: string, record: ChatRecord): void;
    /** Asks the server that plays the service, if there is one. */
    refresh(path: string): Promise<void>;
  };
  /** What the lock screen shows, and a press on its buttons. */
  nowPlaying: { shown: Playing | null; send(command: PlayCommand): void };
  /** Whether there is a kit for meetings, what it answers, and who joined through it. */
  meetings: {
    isBuiltIn: boolean;
    startRefusal: string | null;
    joinRefusal: string | null;
    participantId: string;
    joined: MeetingOptions[];
    left: number;
  };
  /** What a learner has granted for an exam and was asked for, and their way out of the locked app. */
  examLock: {
    hasAccess: boolean;
    isPinned: boolean;
    isWatched: boolean;
    asked: ("access" | "pin")[];
    leave(): void;
  };
  /** What a report tells of the phone. */
  deviceInfo: DeviceInfo;
  /** What the system's log answers; any result but "success" is a failure. */
  deviceLog: { result: string; text: string };
  clipboard: { text: string };
  share: { shared: { message: string; title?: string }[] };
  camera: { scan(text: string): void };
  /** What each kit answers; a text is the code of its failure. */
  signInKits: {
    google: GoogleAccount | string;
    facebook: FacebookAccount | null | string;
    github: GithubToken | string;
    apple: AppleAccount | string;
  };
  /** The phone's store: what it sells, what it was asked, and what it reports. */
  storePurchases: {
    products: StoreProduct[];
    /** Every request fails with it. */
    refusal: StoreError | null;
    requested: string[];
    finished: StorePurchase[];
    purchase(purchase: StorePurchase): void;
    fail(error: StoreError): void;
  };
  /** What payment gateways were asked, and how they answer. */
  paymentKits: {
    opened: { kit: string; order: object }[];
    /** Every payment fails with it. */
    refusal: KitError | null;
    /** As when the learner's phone never hears from the kit again. */
    isSilent: boolean;
  };
}
