/*
 * Measures the overhead of the UI kit's text and button on a long page. Both lists mount 400 rows
 * with a title, a description and a button, and `ratio` alternates them for 16 rounds. The first 4
 * rounds are dropped, so each median comes from 12 mounts.
 */
import { Text as PlainText, Pressable, ScrollView, View } from "react-native";
import { Button, Text } from "@/ui-mobile/text";
import { ratio } from "./measure";
import { timed } from "./mount";

const rows = Array.from({ length: 400 }, (_, index) => index);
const plainTitle = { fontSize: 15, lineHeight: 24, color: "#222", fontWeight: "600" } as const;
const plainText = { fontSize: 13, lineHeight: 18, color: "#222" } as const;
const plainButton = { minHeight: 40, padding: 12, borderRadius: 4, backgroundColor: "#0A706B" } as const;

const KitRows = () => (
  <ScrollView>
    {rows.map((row) => (
      <View key={row}>
        <Text category="s1">{`Lesson ${row}`}</Text>
        <Text category="p2">What the lesson is about</Text>
        <Button>Open</Button>
      </View>
    ))}
  </ScrollView>
);

/**
 * Mirrors `KitRows` element by element, with fixed style objects in place of the kit's categories.
 * A change to the content of one list belongs in the other too.
 */
const PlainRows = () => (
  <ScrollView>
    {rows.map((row) => (
      <View key={row}>
        <PlainText style={plainTitle}>{`Lesson ${row}`}</PlainText>
        <PlainText style={plainText}>What the lesson is about</PlainText>
        <Pressable style={plainButton} role="button">
          <PlainText style={plainText}>Open</PlainText>
        </Pressable>
      </View>
    ))}
  </ScrollView>
);

/** Compares the time to render 400 rows with the UI kit with the time for the same rows in plain React Native. */
export const rowsOfKit = () => ratio(timed(<KitRows />), timed(<PlainRows />), 16);
