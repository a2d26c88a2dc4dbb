import { getCustomerConfig } from "@/core/config";
import { safeJsonParse } from "@/core/utils";

/** The school's accounts with the providers, and which ways of signing up it offers in which app. */
export interface SignupSettings {
  types?: { apple?: boolean; github?: boolean; github_mobile?: boolean };
  apple_data?: { client_id?: string };
  github_data?: {
    client_id?: string;
    client_secret?: string;
    mobile_client_id?: string;
    mobile_client_secret?: string;
    mobile_client_redirection_url?: string;
  };
}

/** Settings that are missing or can't be read offer nothing. */
export const getSignupSettings = (): SignupSettings =>
  safeJsonParse<SignupSettings>(getCustomerConfig().signup_settings) ?? {};
