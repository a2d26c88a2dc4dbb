/*
 * Gives forms a common frame: a bar with a title and a way back, above a scrolling column that
 * holds the fields, and a button that shows a spinner while it sends.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { Button } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

const Busy = () => <Loading size="tiny" status="control" />;

interface SendButtonProps {
  text: string;
  isSending: boolean;
  disabled?: boolean;
  onPress: () => unknown;
}

/**
 * A given `disabled` replaces the default instead of adding to it: with `disabled={false}`, the
 * button can be pressed again while `isSending` is true.
 */
export const SendButton = ({ text, isSending, disabled = isSending, onPress }: SendButtonProps) => (
  <Button
    size="large"
    text={text}
    disabled={disabled}
    accessoryRight={isSending ? Busy : undefined}
    onPress={onPress}
  />
);

/**
 * With `handled`, a press on a button in the form works at once while the keyboard is open,
 * instead of only closing the keyboard.
 */
export function FormPage(props: { title: string; children: ReactNode }) {
  return (
    <Layout level="4" style={styles.page}>
      <KeyboardFrame>
        <TopNavBar title={props.title} navigationAction={navigateBack} />
        <PageScroll column="form" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          {props.children}
        </PageScroll>
      </KeyboardFrame>
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, body: { padding: 16, gap: 16 } });
