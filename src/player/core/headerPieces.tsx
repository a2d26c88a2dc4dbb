import { useWindowDimensions, View } from "react-native";
import { iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";

/** `Back` and `Title` are for screens that render their own header over the player. */
export const Back = () => (
  <View style={{ marginHorizontal: moderateScale(5) }}>
    <Icon name={iconConstants.arrowLeft} style={{ height: 20 }} />
  </View>
);

export const Title = ({ title }: { title: string }) => (
  <View style={{ maxWidth: useWindowDimensions().width * 0.6, flexWrap: "wrap", alignItems: "flex-start" }}>
    <Text category="p1" numberOfLines={1}>
      {title}
    </Text>
  </View>
);
