import type { IconName } from "@/assets";
import { checkIsValidImgURL, validateImgIsSvgFromat } from "@/ui-mobile/theme";

export type TilePicture =
  | { kind: "svg" | "bitmap"; address: string }
  | { kind: "glyph"; name: IconName }
  | { kind: "letter"; letter: string };

export interface TileContent {
  /** Address of a picture. Undefined if the picture couldn't be loaded. */
  address?: string | null;
  iconName?: string | null;
  title?: string | null;
}

/** Chooses what a tile shows: its picture, otherwise its icon, otherwise the first letter of its title. */
export function pictureOf(
  { address, iconName, title }: TileContent,
  hasIcon: (name: string) => name is IconName,
): TilePicture {
  if (address && validateImgIsSvgFromat(address)) return { kind: "svg", address };
  if (address && checkIsValidImgURL(address)) return { kind: "bitmap", address };
  if (iconName && hasIcon(iconName)) return { kind: "glyph", name: iconName };
  return { kind: "letter", letter: [...(title ?? "")][0] ?? "" };
}
