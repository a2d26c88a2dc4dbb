import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/controls";
import { Input } from "@/ui-mobile/fields";
import { Icon, IconButton } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

interface LessonSearchProps {
  isOpen: boolean;
  value: string;
  hasFoundNothing: boolean;
  onOpen: () => void;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  onClose: () => void;
}

/** One line that becomes a field. The keyboard's own key searches. */
export function LessonSearch(props: LessonSearchProps) {
  const { t } = useTranslation("player");
  const colors = useKittenTheme();
  if (!props.isOpen)
    return (
      <Layout level="4">
        <Pressable role="button" onPress={props.onOpen} style={styles.line}>
          <Icon
            name={iconConstants.search}
            style={{ ...styles.icon, tintColor: colors["text-hint-color"] }}
          />
          <Text appearance="hint">{t("search_Syllabus")}</Text>
        </Pressable>
      </Layout>
    );
  return (
    <Layout level="4" style={styles.field}>
      <Input
        autoFocus
        value={props.value}
        placeholder={t("search_Lessons")}
        returnKeyType="search"
        onChangeText={props.onChangeText}
        onSubmitEditing={props.onSubmit}
        accessoryRight={() => (
          <IconButton
            name={iconConstants.close}
            appearance="ghost"
            status="basic"
            size="small"
            accessibilityLabel={t("common:close")}
            onPress={props.onClose}
          />
        )}
      />
      {props.hasFoundNothing && (
        <View role="alert">
          <Text status="danger" category="c1">
            {t("lesson_Search_Error")}
          </Text>
        </View>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 12, height: 56, paddingHorizontal: 16 },
  icon: { width: 20, height: 20 },
  field: { paddingHorizontal: 16, paddingVertical: 8, gap: 4 },
});
