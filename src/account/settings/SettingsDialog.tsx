/*
 * Gives the settings dialogs a common full-screen frame with a title, a close button and a
 * scrolling body. The parent owns the visibility: `close` only asks it to change `isVisible`.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { PageScroll } from "@/ui-mobile/column";
import { GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";

export interface DialogProps {
  isVisible: boolean;
  close: () => void;
}

interface SettingsDialogProps extends DialogProps {
  title: string;
  /**
   * Runs after the dialog is hidden, not when closing begins. `AddressDialog` relies on this to
   * open its next dialog afterwards.
   */
  onHidden?: () => void;
  children: ReactNode;
}

export function SettingsDialog({ isVisible, close, title, onHidden, children }: SettingsDialogProps) {
  return (
    <Modal visible={isVisible} coverScreen isFullScreen onClose={close} onModalHide={onHidden}>
      <Layout level="4" style={styles.page}>
        <GeneralNav title={title} iconName={iconConstants.close} backClicked={close} />
        <PageScroll column="form" contentContainerStyle={styles.body}>
          {children}
        </PageScroll>
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, body: { padding: 16 } });
