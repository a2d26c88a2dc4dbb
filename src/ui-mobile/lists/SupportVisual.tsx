import { isValidElement, type ReactNode } from "react";
import { View } from "react-native";
import { type IconName, iconNamed, pictureSource } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { Avatar } from "@/ui-mobile/images";
import { moderateScale } from "@/ui-mobile/sizes";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";

export interface SupportVisualProps {
  /** "none", "icon", "avatar", "small-thumbnail", "large-thumbnail" or "component". */
  supportedVisualType?: string;
  /** Depending on the type: the address of a picture, the name of an icon, or an element. */
  supportedVisualSource?: ReactNode;
  /** Colour of the icon, if the type is "icon". */
  supportedVisualStyleColor?: string;
  /**
   * The row's main text. A large thumbnail without a picture shows this text, and a small one shows its first letter.
   */
  primaryText: string;
}

const LARGE = { width: moderateScale(100), height: moderateScale(56) };
const SMALL = { width: moderateScale(40), height: moderateScale(40) };

function PersonPicture({ source }: { source?: string }) {
  const borderColor = useKittenTheme()["border-basic-color-2"];
  return <Avatar source={pictureSource(source)} style={{ borderWidth: 1, borderColor }} />;
}

function Picture({ source, title, isLarge }: { source?: string; title: string; isLarge: boolean }) {
  const colors = useKittenTheme();
  const box = isLarge ? LARGE : SMALL;
  return (
    <View style={box}>
      <Thumbnail
        source={source}
        title={isLarge ? title : ([...title][0] ?? "")}
        width={box.width}
        ratio={isLarge ? "16:9" : "1:1"}
        borderRadius="medium"
        borderWidth={1}
        bgColor={[colors["color-primary-100"], colors["color-primary-200"]]}
      />
    </View>
  );
}

function Glyph({ name, color }: { name: IconName; color?: string }) {
  const { sx } = useTheme();
  const plain = useKittenTheme()["text-basic-color"];
  return <StatusIcon name={name} color={color || plain} style={sx({ height: 3 })} />;
}

/** The picture or icon of a row, usually at its start. Renders nothing if the source doesn't fit the type. */
export function SupportVisual(props: SupportVisualProps) {
  const { supportedVisualType: type, supportedVisualSource: source, primaryText } = props;
  const address = source ? source : undefined;
  const isAddress = address === undefined || typeof address === "string";
  if (type === "avatar" && isAddress) return <PersonPicture source={address} />;
  if ((type === "large-thumbnail" || type === "small-thumbnail") && isAddress)
    return <Picture source={address} title={primaryText} isLarge={type === "large-thumbnail"} />;
  const glyph = type === "icon" && typeof source === "string" ? iconNamed(source) : undefined;
  if (glyph) return <Glyph name={glyph} color={props.supportedVisualStyleColor} />;
  return type === "component" && isValidElement(source) ? source : null;
}
