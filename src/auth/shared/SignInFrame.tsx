import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useBackKey } from "@/navigation";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

export interface SignInFrameProps {
  title: string;
  onBack: () => void;
  /** If true, the hardware back key doesn't call `onBack` and keeps its default behaviour. */
  leavesBackKey?: boolean;
  /**
   * Shown at the bottom of the page. If the content doesn't fit on the screen, the footer scrolls with it.
   */
  footer?: ReactNode;
  /** Shown below the scroll view, so it doesn't scroll. */
  bar?: ReactNode;
  /** Identifies the content. When it changes, the page scrolls to the top. */
  contentKey?: string | number;
  children: ReactNode;
}

/**
 * The layout of every sign-in form. It makes room for the keyboard, and the first tap on a button works while
 * the keyboard is open.
 */
export function SignInFrame(props: SignInFrameProps) {
  const { title, onBack, leavesBackKey, footer, bar, contentKey, children } = props;
  useBackKey(() => {
    if (leavesBackKey) return false;
    onBack();
    return true;
  });
  return (
    <Layout level="4" style={styles.full}>
      <KeyboardFrame>
        <ScrollView key={contentKey} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          <TopNavBar title={title} titleTextTransform="none" alignment="center" navigationAction={onBack} />
          <View style={styles.column}>
            {children}
            {footer && <View style={styles.footer}>{footer}</View>}
          </View>
        </ScrollView>
        {bar}
      </KeyboardFrame>
    </Layout>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { flexGrow: 1 },
  // Limits the width of the fields on wide screens.
  column: { flexGrow: 1, width: "100%", maxWidth: 480, alignSelf: "center", paddingHorizontal: 16 },
  footer: { marginTop: "auto", paddingTop: 24, paddingBottom: 16 },
});
