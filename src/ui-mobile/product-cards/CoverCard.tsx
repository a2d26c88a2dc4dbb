/*
 * Fills in the look of a `BackgroundThumbnail` and puts a `CoverBody` inside it. Each look prop
 * that the caller leaves out gets a default here, partly from the theme's colours. The body
 * receives the card's whole props object and picks out its own texts and limits.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { mediaCardThumbnailWidth } from "@/ui-mobile/sizes";
import { useKittenTheme } from "@/ui-mobile/theme";
import { BackgroundThumbnail, type BackgroundThumbnailProps } from "@/ui-mobile/thumbnails";
import { CoverBody, type CoverBodyProps } from "./CoverBody";

type PassedOn = "borderRadius" | "tintColor" | "resizeMode" | "bgColor" | "onPress";

export interface CoverCardProps extends CoverBodyProps, Pick<BackgroundThumbnailProps, PassedOn> {
  /**
   * `null` is turned into `undefined` for the thumbnail. An empty string is passed on unchanged.
   */
  coverImgSrc?: string | null;
  width?: number;
  /** Shows the texts over the picture. */
  showBody?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A square picture that gets darker towards the bottom, with light texts over it. */
export function CoverCard(props: CoverCardProps) {
  const { coverImgSrc, width = mediaCardThumbnailWidth.SMALL, showBody = true } = props;
  const colors = useKittenTheme();
  // The two colours of the default tint. A caller's `tintColor` replaces the pair as a whole, not
  // one end of it.
  const shade = [colors["color-basic-control-transparent-100"], colors["color-basic-1100"]] as const;
  return (
    <BackgroundThumbnail
      backgroundImgSrc={coverImgSrc ?? undefined}
      width={width}
      ratio="1:1"
      borderRadius={props.borderRadius ?? "none"}
      resizeMode={props.resizeMode ?? "cover"}
      tintColor={props.tintColor ?? shade}
      bgColor={props.bgColor ?? [colors["color-primary-300"], colors["color-primary-500"]]}
      isDuoToneImage={false}
      style={props.style}
      onPress={props.onPress}
    >
      {showBody && <CoverBody {...props} />}
    </BackgroundThumbnail>
  );
}
