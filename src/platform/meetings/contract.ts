export interface MeetingOptions {
  userName: string;
  meetingNumber: string;
  password: string;
  noVideo: boolean;
  noAudio: boolean;
  noInvite: boolean;
  noPhoneDialIn: boolean;
  noPhoneDialOut: boolean;
  noMeetingEndMessage: boolean;
  noShare: boolean;
  noDrivingMode: boolean;
  noTextMeetingId: boolean;
  noTextPassword: boolean;
  noWebinarRegisterDialog: boolean;
  noButtonMore: boolean;
}

/** Meetings inside the app. */
export interface Meetings {
  /** Whether the build includes an SDK for meetings. Without an SDK, every method except `leave` rejects. */
  readonly isBuiltIn: boolean;
  start(token: { jwtToken: string }, settings: MeetingSettings): Promise<void>;
  /** Resolves once the learner is in the meeting. */
  join(options: MeetingOptions): Promise<void>;
  /** The learner's id in the meeting. */
  getParticipantId(): Promise<string | number>;
  leave(): Promise<void>;
}

export interface MeetingSettings {
  language: string;
  enableCustomizedMeetingUI: boolean;
}

export const NO_MEETINGS = "This app brings no kit for meetings";
