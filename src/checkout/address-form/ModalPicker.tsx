/*
 * Lets the learner choose a place from a list and confirm the choice with a save button. A tap
 * only changes the pending item inside the picker, and the parent hears of it when the learner
 * saves. The parent then passes the new selection back, which the picker takes over as its pending
 * item. With an empty list, a message replaces both the list and the save bar.
 */
import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TouchableListItem } from "@/ui-mobile/bars";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { StatusIcon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { ListView } from "@/ui-mobile/lists";
import { Divider } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { Place } from "../models/addresses";

interface ModalPickerProps {
  visible: boolean;
  title: string;
  listData: readonly Place[];
  selectedKey: string;
  selectedValue: string;
  emptyDataMessage: string;
  /**
   * Called on saving and not on each tap, directly before `onCloseModal`.
   */
  onItemSelect: (choice: Place) => void;
  onCloseModal: () => void;
}

interface ItemProps {
  item: Place;
  isChosen: boolean;
  /**
   * Gets the tapped item as an argument, so all rows can share one function.
   */
  onPress: (item: Place) => void;
}

function Item({ item, isChosen, onPress }: ItemProps) {
  const { sx } = useTheme();
  return (
    <TouchableListItem itemType={item} role="radio" aria-checked={isChosen} onPress={onPress}>
      <View style={[styles.item, sx({ paddingHorizontal: 4 })]}>
        <Text category="p1" style={styles.name}>
          {item.value}
        </Text>
        {isChosen && <StatusIcon name={iconConstants.checkCircle} status="primary" />}
      </View>
    </TouchableListItem>
  );
}

/**
 * Defined at module level to keep the component's identity. An inline function would be a new
 * component type on each render, and the list would remount its separators.
 */
const Separator = () => <Divider variant="full-bleed" />;

/**
 * Holds the item that the learner has tapped but not saved yet. If the parent passes a new selection, the tapped item
 * is discarded.
 */
function usePending(key: string, value: string) {
  const [pending, setPending] = useState<Place>({ key, value });
  // The selection that the parent passed last, kept to notice when a different one arrives.
  const [given, setGiven] = useState<Place>({ key, value });
  // Setting state during rendering makes React render again at once, before the outdated item
  // reaches the screen. The condition is needed to end that loop. For example, if India was given
  // and Nepal is tapped, only `pending` changes. When the parent then passes France, both become
  // France. Strings are compared, so a new object with the same content wouldn't discard the
  // tapped item.
  if (given.key !== key || given.value !== value) {
    setGiven({ key, value });
    setPending({ key, value });
  }
  return [pending, setPending] as const;
}

/** Full-screen picker for a country or a state. */
export const ModalPicker = memo(function ModalPicker(props: ModalPickerProps) {
  const { visible, title, listData, selectedKey, selectedValue, onCloseModal } = props;
  const { t } = useTranslation("common");
  const { sx } = useTheme();
  const [pending, setPending] = usePending(selectedKey, selectedValue);
  // The button is disabled while the pending value is empty, so this runs only with a chosen item.
  const save = () => {
    props.onItemSelect(pending);
    onCloseModal();
  };
  // A tap leaves `listData` unchanged, so `extraData` is what tells the list to draw its rows
  // again and move the check mark. Each row is marked by comparing its value with the pending one.
  return (
    <Modal visible={visible} isFullScreen onClose={onCloseModal}>
      <Layout level="4" style={styles.page}>
        <TopNavBar alignment="center" title={title} navigationIcon="close" navigationAction={onCloseModal} />
        {listData.length ? (
          <>
            <ListView
              column="form"
              data={listData}
              extraData={pending}
              keyExtractor={({ key }) => key}
              ItemSeparatorComponent={Separator}
              renderItem={({ item }) => (
                <Item item={item} isChosen={item.value === pending.value} onPress={setPending} />
              )}
            />
            <BottomScreenActionBar>
              <Text category="s1" numberOfLines={1} style={styles.name}>
                {pending.value}
              </Text>
              <Button size="small" text={t("save")} disabled={!pending.value} onPress={save} />
            </BottomScreenActionBar>
          </>
        ) : (
          <Text appearance="hint" style={[styles.nothing, sx({ margin: 6 })]}>
            {props.emptyDataMessage}
          </Text>
        )}
      </Layout>
    </Modal>
  );
});

/**
 * `name` takes the free width both in a row and in the save bar, which pushes the check mark and
 * the button to the end.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  item: { flexDirection: "row", alignItems: "center", minHeight: 48 },
  name: { flex: 1 },
  nothing: { textAlign: "center" },
});
