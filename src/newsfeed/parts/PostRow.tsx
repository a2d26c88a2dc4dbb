import { StyleSheet, View } from "react-native";
import { capitaliseText } from "@/core/utils";
import type { SendChange } from "@/ui-mobile/calls";
import { ListItemTypes } from "@/ui-mobile/enums";
import { ListItems, type RowMark, useRowMark } from "@/ui-mobile/lists";
import { Divider } from "@/ui-mobile/loading";
import { bulletCharacter, type ColorToken, useKittenTheme } from "@/ui-mobile/theme";

interface PostRowProps {
  title?: string | null;
  image?: string | null;
  typeName?: string;
  /** How long ago the post was published. Empty for posts without a date. */
  age: string;
  /** Why the post is in the list. */
  mark: RowMark;
  iconColor?: ColorToken;
  onPress: () => unknown;
  /** Takes the post off the list. Answers whether the server took the change. */
  onRemove: SendChange;
}

/** A post that the learner has kept or likes. */
export function PostRow({
  title,
  image,
  typeName = "",
  age,
  mark,
  onPress,
  onRemove,
  ...props
}: PostRowProps) {
  const button = useRowMark(mark, onRemove);
  const iconColor = useKittenTheme()[props.iconColor ?? "text-basic-color"];
  return (
    <>
      <View style={styles.row}>
        <ListItems
          listItemType={ListItemTypes.TWO_LINE}
          supportedVisualType="large-thumbnail"
          supportedVisualSource={image ?? undefined}
          primaryText={title ?? ""}
          secondaryText={capitaliseText(age ? `${typeName} ${bulletCharacter} ${age}` : typeName)}
          dividerOptions={{ shouldNotHaveDivider: true }}
          metaDataType="icon"
          metaDataOptions={{ ...button, iconColor, iconStyle: { width: 24, height: 24 } }}
          onPress={onPress}
        />
      </View>
      <Divider variant="full-bleed" />
    </>
  );
}

// The picture stands at the very start of a row.
const styles = StyleSheet.create({ row: { paddingStart: 16 } });
