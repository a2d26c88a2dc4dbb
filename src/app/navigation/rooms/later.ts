import * as account from "@/account/pages";
import * as auth from "@/auth/pages";
import * as catalog from "@/catalog/pages";
import * as checkout from "@/checkout/pages";
import * as communities from "@/communities/pages";
import * as discussions from "@/discussions/pages";
import * as exams from "@/exams/pages";
import * as newsfeed from "@/newsfeed/pages";
import * as player from "@/player/pages";
import * as product from "@/product/pages";
import * as support from "@/support/pages";
import PellumoStartUp from "../../institute/PellumoStartUp";
import * as shell from "../../shell/pages";
import { laterBundles } from "../../store/laterBundles";

// All pages that load after the first screen are in one file. If they were in several files, Metro would load the code
// that they share before the first screen.
const pages = {
  ...account.pages,
  ...auth.pages,
  ...catalog.pages,
  ...checkout.pages,
  ...communities.pages,
  ...discussions.pages,
  ...exams.pages,
  ...newsfeed.pages,
  ...player.pages,
  ...product.pages,
  ...shell.pages,
  ...support.pages,
};

export const later = {
  bundles: () => laterBundles(),
  institutes: () => PellumoStartUp,
  pages,
};
