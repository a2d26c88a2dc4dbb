import type { ComponentType, ReactNode } from "react";

/** One component in one state, or a few components that belong side by side. */
export interface Specimen {
  name: string;
  /** Pass a component instead of an element if the specimen needs hooks or state. */
  show: ReactNode | ComponentType;
  /** The specimen takes the whole width of the page, as it would on a screen. */
  isWide?: boolean;
}

export interface GallerySection {
  title: string;
  specimens: readonly Specimen[];
}
