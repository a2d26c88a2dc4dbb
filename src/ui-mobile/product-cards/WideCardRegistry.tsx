/*
 * Chooses defaults for `WideMediumCard` by `variant`. The YouTube layout gets a 16:9 picture and
 * three title lines unless the caller sets them; any other or missing name passes the props on
 * unchanged.
 */
import { WideCardTypes } from "@/ui-mobile/theme";
import { WideMediumCard, type WideMediumCardProps } from "./WideMediumCard";

export interface WideCardProps extends WideMediumCardProps {
  /** Name of the card's layout, from the school's template configuration. */
  variant?: string;
}

const VIDEO_WIDTH = 144;

export const WideCardRegistry = ({ variant, ...rest }: WideCardProps) =>
  variant === WideCardTypes.YOUTUBE_CARD ? (
    <WideMediumCard
      {...rest}
      thumbnailWidth={rest.thumbnailWidth ?? VIDEO_WIDTH}
      thumbnailAspectRatio={rest.thumbnailAspectRatio ?? "16:9"}
      numberOfLinesInTitle={rest.numberOfLinesInTitle ?? 3}
    />
  ) : (
    <WideMediumCard {...rest} />
  );
