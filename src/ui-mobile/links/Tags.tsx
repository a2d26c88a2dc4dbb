import { type StyleProp, View, type ViewStyle } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { StatusIcon } from "@/ui-mobile/icons";
import { Button, type SlotProps, type StatusInput } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

export interface TagsProps {
  title?: string;
  isSelected?: boolean;
  onPress?: () => unknown;
  status?: StatusInput;
  /** Icon that is shown while the chip is selected. */
  iconName?: IconName;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A chip: a button that stays filled while it is selected. */
export function Tags(props: TagsProps) {
  const { title, isSelected, onPress, status = "primary", containerStyle } = props;
  const { iconName = iconConstants.checkCircle } = props;
  const { sx } = useTheme();
  // The icon has the label's colour, because the default icon colour is hard to see on some buttons.
  const icon = (offered?: SlotProps) => (
    <StatusIcon
      name={iconName}
      color={offered?.style?.tintColor}
      style={sx({ height: "iconSize", marginLeft: 2 })}
    />
  );
  return (
    <View style={[{ maxWidth: "100%" }, containerStyle]}>
      <Button
        text={title}
        size="medium"
        status={status}
        appearance={isSelected ? "filled" : "outline"}
        numberOfLines={1}
        accessoryRight={isSelected ? icon : undefined}
        onPress={onPress}
      />
    </View>
  );
}
