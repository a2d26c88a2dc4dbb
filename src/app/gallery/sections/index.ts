/*
 * Gathers the sections of the gallery into one ordered list. Each module exports one section
 * object, and the imports are alphabetical while the list has an order of its own. A new section
 * needs both, its import and a place in the list.
 */
import type { GallerySection } from "../section";
import { actionBars } from "./actionBars";
import { bars } from "./bars";
import { buttons } from "./buttons";
import { cards } from "./cards";
import { carousels } from "./carousels";
import { choices } from "./choices";
import { collections } from "./collections";
import { colors } from "./colors";
import { dialogs } from "./dialogs";
import { discussions } from "./discussions";
import { fields } from "./fields";
import { headers } from "./headers";
import { icons } from "./icons";
import { images } from "./images";
import { links } from "./links";
import { lists } from "./lists";
import { loading } from "./loading";
import { menus } from "./menus";
import { navigation } from "./navigation";
import { notes } from "./notes";
import { overlays } from "./overlays";
import { player } from "./player";
import { posts } from "./posts";
import { pricing } from "./pricing";
import { productCards } from "./productCards";
import { productPages } from "./productPages";
import { ratings } from "./ratings";
import { states } from "./states";
import { texts } from "./texts";
import { thumbnails } from "./thumbnails";
import { uploads } from "./uploads";

/**
 * The order here is the order handed to whoever reads the list, with related sections kept
 * together, such as cards, product cards and ratings. Importing a section is not enough to include
 * it. The array is readonly, so a reader that wants another order has to copy it first.
 */
export const sections: readonly GallerySection[] = [
  colors,
  texts,
  buttons,
  icons,
  fields,
  choices,
  menus,
  links,
  pricing,
  cards,
  productCards,
  ratings,
  productPages,
  posts,
  lists,
  collections,
  bars,
  navigation,
  headers,
  actionBars,
  overlays,
  dialogs,
  loading,
  images,
  thumbnails,
  states,
  carousels,
  discussions,
  uploads,
  notes,
  player,
];
