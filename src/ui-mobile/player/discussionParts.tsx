import { View } from "react-native";
import { pictureSource } from "@/assets";
import { Avatar } from "@/ui-mobile/images";
import { BusySign } from "@/ui-mobile/loading";
import { Badge } from "@/ui-mobile/pricing";
import { moderateScale } from "@/ui-mobile/sizes";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

/** Shown below a list of discussions while more of them are loading. */
export function DiscussionListFooter() {
  const { sx } = useTheme();
  return (
    <View style={[sx({ paddingVertical: 5 }), { height: moderateScale(168) }]}>
      <BusySign size="small" color={useKittenTheme()["color-primary-500"]} />
    </View>
  );
}

/**
 * The picture of an author. The default picture is shown if the URL is only a file name, and in place of SVG
 * files, which `Avatar` can't render on phones.
 */
export function DiscussionAvatar({ profilePhotoUrl }: { profilePhotoUrl?: string | null }) {
  const isPicture = profilePhotoUrl?.includes("/", 1) && !profilePhotoUrl.includes(".svg");
  return <Avatar source={pictureSource(isPicture ? profilePhotoUrl : undefined)} />;
}

interface ReplyCountProps {
  replyCount?: number;
  isAnsweredByFaculty?: boolean;
}

export function ReplyCountComponent({ replyCount, isAnsweredByFaculty }: ReplyCountProps) {
  if (!replyCount) return null;
  return (
    <Badge
      shape="circle"
      size="tiny"
      category="label"
      color={isAnsweredByFaculty ? "success" : "basic"}
      value={String(replyCount).padStart(2, "0")}
    />
  );
}
