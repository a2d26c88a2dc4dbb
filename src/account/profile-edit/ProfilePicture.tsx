/*
 * Shows a round picture with a small button that overlaps its lower edge. It holds no state: the
 * caller supplies the picture, the label and the action.
 */
import { StyleSheet, View } from "react-native";
import { pictureSource } from "@/assets";
import { Avatar } from "@/ui-mobile/images";
import { Button } from "@/ui-mobile/text";

interface ProfilePictureProps {
  picture?: string | null;
  label: string;
  onEdit: () => unknown;
}

export const ProfilePicture = ({ picture, label, onEdit }: ProfilePictureProps) => (
  <View style={styles.centred}>
    <Avatar source={pictureSource(picture)} style={styles.photo} />
    <Button size="tiny" text={label} onPress={onEdit} hitSlop={12} style={styles.tag} numberOfLines={1} />
  </View>
);

const SIZE = 88;

/**
 * Half of 88 is a radius of 44, which makes the square a circle. The negative margin pulls the
 * button 16 up onto it.
 */
const styles = StyleSheet.create({
  centred: { alignItems: "center" },
  photo: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  tag: { marginTop: -16, borderRadius: 12 },
});
