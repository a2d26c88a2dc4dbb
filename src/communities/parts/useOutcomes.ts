/*
 * Shows a snackbar when the store's current action has failed or, for certain actions, succeeded.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";
import { communityStates as steps } from "../store/constants";
import type { CommunityProps } from "./CommunityAdapter";

/**
 * Also serves as the list of actions whose success is announced. A success that isn't listed here
 * passes silently, while a failure is reported whatever the action was.
 */
const done = {
  [steps.CREATE_COMMUNITY_POST]: "postCreateSuccess",
  [steps.REMOVE_USER]: "memberRemoveMessage",
  [steps.UPDATE_POST]: "postUpdatedSuccess",
  [steps.BAN_USER]: "memberBannedMessage",
  [steps.UNBAN_USER]: "memberUnbannedMessage",
  [steps.DELETE_POST]: "postDeleteSuccess",
} as const;

/** Tells how the learner's last action ended, on the page in front alone. */
export function useOutcomes({ data }: Pick<CommunityProps, "data">): void {
  const { t } = useTranslation("community");
  const [showSnackbar] = useSnackbar();
  const isInFront = useIsFocused();
  const { communityState: step, communitiesFetchStatus: status, communityError: error } = data;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each outcome
  useEffect(() => {
    // Coming to the front doesn't run the effect again, because isInFront isn't among its
    // dependencies. An outcome that arrives while the page is covered therefore isn't told later.
    if (!isInFront) return;
    if (status === fetchStatus.FAILED)
      showSnackbar(error?.errorMessage || t("common:errorHead.unexpectedError"));
    else if (status === fetchStatus.SUCCESS && step in done) showSnackbar(t(done[step as keyof typeof done]));
  }, [step, status, error]);
}
