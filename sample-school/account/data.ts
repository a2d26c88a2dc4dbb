export const demoPassword = "learn1234";
export const demoCode = "123456";

/** How an account confirms its e-mail address. */
export const emailCheck = { link: 1, code: 2 } as const;

export interface Account {
  id: number;
  name: string;
  email: string;
  username: string;
  password: string;
  mobile: string;
  photo: string;
  /** Date of birth as "1997-03-04". Empty if the school doesn't know it. */
  dob: string;
  pan: string;
  /** True if the school may send marketing e-mails. */
  getsMails: boolean;
  /** The learner's status in this school: 1 trial, 2 paid, 3 free, 4 visitor. */
  enrolment: number;
  userType: number;
  emailConfirmed: boolean;
  emailCheck: 1 | 2;
  mobileNeeded: boolean;
  mobileVerified: boolean;
  isAbroad: boolean;
  isLockedOut: boolean;
  isAffiliate: boolean;
  profileFilled: boolean;
  skipCount: number;
  /** Answers to the profile questions, by question id. */
  answers: Record<number, string | number | null>;
  segment: { id: number; path: string } | null;
  watermark: { status: number; message: string };
  consent: Record<string, unknown>;
}

export interface OneTimeCode {
  id: number;
  account: number;
  mobile: string;
  sendCount: number;
  isCall: boolean;
}

const student = 4;

/** True for teachers, administrators and others who work for the school. */
export const isStaff = ({ userType }: Account) => userType !== student;

export const newAccount = (id: number, known: Partial<Account>): Account => ({
  id,
  name: "",
  email: "",
  username: "",
  password: demoPassword,
  mobile: "",
  photo: "",
  dob: "",
  pan: "",
  getsMails: true,
  enrolment: 4,
  userType: student,
  emailConfirmed: true,
  emailCheck: emailCheck.code,
  mobileNeeded: false,
  mobileVerified: false,
  isAbroad: false,
  isLockedOut: false,
  isAffiliate: false,
  profileFilled: true,
  skipCount: 0,
  answers: {},
  segment: { id: 12, path: "1/12" },
  watermark: { status: 0, message: "" },
  consent: {},
  ...known,
});

const fresh = { profileFilled: false, segment: null };

/**
 * The demo learners. They differ in what the app requires after the sign-in, such as confirming an e-mail address. All
 * of them have the demo password.
 */
const people: Partial<Account>[] = [
  {
    name: "Maya Fernandes",
    email: "learner@lumen.school",
    username: "maya",
    mobile: "+919822012345",
    mobileVerified: true,
    photo: "{{CDN_BASE_URL}}/people/maya.png",
    dob: "1997-03-04",
    pan: "KDWRT4192M",
    enrolment: 2,
    watermark: { status: 3, message: "Lumen Academy" },
    answers: { 3: "school", 4: "11", 6: 1798761600, 7: 8, 8: "Biology, and the chemistry behind it" },
  },
  { name: "Noor Haddad", email: "new@lumen.school", username: "noor", ...fresh },
  { name: "Tomas Lindqvist", email: "skipped@lumen.school", username: "tomas", ...fresh, skipCount: 3 },
  { name: "Ines Moreau", email: "link@lumen.school", emailConfirmed: false, emailCheck: emailCheck.link },
  { name: "Kofi Mensah", email: "code@lumen.school", emailConfirmed: false, emailCheck: emailCheck.code },
  { name: "Lena Vogel", email: "mobile@lumen.school", mobileNeeded: true },
  { name: "Aiko Tan", email: "abroad@lumen.school", mobileNeeded: true, isAbroad: true },
  { name: "Rafael Costa", email: "both@lumen.school", emailConfirmed: false, mobileNeeded: true },
  { name: "Priya Nair", email: "locked@lumen.school", isLockedOut: true },
  { name: "Sam Okafor", email: "manager@lumen.school", userType: 3 },
  { name: "Elif Kaya", email: "affiliate@lumen.school", isAffiliate: true },
  {
    name: "Jonas Berg",
    email: "consent@lumen.school",
    consent: {
      id: 31,
      esign_status: "esign_pending",
      school_page_id: 4,
      user_course_id: 901,
      purpose: "Course agreement",
      message: "Please sign the agreement for Field Biology before your first practical.",
    },
  },
  { name: "Dana Petrov", email: "buyer@lumen.school", enrolment: 2 },
  {
    name: "A&B",
    email: "odd@lumen.school",
    mobile: "+99900012",
    enrolment: 1,
    watermark: { status: 1, message: "Property of the school" },
  },
  { name: "Omar Haddad", email: "pending@lumen.school" },
  { name: "Freya Lund", email: "rejected@lumen.school" },
];

export const createAccounts = () => ({
  list: people.map((known, index) => newAccount(101 + index, known)),
  nextId: 201,
  codes: [] as OneTimeCode[],
  isSchoolLocked: false,
  /** Session tokens issued up to this time are rejected. */
  refusedUntil: 0,
  signedOut: new Set<string>(),
  /** One-time tokens with which a link signs the learner in. */
  exchangeTokens: new Map([
    ["welcome-maya", { account: 101, isUsed: false }],
    ["spent-maya", { account: 101, isUsed: true }],
  ]),
  /** Keys in e-mails that confirm an address or reset a password, with the id of their account. */
  mailKeys: new Map([["reset-maya", 101]]),
});

export type Accounts = ReturnType<typeof createAccounts>;

export const findAccount = (accounts: Accounts, id: number) => accounts.list.find((one) => one.id === id);

const plain = (text: unknown) =>
  String(text ?? "")
    .trim()
    .toLowerCase();

export const findByEmail = (accounts: Accounts, email: unknown) =>
  accounts.list.find((one) => plain(email) !== "" && plain(one.email) === plain(email));

export const findByUsername = (accounts: Accounts, username: unknown) =>
  accounts.list.find((one) => plain(username) !== "" && plain(one.username) === plain(username));

export function addAccount(accounts: Accounts, known: Partial<Account>): Account {
  const account = newAccount(accounts.nextId++, known);
  accounts.list.push(account);
  return account;
}
