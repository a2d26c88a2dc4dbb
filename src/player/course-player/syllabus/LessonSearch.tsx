/*
 * Switches between a button and a text field for searching lessons. The open state and the text
 * are kept here, while the search itself and its outcome belong to the parent. Submitting text
 * calls `onSearch`, and the parent reports a search without results through `hasFoundNothing`,
 * which shows an error under the field.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Container } from "@/ui-mobile/cards";
import { useColumn } from "@/ui-mobile/column";
import { Input } from "@/ui-mobile/fields";
import { FieldIconButton, Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

interface LessonSearchProps {
  hasFoundNothing: boolean;
  onSearch: (text: string) => void;
  /** Closes the search, so that the syllabus is shown again. */
  onEnd: () => void;
}

/**
 * Button that opens a search field for lessons. The search starts when the learner submits the text, so that
 * typing doesn't re-render the list.
 */
export function LessonSearch({ hasFoundNothing, onSearch, onEnd }: LessonSearchProps) {
  const { t } = useTranslation("player");
  const colors = useKittenTheme();
  const [isOpen, setOpen] = useState(false);
  // Both column styles are requested before the early return below, because React needs the same
  // hooks in the same order on each render.
  const line = useColumn("text", styles.line);
  const field = useColumn("text", styles.field);
  const [text, setText] = useState("");
  // Also clears the text, so that the field is empty when it is opened again, and ends the search,
  // so that no results remain without a field.
  const close = () => {
    setOpen(false);
    setText("");
    onEnd();
  };
  // After a search without results, the first edit ends that search but leaves the field open with
  // the new text. After a successful search, the results stay until the learner submits again or
  // closes the field.
  const change = (next: string) => {
    setText(next);
    if (hasFoundNothing) onEnd();
  };
  if (!isOpen)
    return (
      <Container>
        <Pressable role="button" onPress={() => setOpen(true)} style={line}>
          <Icon
            name={iconConstants.search}
            style={{ ...styles.icon, tintColor: colors["text-hint-color"] }}
          />
          <Text appearance="hint">{t("search_Syllabus")}</Text>
        </Pressable>
      </Container>
    );
  // Submitting only spaces closes the field, just as the close button does. Other text is passed
  // on as typed, including spaces around it.
  return (
    <Layout level="4" style={field}>
      <Input
        autoFocus
        value={text}
        placeholder={t("search_Lessons")}
        returnKeyType="search"
        onChangeText={change}
        onSubmitEditing={() => (text.trim() ? onSearch(text) : close())}
        accessoryRight={() => (
          <FieldIconButton
            name={iconConstants.close}
            accessibilityLabel={t("common:close")}
            onPress={close}
          />
        )}
      />
      {hasFoundNothing && (
        <View role="alert">
          <Text status="error" category="c1">
            {t("lesson_Search_Error")}
          </Text>
        </View>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 56, paddingHorizontal: 16 },
  icon: { width: 20, height: 20 },
  field: { paddingHorizontal: 16, paddingVertical: 8, gap: 4 },
});
