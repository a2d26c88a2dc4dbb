import { Pressable, StyleSheet } from "react-native";

interface BackdropProps {
  color?: string;
  onPress?: () => void;
}

/**
 * Dims what lies below a modal. Must be rendered after the modal's content, so that the keyboard's focus starts in the
 * content.
 */
export const Backdrop = ({ color = "#101426", onPress }: BackdropProps) => (
  <Pressable
    aria-hidden
    tabIndex={-1}
    onPress={onPress}
    style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: 0.55 }]}
  />
);
