import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useBackKey } from "@/navigation";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

export interface SignInFrameProps {
  title: string;
  /** For the bar's arrow and for the hardware key. */
  onBack: () => void;
  /** The hardware key does what it does elsewhere. */
  leavesBackKey?: boolean;
  /** At the foot of the page, and of what scrolls where the screen is too low. */
  footer?: ReactNode;
  /** Stays below what scrolls. */
  bar?: ReactNode;
  /** Names what is shown; another content starts at its top. */
  contentKey?: string | number;
  children: ReactNode;
}

/** The page around every form for signing in: it gives way to the keyboard, and taps reach the fields meanwhile. */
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
  // On a wide screen the fields would otherwise run from edge to edge.
  column: { flexGrow: 1, width: "100%", maxWidth: 480, alignSelf: "center", paddingHorizontal: 16 },
  footer: { marginTop: "auto", paddingTop: 24, paddingBottom: 16 },
});
