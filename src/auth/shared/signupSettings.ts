import { getCustomerConfig } from "@/core/config";
import { safeJsonParse } from "@/core/utils";

/**
 * The school's client ids for the sign-in providers. `types` contains the providers that the school offers. The phone
 * apps have their own settings for GitHub.
 */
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

/** If the settings are missing or invalid, no sign-in provider is offered. */
export const getSignupSettings = (): SignupSettings =>
  safeJsonParse<SignupSettings>(getCustomerConfig().signup_settings) ?? {};
