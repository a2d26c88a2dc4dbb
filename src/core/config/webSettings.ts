import { getCustomerConfig, type SchoolData } from "@/core/config-state";
import { paymentType } from "@/core/constants";
import { buildValues } from "@/platform/build";

const RENAMED = {
  school_id: "SCHOOL_ID",
  school_name: "NAME",
  school_logo: "SCHOOL_LOGO",
  currency: "CURRENCY",
  gplus_web_client_id: "GPLUS_WEB_CLIENT_ID",
  fb_app_id: "FB_APP_ID",
  support_email: "SUPPORT_EMAIL",
  terms_condition: "TERMS_CONDITION",
  privacy_policy: "PRIVACY_POLICY",
  support_mobile: "SUPPORT_MOBILE",
} as const;

const COLOURS = {
  primaryColor: "#0076FF",
  onPrimaryColor: "#ffffff",
  secondaryColor: "#0076FF",
  onSecondaryColor: "#3287ff",
  paletteOne: "#2f7991",
  paletteTwo: "#235c78",
  paletteThree: "#183f5f",
  paletteFour: "#0c2246",
};

/** Converts school data into settings for the school's website, for example `school_id` into `SCHOOL_ID`. */
export function setSchoolData(schoolData: SchoolData): Record<string, unknown> {
  const domain =
    schoolData.custom_domain || getCustomerConfig().DEEPLINK_DOMAIN || buildValues.CLASSROOM_DOMAIN || "";
  const normalised: Record<string, unknown> = {
    ...schoolData,
    TAGLINE: "",
    PAYMENT_TYPE: paymentType.WEB_OR_SDK_PAYMENT,
    WEB_URL: `https://${domain}`,
    DEEPLINK_DOMAIN: domain,
    IS_BACKGROUNG_LIGHT: true,
    ...COLOURS,
  };
  for (const [member, name] of Object.entries(RENAMED)) {
    normalised[name] = normalised[member];
    delete normalised[member];
  }
  return normalised;
}

const SCALES = ["fontSizes", "lineHeights", "letterSpacings", "sizes", "borderWidths", "radii"];

type Scale = Record<string, unknown> & { all?: readonly unknown[] };

/**
 * Turns each scale of the given web theme into an array with named values. For example,
 * `{ all: [12, 16], small: 12 }` becomes the array `[12, 16]` with the property `small`.
 */
export function setThemeConfig<Theme extends object>(theme: Theme): Theme {
  const scales = theme as Record<string, Scale | undefined>;
  for (const name of SCALES) {
    const { all, ...named } = scales[name] ?? {};
    if (all) scales[name] = Object.assign([...all], named) as unknown as Scale;
  }
  return theme;
}

/** Returns the parameters of a URL or query string without decoding them. */
export function getAllUrlParameter(url?: string | null): Record<string, string | undefined> {
  if (!url) return {};
  const query = url.includes("?") ? url.split("?")[1] : url;
  return Object.fromEntries(query.split("&").map((piece) => piece.split("=") as [string, string?]));
}
