import { memo } from "react";
import { MediaCardTypes } from "@/ui-mobile/theme";
import { MediaCard, type MediaCardProps } from "./MediaCard";
import { useNewest } from "./useNewest";

export interface MediaCardRegistryProps extends MediaCardProps {
  /** The layout that the school's template names. */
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

/** Long product lists redraw often: only other words, another picture or another size draw a card again. */
const SteadyMediaCard = memo(ChosenMediaCard, (before, now) =>
  shown.every((name) => Object.is(before[name], now[name])),
);

/** The media card in the layout of a variant. */
export const MediaCardRegistry = (props: MediaCardRegistryProps) => (
  <SteadyMediaCard {...props} {...useNewest(props, "onCardPress", "onActionButtonPress")} />
);
