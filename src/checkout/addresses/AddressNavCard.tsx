/*
 * Shows a card with a label, a description and an optional error. The card and its arrow button
 * share one `onPress`, so either can be pressed, and the label also serves as the button's
 * accessibility label.
 */
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { IconButton } from "@/ui-mobile/icons";
import { Card, Text } from "@/ui-mobile/text";

interface AddressNavCardProps {
  label?: string;
  description?: string;
  /**
   * An empty string shows no error, just like a missing one.
   */
  error?: string;
  onPress?: () => void;
}

export const AddressNavCard = ({ label = "", description, error, onPress }: AddressNavCardProps) => (
  <Card
    onPress={onPress}
    header={
      <View>
        <Text category="s1">{label}</Text>
        <Text category="c1">{description}</Text>
        {error ? <Text status="error">{error}</Text> : null}
      </View>
    }
    footer={
      <IconButton
        name={iconConstants.right}
        size="small"
        appearance="ghost"
        accessibilityLabel={label}
        onPress={onPress}
      />
    }
  />
);
