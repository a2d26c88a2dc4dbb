import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { WebFrame } from "@/platform/webview";
import { TopNav } from "@/ui-mobile/bars";
import { Layout } from "@/ui-mobile/controls";
import { openWebLink } from "@/ui-mobile/html-view";
import { IconButton } from "@/ui-mobile/icons";
import { Modal } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { useTavoroCtx } from "@/ui-mobile/theme";
import { getWebViewCourseDescription } from "./descriptionPage";

export interface ProductDescriptionProps {
  /** The short text. */
  string?: string | null;
  /** The whole text, in HTML. */
  fullDescription?: string | null;
  /** Above both. */
  title?: string;
}

function stayOnPage(url: string): boolean {
  const isOwn = !/^https?:/i.test(url);
  if (!isOwn) openWebLink(url);
  return isOwn;
}

/** A few lines about a product, with the way to everything that the school wrote. */
export function ProductDescription({ string, fullDescription, title }: ProductDescriptionProps) {
  const { t } = useTranslation("product");
  const { isDarkMode } = useTavoroCtx();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <View style={styles.texts}>
      {title && (
        <Text category="s1" role="heading">
          {title}
        </Text>
      )}
      {string ? <Text numberOfLines={6}>{string}</Text> : null}
      {fullDescription ? (
        <Pressable role="button" onPress={() => setOpen(true)} hitSlop={8}>
          <Text status="primary">{t("viewMore")}</Text>
        </Pressable>
      ) : null}
      <Modal visible={isOpen} isFullScreen onClose={close} onBackdropPress={close}>
        <Layout level="4" style={styles.page}>
          <TopNav
            title={t("description")}
            alignment="center"
            bottomShadow
            accessoryRight={() => (
              <IconButton
                name={iconConstants.close}
                appearance="ghost"
                status="basic"
                accessibilityLabel={t("common:close")}
                onPress={close}
              />
            )}
          />
          <WebFrame
            source={{ html: getWebViewCourseDescription(fullDescription, Boolean(isDarkMode)) }}
            shouldOpen={stayOnPage}
            style={styles.frame}
          />
        </Layout>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8 },
  page: { flex: 1 },
  frame: { flex: 1, backgroundColor: "transparent" },
});
