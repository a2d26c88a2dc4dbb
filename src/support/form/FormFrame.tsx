/*
 * Frames a form and decides what the modal shows: a loading message, an error with a retry, or the
 * form itself. `useSupportTypes` supplies the state, and at most one of the three is rendered at a
 * time.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { Modal } from "@/ui-mobile/overlay";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { SupportType } from "../models";
import { useSupportTypes } from "./useSupportTypes";

interface FormFrameProps {
  title: string;
  close: () => void;
  /**
   * Called only when nothing is loading and nothing has failed. The list can still be empty, so a
   * form must cope with that.
   */
  children: (types: SupportType[]) => ReactNode;
}

/** Full-screen modal for a form. The form is shown once the support categories have loaded. */
export function FormFrame({ title, close, children }: FormFrameProps) {
  const { t } = useTranslation("support");
  // `failure` is exactly `false` if nothing has failed. An empty or null message still counts as a
  // failure, which is why it is compared with `false` below.
  const { types, isLoading, failure, fetch } = useSupportTypes();
  return (
    <Modal visible isFullScreen onClose={close}>
      <Layout level="4" style={styles.page}>
        <TopNavBar title={title} alignment="center" navigationIcon="close" navigationAction={close} />
        {isLoading && <Loading message={t("pleaseWait")} />}
        {!isLoading && failure !== false && (
          <ErrorComponent errorBody={failure ?? undefined} refresh={fetch} />
        )}
        {!isLoading && failure === false && children(types)}
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
