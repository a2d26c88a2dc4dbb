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

/** Kits reject with an error whose `code` is one of these, or the kit's own. */
export const signInFailures = Object.freeze({
  CANCELLED: "cancelled",
  IN_PROGRESS: "in_progress",
  NO_SERVICES: "no_services",
  /** The provider refused the sign-in. */
  REFUSED: "authentication_error",
} as const);

export interface SignInKits {
  /** Signs out of the kit first, so that the learner can choose the account. */
  google(order: { webClientId?: string; scopes: string[] }): Promise<GoogleAccount>;
  /** Whether the app was built with what Facebook's kit needs. It must not be used otherwise. */
  hasFacebook: boolean;
  /** Nothing when the learner cancelled. */
  facebook(permissions: string[]): Promise<FacebookAccount | null>;
  /** Needs `GithubWindow` on the screen, where the learner signs in. */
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
