import { Pressable, StyleSheet } from "react-native";

interface BackdropProps {
  color?: string;
  onPress?: () => void;
}

/**
 * Dims the page below a modal. Must be rendered after the modal's content, so that the keyboard's focus
 * starts in the content. The content's `zIndex` keeps it in front.
 */
export const Backdrop = ({ color = "#101426", onPress }: BackdropProps) => (
  <Pressable
    aria-hidden
    tabIndex={-1}
    onPress={onPress}
    style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: 0.55 }]}
  />
);
