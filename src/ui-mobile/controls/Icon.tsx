import type { ReactNode } from "react";
import type { StyleProp } from "react-native";
import { type IconStyle, IconsPack } from "@/assets";

/** A named set of icons, each drawn from a style whose `height` is the size and `tintColor` the colour. */
export interface IconSet {
  name: string;
  icons: Readonly<Record<string, { toReactElement(props?: { style?: StyleProp<IconStyle> }): ReactNode }>>;
}

const packs = new Map<string, IconSet>([[IconsPack.name, IconsPack]]);

/** Makes a pack known to every `Icon` drawn after it. */
export function IconRegistry({ icons }: { icons: IconSet }) {
  packs.set(icons.name, icons);
  return null;
}

export interface IconProps {
  name: string;
  pack?: string;
  style?: StyleProp<IconStyle>;
}

export const Icon = ({ name, pack = IconsPack.name, style }: IconProps) =>
  packs.get(pack)?.icons[name]?.toReactElement(style ? { style } : undefined) ?? null;
