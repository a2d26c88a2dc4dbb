import { Keyboard } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { Loading } from "@/ui-mobile/loading";
import { Button } from "@/ui-mobile/text";
import type { Saving } from "./useSaving";

/**
 * The button that saves the form. After saving, its text says that the changes are saved, until the learner edits the
 * form again.
 */
export function SaveBar({ saving }: { saving: Saving }) {
  const { t } = useTranslation("payment");
  const text = t(saving.isDone ? "changesSaved" : "common:save");
  const spinner = () => <Loading size="tiny" status="control" />;
  return (
    <BottomScreenActionBar>
      <Button
        size="small"
        text={saving.isBusy ? "" : text}
        accessoryLeft={saving.isBusy ? spinner : undefined}
        disabled={!saving.canSave}
        onPress={() => {
          Keyboard.dismiss();
          void saving.save();
        }}
      />
    </BottomScreenActionBar>
  );
}
