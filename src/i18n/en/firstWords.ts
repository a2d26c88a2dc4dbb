import { enCommon } from "./common";

/**
 * Texts for the first screen, the search, the drawer and messages outside pages, by namespace. They are part of the
 * app's start code, while most texts are loaded later. The tables that are loaded later contain these texts as well.
 */
export const firstWords = {
  translation: {
    Update: "Update",
    Update_Available: "Update Available",
    Update_Message: "Please update the app to continue",
    Network_error:
      "Failed to connect to the internet, please check your internet connection or retry after some time.",
    Some_error_occurred: "Some error occurred!",
    too_many_http_requests: enCommon.too_many_http_requests,
    errorHead: { error_404: "Something went wrong" },
    Free: "Free",
  },
  account: {
    signIn: "Sign In",
    signin: "Sign in",
    signout: "Sign out",
    switchSegment: "Switch Segment",
    darkMode: "Dark mode",
    affiliate: "Affiliate",
  },
  payment: { tryAgain: "Something went wrong. Please try again after sometime." },
  newsfeed: {
    qrCode: "Qr Code",
    hallOfFame: "Hall Of Fame",
    ViewAll: "View All",
    like: "Like",
    caughtUp: "You're All Caught Up",
  },
  subscription: { subscriptions: "Subscriptions" },
  community: { communities: "Communities" },
  player: { settings: "Settings" },
  support: { helpDesk: "Helpdesk" },
} as const;
