/*
 * Wraps `SchoolInfo` in a full-screen modal with a header. The component doesn't keep its own open
 * state: the modal and the header's back button both call `onClose`, and the parent then has to
 * set `isOpen` to false. The share button inside leads to `inviteTo` with the same configuration
 * that fills the dialog.
 */
import { StyleSheet } from "react-native";
import type { CustomerConfig } from "@/core/config";
import { useTranslation } from "@/i18n";
import { ClearCache, GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { inviteTo } from "./inviteTo";
import { SchoolInfo } from "./SchoolInfo";

export interface InstituteSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Label of the button that closes the dialog. */
  backName: string;
  clearCache: () => unknown;
  customerConfigData: CustomerConfig;
  /**
   * Without it, the dialog shows no version line.
   */
  appDisplayVersion?: string;
}

/**
 * Interfaces with the same name merge, so this adds one entry to the global `LateViews`.
 * `InstitueThumbnail` passes the same key to `lateView`, so renaming it here means renaming it
 * there.
 */
declare global {
  interface LateViews {
    instituteSheet: InstituteSheetProps;
  }
}

/** Full-screen dialog with information about the school. */
export function InstituteSheet(props: InstituteSheetProps) {
  const { isOpen, onClose, backName, clearCache, customerConfigData } = props;
  const { t } = useTranslation("product");
  return (
    <Modal visible={isOpen} isFullScreen onClose={onClose}>
      <Layout level="4" style={styles.page}>
        <GeneralNav
          hasBottomShadow
          backClicked={onClose}
          backTitle={backName}
          title={t("institute")}
          accessoryRight={<ClearCache doClearCache={clearCache} />}
        />
        <SchoolInfo
          customerConfigData={customerConfigData}
          appDisplayVersion={props.appDisplayVersion}
          handleShareButtonClick={() => inviteTo(customerConfigData)}
        />
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
