import { useState } from "react";
import type { RequestFailure } from "@/core/app-state";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";

/** Pull-to-refresh for a list. If refreshing fails, the old rows stay visible and a snackbar shows the error. */
export function useRefresh(ask: () => Promise<RequestFailure | undefined>) {
  const { t } = useTranslation("common");
  const [showSnackbar] = useSnackbar();
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    const failure = await ask();
    setRefreshing(false);
    if (failure) showSnackbar(failure.errorMessage || t("errorHead.unexpectedError"));
  };
  return { refreshing, onRefresh: () => void refresh(), progressViewOffset: 50 };
}
