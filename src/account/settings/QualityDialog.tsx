/*
 * Lets the learner choose the quality of downloaded videos. A choice is stored and closes the
 * dialog at once, without a separate confirmation.
 */
import { downloadQuality } from "@/core/enums";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { RadioButtons } from "@/ui-mobile/states";
import { type DialogProps, SettingsDialog } from "./SettingsDialog";

/**
 * The order is both the order on screen and the basis for the preselected index: a stored `GOOD`
 * gives 2.
 */
const BEST_FIRST = [
  downloadQuality.BEST,
  downloadQuality.BETTER,
  downloadQuality.GOOD,
  downloadQuality.AVERAGE,
] as const;

export function QualityDialog({ isVisible, close }: DialogProps) {
  const { t } = useTranslation("account");
  const store = useStore("selectDownloadQuality", "doUpdateDownloadQuality");
  return (
    <SettingsDialog isVisible={isVisible} close={close} title={t("selectDownloadQuality")}>
      <RadioButtons
        items={BEST_FIRST.map((key) => ({ key, label: t(key) }))}
        defaultValue={BEST_FIRST.indexOf(store.downloadQuality)}
        onChangeCallback={({ key }) => {
          store.doUpdateDownloadQuality(key);
          close();
        }}
      />
    </SettingsDialog>
  );
}
