import { StyleSheet, View } from "react-native";
import { ListItemTypes } from "@/core/enums";
import { capitaliseText } from "@/core/utils";
import type { SendChange } from "@/ui-mobile/calls";
import { ListItems, type RowMark, useRowMark } from "@/ui-mobile/lists";
import { Divider } from "@/ui-mobile/loading";
import { bulletCharacter, type ColorToken, useKittenTheme } from "@/ui-mobile/theme";

interface PostRowProps {
  title?: string | null;
  image?: string | null;
  typeName?: string;
  /** How long ago the post was published. Empty for posts without a date. */
  age: string;
  /** The kind of list that contains the row: liked posts or bookmarked posts. */
  mark: RowMark;
  iconColor?: ColorToken;
  onPress: () => unknown;
  /** Removes the post from the list. Resolves to whether the server accepted the change. */
  onRemove: SendChange;
}

/** List row for a post that the learner has bookmarked or liked. */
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

// Adds the space before the picture, because `ListItems` has none before a large thumbnail.
const styles = StyleSheet.create({ row: { paddingStart: 16 } });
