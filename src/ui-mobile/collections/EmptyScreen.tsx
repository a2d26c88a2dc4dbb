/*
 * Stacks a header, a content area and a footer in a scroll view. The content area takes the height
 * that the other two leave free.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { type ListSlot, renderListSlot } from "@/ui-mobile/lists";

interface EmptyScreenProps {
  header?: ListSlot;
  content?: ListSlot;
  footer?: ListSlot;
}

/** Replaces a collection that has no items, and fills the screen. */
export const EmptyScreen = ({ header, content, footer }: EmptyScreenProps) => (
  <ScrollView style={styles.fill} contentContainerStyle={styles.grow}>
    <Layout level="4" style={styles.fill}>
      <Layout level="4">{renderListSlot(header)}</Layout>
      <Layout level="4" style={styles.fill}>
        {renderListSlot(content)}
      </Layout>
      <Layout level="4">{renderListSlot(footer)}</Layout>
    </Layout>
  </ScrollView>
);

/**
 * `grow` stretches short content to the height of the scroll view, but still lets long content
 * become taller and scroll.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
