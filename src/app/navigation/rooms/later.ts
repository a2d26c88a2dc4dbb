import { laterBundles } from "../../store/laterBundles";
import * as account from "./account";
import * as auth from "./auth";
import * as browse from "./browse";
import * as checkout from "./checkout";
import * as communities from "./communities";
import * as discussions from "./discussions";
import * as exams from "./exams";
import * as newsfeed from "./newsfeed";
import * as player from "./player";
import * as product from "./product";
import * as shell from "./shell";
import * as support from "./support";

// One file for all other pages: what they share would otherwise load before the first screen.
// A room's code runs when its first page is opened.
export const rooms = {
  account: () => account,
  auth: () => auth,
  browse: () => browse,
  checkout: () => checkout,
  communities: () => communities,
  discussions: () => discussions,
  newsfeed: () => newsfeed,
  player: () => player,
  product: () => product,
  shell: () => shell,
  support: () => support,
  exams: () => exams,
};

export { laterBundles };
