/*
 * Renders the button for one way to sign in, in one of two forms. The `looks` table decides: a
 * `socialMediaType` with an entry there becomes a `Pressable` with that entry's colours and logo,
 * and any other type becomes the themed `Button`. Both forms get the label, the press handler and
 * `containerStyle` from the props. The component keeps no state, so the form follows from the
 * props and the theme alone.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { assets } from "@/assets";
import { AuthTypes } from "@/core/enums";
import { Image } from "@/ui-mobile/images";
import { feedbackOf, slopFor } from "@/ui-mobile/press";
import { moderateScale } from "@/ui-mobile/sizes";
import { Button, type Slot, Text } from "@/ui-mobile/text";
import { generateBoxShadowStyleFromThemeObject, useTheme } from "@/ui-mobile/theme";

export interface AuthButtonProps {
  label: string;
  socialMediaType: AuthTypes;
  onPress: () => void;
  disabled?: boolean;
  icon?: Slot;
  containerStyle?: StyleProp<ViewStyle>;
}

const { GOOGLE, FACEBOOK, WHATSAPP, GITHUB } = AuthTypes;

// The sign-in providers require these colours, also in dark mode.
const plain = { backgroundColor: "#ffffff", color: "#3c4043" };
/**
 * Partial on purpose: a type without an entry yields undefined, which selects the themed `Button`
 * in the component. `size` is both the width and the height of the logo image.
 */
const looks: Partial<Record<AuthTypes, typeof plain & { logo: string; size: number }>> = {
  [GOOGLE]: { ...plain, logo: assets.logo.googleLogo, size: 22 },
  [FACEBOOK]: { backgroundColor: "#4267b2", color: "#fcfcfc", logo: assets.logo.facebookLogo, size: 22 },
  [WHATSAPP]: { ...plain, logo: assets.logo.whatsappLogo, size: 20 },
  [GITHUB]: { ...plain, logo: assets.logo.githubLogo, size: 22 },
};

/**
 * Used for the bar's minimum height and for its `hitSlop`, so a change here keeps the two in step.
 */
const HEIGHT = moderateScale(33);

/** The button for one way to sign in. Buttons of providers show the provider's logo. */
export function AuthButton(props: AuthButtonProps) {
  const { label, socialMediaType, onPress, disabled, icon, containerStyle } = props;
  // Has to stay above the early return below, because React needs the same hooks in each render,
  // even if `socialMediaType` changes.
  const { sx, theme } = useTheme();
  const look = looks[socialMediaType];
  if (!look)
    return (
      <Button
        text={label}
        size="large"
        status="basic"
        disabled={disabled}
        accessoryLeft={icon}
        style={containerStyle}
        onPress={onPress}
      />
    );
  const { backgroundColor, color, logo, size } = look;
  // Facebook's bar goes without this shadow: its condition gives `false`, which React Native skips
  // in a style array. Later styles win there, so `containerStyle` can override the margin and the
  // background.
  const shadow = generateBoxShadowStyleFromThemeObject(theme.depths.smallComponent);
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      hitSlop={slopFor(HEIGHT)}
      onPress={onPress}
      style={(state) => [
        styles.bar,
        sx({ marginBottom: 4 }),
        { backgroundColor },
        socialMediaType !== FACEBOOK && shadow,
        containerStyle,
        feedbackOf(state),
      ]}
    >
      <View style={styles.logo}>
        <Image source={{ uri: logo }} resizeMode="contain" style={{ width: size, height: size }} />
      </View>
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: HEIGHT, borderRadius: 4, justifyContent: "center", paddingHorizontal: 40 },
  logo: {
    position: "absolute",
    left: 15,
    width: moderateScale(20),
    height: moderateScale(20),
    borderRadius: 2,
    backgroundColor: "#ffffff",
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  label: { fontSize: 14, letterSpacing: 0.5, textAlign: "center" },
});
