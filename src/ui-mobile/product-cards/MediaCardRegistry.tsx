import { memo } from "react";
import { MediaCardTypes } from "@/ui-mobile/theme";
import { MediaCard, type MediaCardProps } from "./MediaCard";
import { useNewest } from "./useNewest";

export interface MediaCardRegistryProps extends MediaCardProps {
  /** Name of the card's layout, from the school's template configuration. */
  variant?: string;
}

const framed: readonly (string | undefined)[] = Object.values(MediaCardTypes);
const flushPicture = {
  hideIcon: true,
  thumbnailStyle: {},
  thumbnailRadius: "none",
  borderBottomWidth: 1,
} as const;

const ChosenMediaCard = ({ variant, ...rest }: MediaCardRegistryProps) =>
  framed.includes(variant) ? (
    <MediaCard {...rest} borderWidth={rest.borderWidth ?? 1} />
  ) : (
    <MediaCard {...rest} {...flushPicture} />
  );

const shown = ["title", "caption", "actionBarText", "image", "width", "thumbnailWidth"] as const;

/**
 * Memoised, because long product lists render often. A card only renders again if a text, its picture or a size
 * changes.
 */
const SteadyMediaCard = memo(ChosenMediaCard, (before, now) =>
  shown.every((name) => Object.is(before[name], now[name])),
);

export const MediaCardRegistry = (props: MediaCardRegistryProps) => (
  <SteadyMediaCard {...props} {...useNewest(props, "onCardPress", "onActionButtonPress")} />
);
