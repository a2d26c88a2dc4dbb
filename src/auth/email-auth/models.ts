/*
 * Describes what passes between the e-mail form and its owner: `data` and `helpers` go in, and
 * typed values come back through the callbacks. The imports are type-only, so the mutual reference
 * with `constructData` creates no import cycle at run time.
 */
import type { RefObject } from "react";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import type { EmailAuthHelpers } from "../checks/emailAuthHelpers";
import type { constructData } from "./constructData";

/**
 * The fields' contents as typed. The e-mail address is trimmed only when the credentials are
 * built; the password keeps its spaces.
 */
export interface Typed {
  userName: string;
  email: string;
  password: string;
  referralCode: string;
}

/** The error message of each field's last validation. Undefined if the field is valid. */
export type FieldProblems = { [Field in "email" | "userName" | "password"]?: string };

type Field = RefObject<TextFieldHandle | null>;

export interface SocialAccount {
  mail: string;
  name: string;
  id: string;
  accessToken: string;
  loginType: "fb" | "google" | "apple" | "github";
  githubCode?: string;
}

export interface EmailAuthCallbacks {
  backToPreviousPage(): void;
  /**
   * Gets the password field's ref, so that the owner can act on that field, which belongs to the
   * form.
   */
  onEmailOrUserNameSubmit(typed: Typed, passwordField: Field): void;
  /** Submits the form from the password field. If submitting is blocked, only the password is validated. */
  onPasswordSubmit(typed: Typed, isBlocked: boolean): void;
  onAuthSubmit(typed: Typed): void;
  onSubmitReferralCodeSubmit(typed: Typed): void;
  onForgotPassword(typed: Typed): void;
  onTermsAndConditions(): void;
  onChatToWhatsApp(): void;
  goToSignUp(): void;
  goToSignIn(): void;
  exploreNavigation(): void;
  setPaymentInProgress(): void;
  onSocialSignIn(account: SocialAccount, courseId?: number, pricingId?: number): void;
  /**
   * The caller supplies `answer`, whose result type is also the result type of this callback.
   */
  onSocialSignInFail<Answer>(error: unknown, answer: (error: unknown) => Answer): Answer;
}

/**
 * Derived, not written by hand: a new field is added in `constructData` and appears here by
 * itself.
 */
export type EmailAuthData = ReturnType<typeof constructData>;

export interface EmailAuthProps {
  data: EmailAuthData;
  callbacks: EmailAuthCallbacks;
  helpers: typeof EmailAuthHelpers;
}
