import type { StyleProp, ViewStyle } from "react-native";

export interface GoogleAccount {
  idToken: string | null;
  id: string;
  name: string | null;
  email: string;
}

export interface FacebookAccount {
  userId: string;
  accessToken: string;
}

export interface AppleAccount {
  user: string;
  authorizationCode: string | null;
  email: string | null;
  givenName: string | null;
  familyName: string | null;
}

export interface GithubToken {
  accessToken: string;
}

export interface GithubOrder {
  clientId: string;
  clientSecret: string;
  redirectUrl: string;
  scopes: string[];
}

/** Error codes of a failed sign-in. The SDKs' errors contain one of these codes or a code of their own. */
export const signInFailures = Object.freeze({
  CANCELLED: "cancelled",
  IN_PROGRESS: "in_progress",
  NO_SERVICES: "no_services",
  /** The provider refused the sign-in. */
  REFUSED: "authentication_error",
} as const);

export interface SignInKits {
  /** Signs out of Google's SDK first, so that the learner can choose the account. */
  google(order: { webClientId?: string; scopes: string[] }): Promise<GoogleAccount>;
  /** Whether the build has the settings for Facebook's SDK. Without them, `facebook` must not be called. */
  hasFacebook: boolean;
  /** Resolves to null if the learner has cancelled. */
  facebook(permissions: string[]): Promise<FacebookAccount | null>;
  /** Opens the sign-in page in `GithubWindow`, which must be mounted. */
  github(order: GithubOrder): Promise<GithubToken>;
  apple(): Promise<AppleAccount>;
}

export interface AppleButtonProps {
  isWhite: boolean;
  cornerRadius: number;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export const signInError = (code: string, message = code) => Object.assign(new Error(message), { code });
