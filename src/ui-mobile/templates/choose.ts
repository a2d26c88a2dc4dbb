import { Kits } from "@/ui-mobile/theme";
import { onlyDefault, type TemplateRow } from "./rows";

export interface TemplateChoice {
  /** The school's pricing model. */
  kit?: string;
  /**
   * The variants that the page's props, the template configuration and the app context ask for. The first one
   * that isn't empty is used.
   */
  variants: readonly (string | null | undefined)[];
}

/**
 * Returns the pricing model (`kit`) and the variant to render. If the screen doesn't have the chosen variant,
 * these are "marketplace" and the screen's first variant.
 */
export function chooseConditions(
  { variants = onlyDefault }: TemplateRow,
  { kit, variants: named }: TemplateChoice,
) {
  const variant = named.find(Boolean) ?? "";
  if (!Object.hasOwn(variants, variant)) return { kit: Kits.marketplace, variant: Object.keys(variants)[0] };
  return { kit: variants[variant].find((name) => name === kit) ?? Kits.marketplace, variant };
}

const valueAt = (record: unknown, path: string): unknown =>
  path
    .split(".")
    .reduce<unknown>((inner, name) => (inner as Record<string, unknown> | null | undefined)?.[name], record);

/** Returns a function that checks whether one of the watched values inside `data` has changed. */
export const watchedChange =
  (watched: readonly string[] | "all") =>
  (previous: { data?: unknown }, next: { data?: unknown }): boolean =>
    watched === "all" ||
    watched.some((path) => !Object.is(valueAt(previous.data, path), valueAt(next.data, path)));
