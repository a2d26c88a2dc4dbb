/*
 * Shows a full-screen dialog for searching and filtering the product list. It holds no state: the
 * text field and the chips display what `filters` contains and report changes back to it, so the
 * choices are still there when the dialog is opened again. Submitting the keyboard or pressing the
 * second button applies the filters, the first button clears them, and both ways close the dialog
 * through the hook's inner `apply`. The back arrow closes it without applying anything.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { CoursePaymentMode } from "@/core/enums";
import { capitaliseText } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { Input } from "@/ui-mobile/fields";
import { Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { paymentModes } from "../filters";
import { Chip } from "./Chip";
import type { ProductFilters } from "./useProductFilters";

/**
 * Text keys in `product` for the price filters. The chips here and the labels in `Results` both
 * use them, so a filter has the same name in both places. A mode added to `paymentModes` needs an
 * entry here too.
 */
export const modeTexts = { [CoursePaymentMode.PAID]: "paid", [CoursePaymentMode.FREE]: "free" } as const;

const Chips = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text category="h6" role="heading">
      {title}
    </Text>
    <View style={styles.chips}>{children}</View>
  </View>
);

interface FilterSheetProps {
  filters: ProductFilters;
  /** The available tags. A tag that several kinds of products use occurs several times. */
  tags: readonly string[];
}

/**
 * A tag that occurs twice in `tags` gets two chips. The position keeps their keys apart, but both
 * compare by text, so pressing one selects or clears both. `keyboardShouldPersistTaps` lets a
 * press reach a chip while the keyboard is open, instead of just closing the keyboard.
 */
function Choices({ filters, tags }: FilterSheetProps) {
  const { t } = useTranslation("product");
  return (
    <PageScroll column="form" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.choices}>
      <Input
        value={filters.text}
        onChangeText={filters.setText}
        onSubmitEditing={filters.apply}
        returnKeyType="search"
        autoCorrect={false}
        placeholder={capitaliseText(t("common:search"))}
        accessoryLeft={<Icon name={iconConstants.search} style={styles.icon} />}
      />
      {tags.length > 0 && (
        <Chips title={t("common:tags")}>
          {tags.map((tag, place) => (
            <Chip
              // biome-ignore lint/suspicious/noArrayIndexKey: the same tag can occur several times
              key={`${place}/${tag}`}
              label={tag}
              isChosen={filters.tags.includes(tag)}
              onPress={() => filters.toggleTag(tag)}
            />
          ))}
        </Chips>
      )}
      <Divider variant="full-bleed" />
      <Chips title={capitaliseText(t("price"))}>
        {paymentModes.map((mode) => (
          <Chip
            key={mode}
            label={t(modeTexts[mode])}
            isChosen={filters.paymentModes.includes(mode)}
            onPress={() => filters.togglePaymentMode(mode)}
          />
        ))}
      </Chips>
    </PageScroll>
  );
}

/** A dialog in front of the page, in which the learner filters the page's products. */
export function FilterSheet({ filters, tags }: FilterSheetProps) {
  const { t } = useTranslation("common");
  // The action bar comes after the scrolling choices and not inside them, so its buttons stay in
  // view however many tags there are.
  return (
    <Modal visible={filters.isOpen} isFullScreen onClose={filters.close}>
      <Layout level="4" style={styles.sheet}>
        <TopNavBar title={t("searchAndFilter")} navigationIcon="back" navigationAction={filters.close} />
        <Choices filters={filters} tags={tags} />
        <BottomScreenActionBar>
          <Button appearance="outline" style={styles.button} onPress={filters.clear}>
            {t("result:clear")}
          </Button>
          <Button style={styles.button} onPress={filters.apply}>
            {t("applyAndSearch").toUpperCase()}
          </Button>
        </BottomScreenActionBar>
      </Layout>
    </Modal>
  );
}

/**
 * `flex: 1` on both buttons splits the bar into equal halves, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  choices: { padding: 16, gap: 20 },
  group: { gap: 12 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  icon: { height: 18 },
  button: { flex: 1 },
});
