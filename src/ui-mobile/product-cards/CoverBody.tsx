/*
 * Lays out the texts of a cover card in a column that fills its parent, with the tag at one end
 * and the titles at the other. `cardType` picks one of two constant layouts, which set the
 * padding, the title's category and its margins. The titles share one light theme colour, while
 * the tag brings its own pair of colours.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Content } from "./Content";

export interface CoverBodyProps {
  overline?: string;
  title?: string;
  /**
   * A string gets the caption look and a single line, and an empty one renders nothing. Any other
   * node is rendered as it is, so it must bring its own colour.
   */
  subtitle?: ReactNode;
  showTag?: boolean;
  tagText?: string;
  numberOfLinesInTitle?: number;
  numberOfLinesInOverline?: number;
  cardType?: "small" | (string & {});
}

/**
 * `inset` goes through `sx`, but `margins` are put in the title's style directly, so the two kinds
 * of numbers aren't interchangeable.
 */
const compact = { inset: 2, title: "p1", margins: { marginTop: 2, marginBottom: 1 } } as const;
const roomy = { inset: 4, title: "h4", margins: { marginTop: 4, marginBottom: 2 } } as const;

function Tag({ text }: { text?: string }) {
  const { sx } = useTheme();
  const colors = useKittenTheme();
  const frame = sx({ minWidth: 7, borderRadius: 2, paddingHorizontal: 2, paddingVertical: 1 });
  return (
    <View style={[styles.tag, frame, { backgroundColor: colors["fill-primary-color"] }]}>
      <Text category="label" style={[styles.tagText, { color: colors["label-primary-color"] }]}>
        {text}
      </Text>
    </View>
  );
}

/** The texts over the picture of a cover card: a tag at the top and the titles at the bottom. */
export function CoverBody(props: CoverBodyProps) {
  const { overline, title, subtitle, showTag, tagText, cardType } = props;
  const { sx } = useTheme();
  const color = useKittenTheme()["color-basic-100"];
  const layout = cardType === "small" ? compact : roomy;
  // The first inner view is rendered even without a tag. `space-between` puts a single child at
  // the start, so without this empty view the titles would move to the top.
  return (
    <View style={[styles.body, sx({ padding: layout.inset })]}>
      <View>{showTag && <Tag text={tagText} />}</View>
      <View>
        {overline ? (
          <Text category="label" numberOfLines={props.numberOfLinesInOverline} style={{ color }}>
            {overline}
          </Text>
        ) : null}
        <Text
          category={layout.title}
          numberOfLines={props.numberOfLinesInTitle}
          style={[{ color }, layout.margins]}
        >
          {title}
        </Text>
        {typeof subtitle === "string" ? (
          <Content from={subtitle} category="c1" numberOfLines={1} style={{ color }} />
        ) : (
          subtitle
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, width: "100%", height: "100%", justifyContent: "space-between" },
  tag: { alignSelf: "flex-start" },
  tagText: { textAlign: "center" },
});
