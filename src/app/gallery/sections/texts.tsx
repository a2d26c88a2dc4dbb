/*
 * Shows text in each typeface category, in six statuses and in two appearances. KitText and Text
 * are the same component under two names.
 */
import { Text as KitText, Text, typefaces } from "@/ui-mobile/text";
import type { GallerySection } from "../section";

/**
 * Read from typefaces, so a new category appears in the gallery by itself. The cast is needed
 * because Object.keys is typed as string[], which would lose the category names.
 */
const categories = Object.keys(typefaces) as (keyof typeof typefaces)[];

export const texts: GallerySection = {
  title: "Texts",
  specimens: [
    {
      name: "Categories",
      show: categories.map((category) => (
        <Text key={category} category={category}>{`${category} Learn something new`}</Text>
      )),
    },
    {
      name: "Statuses",
      show: ["basic", "primary", "secondary", "accent", "success", "error"].map((status) => (
        <KitText key={status} status={status}>{`${status}: your answer was saved`}</KitText>
      )),
    },
    {
      name: "Appearances",
      show: (
        <>
          <Text>default: 12 lessons</Text>
          <Text appearance="hint">hint: 3 hours left</Text>
        </>
      ),
    },
  ],
};
