import { StyleSheet, View } from "react-native";
import { capitaliseText } from "@/core/utils";
import { ListItemTypes } from "@/ui-mobile/enums";
import { ListItems } from "@/ui-mobile/lists";
import { bulletCharacter, type ColorToken, useKittenTheme } from "@/ui-mobile/theme";

interface PostRowProps {
  title?: string | null;
  image?: string | null;
  typeName?: string;
  /** Empty where nothing tells it. */
  age: string;
  iconName: string;
  iconColor?: ColorToken;
  onPress: () => unknown;
  removeLabel: string;
  /** Takes the post off the list. */
  onRemove: () => unknown;
}

/** A post that the learner has kept or likes. */
export function PostRow({
  title,
  image,
  typeName = "",
  age,
  iconName,
  onPress,
  removeLabel: label,
  onRemove,
  ...props
}: PostRowProps) {
  const iconColor = useKittenTheme()[props.iconColor ?? "text-basic-color"];
  return (
    <View style={styles.row}>
      <ListItems
        listItemType={ListItemTypes.TWO_LINE}
        supportedVisualType="large-thumbnail"
        supportedVisualSource={image ?? undefined}
        primaryText={title ?? ""}
        secondaryText={capitaliseText(age ? `${typeName} ${bulletCharacter} ${age}` : typeName)}
        dividerOptions={{ variant: "full-bleed" }}
        metaDataType="icon"
        metaDataOptions={{
          label,
          iconName,
          iconColor,
          iconStyle: { width: 24, height: 24 },
          onPress: onRemove,
        }}
        onPress={onPress}
      />
    </View>
  );
}

// The picture stands at the very start of a row, and the line below reaches as far as the icon.
const styles = StyleSheet.create({ row: { paddingStart: 16 } });
