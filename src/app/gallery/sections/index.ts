import type { GallerySection } from "../section";
import { actionBars } from "./actionBars";
import { bars } from "./bars";
import { buttons } from "./buttons";
import { cards } from "./cards";
import { carousels } from "./carousels";
import { choices } from "./choices";
import { colors } from "./colors";
import { discussions } from "./discussions";
import { fields } from "./fields";
import { icons } from "./icons";
import { images } from "./images";
import { links } from "./links";
import { loading } from "./loading";
import { menus } from "./menus";
import { notes } from "./notes";
import { overlays } from "./overlays";
import { pricing } from "./pricing";
import { texts } from "./texts";

/** What the gallery shows, in this order. Each unit of the kit has a file of its own beside this one. */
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
  bars,
  actionBars,
  overlays,
  loading,
  images,
  carousels,
  discussions,
  notes,
];
