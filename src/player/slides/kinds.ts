import type { ComponentType } from "react";
import type { MediaType } from "@/ui-mobile/enums";
import type { SlideProps } from "../core";

/** Which player shows which kind of media; `loadPlayer` makes an entry. */
export const kinds: Partial<Record<MediaType, ComponentType<SlideProps>>> = {};
