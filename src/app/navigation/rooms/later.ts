import PellumoStartUp from "../../institute/PellumoStartUp";
import { laterBundles } from "../../store/laterBundles";
import { account } from "./account";
import { auth } from "./auth";
import { browse } from "./browse";
import { checkout } from "./checkout";
import { communities } from "./communities";
import { discussions } from "./discussions";
import { exams } from "./exams";
import { newsfeed } from "./newsfeed";
import { player } from "./player";
import { product } from "./product";
import { shell } from "./shell";
import { support } from "./support";

// One file for all other pages: what they share would otherwise load before the first screen.
const pages = {
  ...account,
  ...auth,
  ...browse,
  ...checkout,
  ...communities,
  ...discussions,
  ...exams,
  ...newsfeed,
  ...player,
  ...product,
  ...shell,
  ...support,
};

export const later = {
  bundles: () => laterBundles(),
  institutes: () => PellumoStartUp,
  pages,
};
