/*
 * Shows a short description of at most six lines and opens the full HTML text in a modal over the
 * whole screen. `ProductDescription` and `LessonDescription` differ just in their heading and
 * share `Description`, which owns the open state. `FullText` displays the HTML in a web view and
 * passes web links on to `stayOnPage`.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { capitaliseText } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { WebFrame } from "@/platform/webview";
import { TopNav } from "@/ui-mobile/bars";
import { openWebLink } from "@/ui-mobile/html-view";
import { IconButton } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import { getWebViewCourseDescription } from "./descriptionPage";

export interface ProductDescriptionProps {
  /** The short description. */
  string?: string | null;
  /** The full description, in HTML. */
  fullDescription?: string | null;
  /**
   * Whether a heading is shown. Without it, the title is an empty text, and `Description` leaves
   * the heading out.
   */
  heading?: boolean;
}

/**
 * Tells the web view whether it may load an address itself. "about:blank" gives true, so it loads
 * in place. An address with http or https, in upper or lower case, gives false and is handed to
 * `openWebLink` instead, so the description stays in the modal.
 */
function stayOnPage(url: string): boolean {
  const isOwn = !/^https?:/i.test(url);
  if (!isOwn) openWebLink(url);
  return isOwn;
}

interface FullTextProps {
  html?: string | null;
  isOpen: boolean;
  toggle: () => void;
}

/**
 * The close button, the backdrop and the modal's own close request share `toggle`, so the open
 * state stays with the caller.
 */
function FullText({ html, isOpen, toggle }: FullTextProps) {
  const { t } = useTranslation("product");
  const { isDarkMode } = useTavoroCtx();
  // The same level as the `Layout` below, so that the bar and the page have one colour.
  const backgroundColor = useKittenTheme()["background-basic-color-4"];
  return (
    <Modal visible={isOpen} isFullScreen coverScreen onClose={toggle} onBackdropPress={toggle}>
      <Layout level="4" style={styles.page}>
        <TopNav
          title={capitaliseText(t("description"))}
          alignment="center"
          bottomShadow
          style={{ backgroundColor }}
          accessoryRight={() => (
            <IconButton
              name={iconConstants.close}
              appearance="ghost"
              status="basic"
              accessibilityLabel={t("common:close")}
              onPress={toggle}
            />
          )}
        />
        <WebFrame
          source={{ html: getWebViewCourseDescription(html, Boolean(isDarkMode)) }}
          shouldOpen={stayOnPage}
          style={styles.frame}
        />
      </Layout>
    </Modal>
  );
}

/**
 * The button appears only if there is a full text, so an empty modal can't be opened from here.
 * `FullText` is rendered in either case and stays hidden until `isOpen` is true.
 */
function Description({ string, fullDescription, title }: ProductDescriptionProps & { title: string }) {
  const { t } = useTranslation("product");
  const [isOpen, setOpen] = useState(false);
  // Works from the latest state, not from the one last rendered: two calls before the next render
  // go from false to true and back to false.
  const toggle = () => setOpen((wasOpen) => !wasOpen);
  return (
    <View style={styles.texts}>
      {title ? (
        <Text category="h5" role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {string ? <Text numberOfLines={6}>{string}</Text> : null}
      {fullDescription ? (
        <Pressable role="button" hitSlop={12} onPress={toggle}>
          <Text status="primary">{t("viewMore")}</Text>
        </Pressable>
      ) : null}
      <FullText html={fullDescription} isOpen={isOpen} toggle={toggle} />
    </View>
  );
}

/** The first lines of a product's description, with a button for the full text. */
export function ProductDescription(props: ProductDescriptionProps) {
  const { t } = useTranslation("product");
  return <Description {...props} title={props.heading ? t("aboutCourse") : ""} />;
}

/**
 * The same view for a lesson, with its own heading.
 */
export function LessonDescription(props: ProductDescriptionProps) {
  const { t } = useTranslation("product");
  return <Description {...props} title={props.heading ? t("aboutThisLesson") : ""} />;
}

/**
 * The transparent web view lets the colour of the `Layout` behind it show through.
 */
const styles = StyleSheet.create({
  texts: { gap: 8 },
  title: { textTransform: "capitalize" },
  page: { flex: 1 },
  frame: { flex: 1, backgroundColor: "transparent" },
});
