import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Modal } from "@/ui-mobile/overlay";
import { Sheet, SheetRow } from "@/ui-mobile/sheets";
import { type ActionContext, allowedActions } from "./rights";

export interface ActionModalProps extends ActionContext {
  isModalOpened: boolean;
  onEditPress?: () => unknown;
  onDeletePress?: () => unknown;
  onReportPress?: () => unknown;
  closeModal?: () => unknown;
  /** Called after the sheet has closed. Only then may the caller open another modal. */
  onModalHide?: () => unknown;
  hideEditMenu?: boolean;
  hideReport?: boolean;
  /** Whether to render only the rows, without a modal. The caller then renders them inside its own modal. */
  isFromBookMark?: boolean;
}

function Actions(props: ActionModalProps) {
  const { t } = useTranslation("discussion");
  const { canChange, canReport } = allowedActions(props);
  return (
    <Sheet>
      {canChange && !props.hideEditMenu && (
        <SheetRow iconName={iconConstants.edit} label={t("edit")} onPress={props.onEditPress} />
      )}
      {canChange && (
        <SheetRow iconName={iconConstants.trash} label={t("delete")} onPress={props.onDeletePress} />
      )}
      {canReport && !props.hideReport && (
        <SheetRow iconName={iconConstants.flag} label="Report" onPress={props.onReportPress} />
      )}
    </Sheet>
  );
}

/** The actions for a question, a reply, a note or a bookmark. */
export function ActionModal(props: ActionModalProps) {
  if (props.isFromBookMark) return <Actions {...props} />;
  return (
    <Modal
      visible={props.isModalOpened}
      style={styles.atFoot}
      onBackdropPress={() => props.closeModal?.()}
      onClose={() => props.closeModal?.()}
      onModalHide={() => props.onModalHide?.()}
    >
      <Actions {...props} />
    </Modal>
  );
}

const styles = StyleSheet.create({ atFoot: { justifyContent: "flex-end" } });
