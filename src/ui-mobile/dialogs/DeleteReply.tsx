/*
 * Lays out a full-screen modal with a title bar, a scrolling body and two buttons at the foot. The
 * same props object goes to both `Question` and `Answers`, so the caller fills in one flat set of
 * props. Closing has two paths: the close icon and the modal's own events call `closeModal`, while
 * the buttons work through `primaryFunction` and `secondaryFunction`. The caller owns the
 * visibility, so the dialog stays until `isModalOpened` turns false.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TopNav } from "@/ui-mobile/bars";
import { PageScroll } from "@/ui-mobile/column";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { useTheme } from "@/ui-mobile/theme";
import { Answers, type AnswersProps } from "./Answers";
import { Question, type QuestionProps } from "./Question";

export interface DeleteReplyProps extends AnswersProps, QuestionProps {
  isModalOpened: boolean;
  title: string;
  /** Called to close the modal, and again after it has closed. A second call must therefore have no effect. */
  closeModal: () => unknown;
  /** Content above the text that asks for confirmation. */
  children?: ReactNode;
}

function CloseAction({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation("common");
  return (
    <TopNavigationAction
      accessibilityLabel={t("close")}
      icon={(offered) => <Icon name={iconConstants.close} {...offered} />}
      onPress={() => onPress()}
    />
  );
}

/** A full-screen dialog that confirms a deletion or another action, such as cancelling an upload. */
export function DeleteReply(props: DeleteReplyProps) {
  const { isModalOpened, title, closeModal, children } = props;
  const { sx } = useTheme();
  // Drops whatever arguments the modal's events pass, so `closeModal` is called with none.
  const close = () => closeModal();
  return (
    <Modal
      coverScreen
      isFullScreen
      visible={isModalOpened}
      onBackdropPress={close}
      onClose={close}
      onModalHide={close}
    >
      <Layout style={styles.page}>
        <TopNav title={title} alignment="center" accessoryLeft={<CloseAction onPress={close} />} />
        <PageScroll
          style={styles.page}
          contentContainerStyle={[styles.body, sx({ padding: 4 }), !children && styles.inTheMiddle]}
        >
          {children}
          <Question {...props} />
        </PageScroll>
        <View>
          <Answers {...props} />
        </View>
      </Layout>
    </Modal>
  );
}

/**
 * `page` lets the body take the height that the bar and the buttons leave over. `inTheMiddle`
 * applies only without `children`; with them, the content starts at the top.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { alignItems: "center" },
  inTheMiddle: { flexGrow: 1, justifyContent: "center" },
});
