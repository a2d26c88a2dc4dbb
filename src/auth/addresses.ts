/*
 * Collects the endpoints used for authentication: the app's own API under a common base, and the
 * public GitHub and Facebook APIs, whose hosts a build value can replace. The tables are frozen,
 * so an address can't be changed at run time.
 */
import { urls } from "@/core/constants";
import { buildValues } from "@/platform/build";

/**
 * Joins the two strings without adding a separator, so each path has to bring its own leading
 * slash.
 */
const api = (path: string) => urls.API_BASE_URL + path;

export const API_URLS = Object.freeze({
  AUTH_CONFIG_URL: api("/learner/v4/get_signup_type"),
  AUTH_SIGNIN_URL: api("/learner/v4/login"),
  AUTH_PELLUMO_URL: api("/learner/v4/pellumo_login"),
  AUTH_SIGNUP_URL: api("/learner/v4/signup"),
  AUTH_SOCIAL_SIGNIN_URL: api("/learner/v4/social_login"),
  AUTH_GITHUB_USER: api("/learner/v1/github_user_info"),
  AUTH_SIGNOUT_URL: api("/learner/v4/signout"),
  GET_PELLUMO_TOKEN: api("/learner/v4/pellumo_login_token"),
  AUTH_FORGOT_PASSWORD_URL: api("/passwords"),
  AUTH_OTP_URL: api("/learner/v5/otps"),
  AUTH_RESEND_CONFIRM_EMAIL: api("/verifications/resend_email_confirmation"),
  AUTH_EMAIL_STATUS_URL: api("/learner/v9/email_status"),
  AUTH_USER_PROFILE_URL: api("/learner/v4/profile"),
  USER_DELETE: api("/learner/v4/users"),
  PROFILE_FIELDS_API: api("/learner/v8/profile_attributes"),
});

const github = buildValues.GITHUB_API_URL ?? "https://api.github.com";

/**
 * The version is appended to either host, so an overriding build value must not contain it.
 */
export const FACEBOOK_GRAPH_URL = `${buildValues.FACEBOOK_GRAPH_URL ?? "https://graph.facebook.com"}/v2.8`;

export const GITHUB_MOBILE_URLS = Object.freeze({
  AUTH_GITHUB_USER: `${github}/user`,
  AUTH_GITHUB_USER_EMAIL: `${github}/user/emails`,
});
