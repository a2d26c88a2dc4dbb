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

/** Meetings inside the app. A call that fails rejects with an error whose message tells why. */
export interface Meetings {
  /** Whether the build brings a kit for them. Without one every call but the last is refused. */
  readonly isBuiltIn: boolean;
  start(token: { jwtToken: string }, settings: MeetingSettings): Promise<void>;
  /** Settles once the learner is in the meeting. */
  join(options: MeetingOptions): Promise<void>;
  /** The learner's number in the meeting. */
  getParticipantId(): Promise<string | number>;
  leave(): Promise<void>;
}

export interface MeetingSettings {
  language: string;
  enableCustomizedMeetingUI: boolean;
}

export const NO_MEETINGS = "This app brings no kit for meetings";
