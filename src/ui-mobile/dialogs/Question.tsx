/*
 * Draws the body of a confirmation dialog: a square illustration, a headline and a fainter
 * explanation below it.
 */
import { StyleSheet } from "react-native";
import { BrandDrawing } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

export interface QuestionProps {
  headline: string;
  subTitle: string;
  /** Shows the illustration for attachments. */
  isAttachment?: boolean;
}

export function Question({ headline, subTitle, isAttachment }: QuestionProps) {
  const { sx, theme } = useTheme();
  const side = theme.sizes[18];
  return (
    <>
      <BrandDrawing svg={isAttachment ? "missedChances" : "inboxCleanup"} width={side} height={side} />
      <Text category="h6" style={[styles.words, sx({ marginVertical: 1 })]}>
        {headline}
      </Text>
      <Text category="s2" appearance="hint" style={[styles.words, styles.explanation]}>
        {subTitle}
      </Text>
    </>
  );
}

/**
 * The explanation takes half of the parent's width, but at least 240: in a parent 400 wide it gets
 * 240 instead of 200, and above 480 the half applies.
 */
const styles = StyleSheet.create({
  words: { textAlign: "center" },
  explanation: { lineHeight: 25, width: "50%", minWidth: 240 },
});
