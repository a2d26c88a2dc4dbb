import type { ComponentType, ReactNode } from "react";

/** One component in one state, or a few that belong side by side. */
export interface Specimen {
  name: string;
  /** A component where the specimen needs hooks or state. */
  show: ReactNode | ComponentType;
  /** Takes the whole width of the page, as on a screen. */
  isWide?: boolean;
}

export interface GallerySection {
  title: string;
  specimens: readonly Specimen[];
}
