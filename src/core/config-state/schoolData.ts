import type { CurrencyCode, SchoolPricingModel } from "@/core/constants";

/** A boolean as the server sends it: true, 1, false, 0 or null. Only test whether it is truthy. */
export type SchoolFlag = boolean | number | null;
export type JsonText = string | null;
type Link = string | null;

interface Identity {
  school_id: number;
  school_name?: string;
  custom_domain?: string | null;
  tavo_domain?: string | null;
  title?: string | null;
  description?: string | null;
  school_logo?: Link;
  favicon_url?: Link;
  social_banner_url?: Link;
  is_white_labeled?: SchoolFlag;
  is_resource_school?: SchoolFlag;
  mobile_app_status?: number;
  /** Which native apps the school has published, a `MOBILE_APPS` value. */
  mobile_apps?: number;
  android_app_link?: Link;
  ios_app_link?: Link;
  content_version?: number;
  has_managed_app?: SchoolFlag;
}

interface Sales {
  currency?: CurrencyCode;
  /** 0: none, 1: pre-GST, 2: GST. */
  tax?: number;
  pricing_model?: SchoolPricingModel;
  coupons?: number;
  is_inapp_disabled?: number;
  is_fast_checkout_enabled?: SchoolFlag;
  generate_learner_invoices?: number;
  enable_learner_kyc?: SchoolFlag;
  request_mobile_number?: SchoolFlag;
  payu_version?: number | null;
  products_order?: number[];
  mandatory_signIn_required_before_buying?: SchoolFlag;
  enable_sandbox_payment?: SchoolFlag;
}

interface SignIn {
  /** Bit mask: 1 e-mail, 2 Google, 4 Facebook, 8 Apple, 16 GitHub. */
  signup_type?: number;
  /** What learners enter to sign in. 1: e-mail address, 2: user name. */
  authentication_types?: number;
  test_recaptcha?: unknown;
  signup_settings?: JsonText;
  gplus_web_client_id?: string | null;
  fb_app_id?: string | null;
  fb_appkey?: string | null;
  is_signup_restricted?: SchoolFlag;
  is_mandatory_signin?: SchoolFlag;
  profile_builder_config?: JsonText;
  learner_segment?: JsonText;
  google_sync_credentials?: Record<string, unknown> | null;
}

interface Features {
  discussions?: number;
  bookmarks?: number;
  is_newsfeed_enabled?: SchoolFlag;
  is_newsfeed_migrated?: SchoolFlag;
  newsfeed_enabled?: SchoolFlag;
  is_new_tags_enabled?: SchoolFlag;
  community_enabled?: SchoolFlag;
  is_support_enabled?: number;
  show_legacy_support?: SchoolFlag;
  is_wallet_enabled?: SchoolFlag;
  is_referral_enabled?: SchoolFlag;
  is_category_enabled?: SchoolFlag;
  is_search_enabled?: SchoolFlag;
  is_watchtime_restriction_enabled?: SchoolFlag;
  segment_enabled?: SchoolFlag;
  curriculum_enabled?: SchoolFlag;
  is_like_enabled?: SchoolFlag;
  discussion_enabled_for_posts?: SchoolFlag;
  hide_chat_user_presence?: SchoolFlag;
  open_practice_quiz_in_same_window?: SchoolFlag;
  use_youtube_vimeo_player?: SchoolFlag;
  always_use_api_data?: SchoolFlag;
  use_test_environments?: SchoolFlag;
  is_pellumo_android_enabled?: SchoolFlag;
  is_pellumo_ios_enabled?: SchoolFlag;
  post_type_positions?: number[];
}

/**
 * Settings of the school's website and back office. The app itself only uses `ips` and `ipme`, which it
 * passes to the player for explanations of test questions.
 */
interface OtherPlatforms {
  /** Whether the school is a paying customer of the company that runs the server. */
  ips?: SchoolFlag;
  /** Whether playback is monitored. */
  ipme?: SchoolFlag;
  is_quiz_water_mark_enabled?: SchoolFlag;
  test_series_analytics_type?: number;
  is_ratings_show?: SchoolFlag;
  show_detailed_copyright?: SchoolFlag;
  show_mobile_copyright?: SchoolFlag;
  is_app_v4?: SchoolFlag;
  ignoreV3Downloads?: SchoolFlag;
  is_new_content_builder_enabled?: SchoolFlag;
  is_new_email_channel?: SchoolFlag;
  is_legacy_email_provider?: SchoolFlag;
  insights_dashboard_access?: SchoolFlag;
  has_vindo_preview?: SchoolFlag;
  is_kodralab_enabled?: SchoolFlag;
  theme_config?: Record<string, unknown> | null;
  website_theme_config?: Record<string, unknown> | null;
  i18n_config?: Record<string, unknown> | null;
  google_analytics_id?: string | null;
  code_snippet?: string | null;
  snippet_body_script?: string | null;
  code_snippet_in_dashboard?: string | null;
  code_snippet_in_classroom?: SchoolFlag;
  order_tracking_script?: string | null;
  signup_tracking_script?: { baseScript?: string; eventScript?: string } | null;
}

interface Links {
  WEB_URL?: string;
  terms_condition?: Link;
  privacy_policy?: Link;
  refund_policy?: Link;
  /** The URLs of the school's pages, by names such as "terms-of-service.html". */
  pages?: Record<string, string> | null;
  external_links?: JsonText;
  external_drawer_links?: JsonText;
  support_email?: string | null;
  support_mobile?: string | null;
  fb_link?: Link;
  gplus_link?: Link;
  twitter_link?: Link;
  youtube_link?: Link;
  linkedin_link?: Link;
  telegram_link?: Link;
  instagram_link?: Link;
}

export interface AffiliateMarketing {
  is_enabled?: SchoolFlag;
  access_type?: "private_access" | "public_access";
  is_approval_required?: SchoolFlag;
  is_bank_details_required?: SchoolFlag;
  is_upi_details_required?: SchoolFlag;
}

/** The school's data and feature switches (`school_config` of the configuration document). */
export interface SchoolData extends Identity, Sales, SignIn, Features, OtherPlatforms, Links {
  affiliate_marketing?: AffiliateMarketing | null;
}
