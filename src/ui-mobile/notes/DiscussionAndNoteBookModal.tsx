/*
 * Offers the choice between editing and deleting, and reports it to the caller through one
 * callback that receives the chosen action.
 */
import { iconConstants } from "@/assets";
import { DiscussionAndBookmarkAction as actions } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { SheetRow } from "@/ui-mobile/sheets";

export interface DiscussionAndNoteBookModalProps {
  closeModal: () => void;
  /**
   * Neither button calls `closeModal`, so the caller has to close the page itself once an action
   * is chosen.
   */
  onPressEditOrDelete: (action: actions) => void;
  /**
   * Removes only the edit button; delete is still offered. If this is left out, both buttons are
   * shown.
   */
  hideEditMenu?: boolean;
}

/** A page with buttons to edit or delete a question or a note. The caller renders it inside a modal. */
export function DiscussionAndNoteBookModal(props: DiscussionAndNoteBookModalProps) {
  const { closeModal, onPressEditOrDelete, hideEditMenu } = props;
  const { t } = useTranslation("discussion");
  return (
    <Layout level="4">
      <GeneralNav
        title={t("options")}
        iconName={iconConstants.close}
        hasBottomShadow
        backClicked={closeModal}
      />
      {!hideEditMenu && (
        <SheetRow
          iconName={iconConstants.edit}
          label={t("edit")}
          onPress={() => onPressEditOrDelete(actions.EDIT)}
        />
      )}
      <SheetRow
        iconName={iconConstants.trash}
        label={t("delete")}
        onPress={() => onPressEditOrDelete(actions.DELETE)}
      />
    </Layout>
  );
}
