/*
 * Lays out the gallery as a header that stays in place, with a dark switch and one jump button per
 * section, above a scrolling page of all sections. Each section reports its position after layout,
 * and a jump button looks that position up by title to scroll there. The colour mode is owned by
 * the caller, and the toggle only passes the change on.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Toggle } from "@/ui-mobile/fields";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { SectionView } from "./SectionView";
import { sections } from "./sections";

interface GalleryPageProps {
  isDark: boolean;
  onDark: (isDark: boolean) => void;
}

export function GalleryPage({ isDark, onDark }: GalleryPageProps) {
  const page = useRef<ScrollView>(null);
  // Top edge of each section by its title, which must be unique. It is measured within the scroll
  // content, so it serves directly as a scroll offset: if the first section is 400 high, it starts
  // at 16 and the second at 16 + 400 + 32 = 448. Kept in a ref because a new measurement need not
  // render the page again.
  const tops = useRef(new Map<string, number>());
  const goTo = (title: string) => page.current?.scrollTo({ y: tops.current.get(title), animated: true });
  return (
    <Layout level="4" style={styles.page}>
      <Layout>
        <View style={styles.head}>
          <Text category="h5" role="heading">
            Gallery
          </Text>
          <Toggle checked={isDark} onToggle={onDark}>
            Dark
          </Toggle>
        </View>
        <ScrollView horizontal contentContainerStyle={styles.contents}>
          {sections.map(({ title }) => (
            <Button key={title} size="tiny" appearance="ghost" onPress={() => goTo(title)}>
              {title}
            </Button>
          ))}
        </ScrollView>
        <Divider variant="full-bleed" />
      </Layout>
      <ScrollView ref={page} contentContainerStyle={styles.sections}>
        {sections.map((section) => (
          <View
            key={section.title}
            onLayout={({ nativeEvent }) => tops.current.set(section.title, nativeEvent.layout.y)}
          >
            <SectionView section={section} />
          </View>
        ))}
      </ScrollView>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  contents: { paddingHorizontal: 8, paddingBottom: 4 },
  sections: { padding: 16, gap: 32 },
});
