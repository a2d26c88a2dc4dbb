import { StyleSheet, View } from "react-native";
import { assets } from "@/assets";
import { getCustomerConfig } from "@/core/config";
import { Image } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";

/** A build that serves many schools has no built-in logo, so the selected school's logo is loaded from its URL. */
const logoAddress = () => {
  const { IS_PELLUMO_APP, SCHOOL_LOGO } = getCustomerConfig();
  return (IS_PELLUMO_APP && SCHOOL_LOGO) || assets.logo.logo;
};

interface SignInHeaderProps {
  text: string;
  description?: string;
  /** Called when the description is pressed. The text of the description has to say what the press does. */
  onDescriptionPress?: () => void;
}

export const SignInHeader = ({ text, description, onDescriptionPress }: SignInHeaderProps) => (
  <View style={styles.header}>
    <Image source={{ uri: logoAddress() }} resizeMode="contain" style={styles.logo} />
    <Text category="h5" role="heading" style={styles.text}>
      {text}
    </Text>
    {description ? (
      <Text
        category="p2"
        appearance="hint"
        role={onDescriptionPress && "button"}
        suppressHighlighting
        onPress={onDescriptionPress}
        style={styles.description}
      >
        {description}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: "center", gap: 12, marginTop: 8, marginBottom: 28 },
  logo: { width: 64, height: 64, borderRadius: 14 },
  // Breaks long titles into two lines of about the same length.
  text: { textAlign: "center", maxWidth: 280 },
  description: { textAlign: "center", maxWidth: 330 },
});
