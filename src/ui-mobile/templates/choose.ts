import { Kits } from "@/ui-mobile/theme";
import { onlyDefault, type TemplateRow } from "./rows";

/** What the app context, the page and the school's template configuration have to say. */
export interface Choice {
  kit?: string;
  /** The first that names something counts. */
  variants: readonly (string | null | undefined)[];
}

/** An unknown variant gives way to the first, and takes the kit with it. */
export function chooseConditions({ variants = onlyDefault }: TemplateRow, { kit, variants: named }: Choice) {
  const variant = named.find(Boolean) ?? "";
  if (!Object.hasOwn(variants, variant)) return { kit: Kits.marketplace, variant: Object.keys(variants)[0] };
  return { kit: variants[variant].find((name) => name === kit) ?? Kits.marketplace, variant };
}

const valueAt = (record: unknown, path: string): unknown =>
  path
    .split(".")
    .reduce<unknown>((inner, name) => (inner as Record<string, unknown> | null | undefined)?.[name], record);

/** Whether one of the watched fields inside `data` has changed. */
export const watchedChange =
  (watched: readonly string[] | "all") =>
  (previous: { data?: unknown }, next: { data?: unknown }): boolean =>
    watched === "all" ||
    watched.some((path) => !Object.is(valueAt(previous.data, path), valueAt(next.data, path)));
