import type { AppStore } from "@/core/store";
import type { SlideInfo } from "../core";
import { navigateToSystemConfigurationCheck } from "../navigation";
import type { EmbeddedPlayerProps, PlayerTicket } from "./models";

type HelpProps = Pick<
  EmbeddedPlayerProps,
  "navigateToTroubleShoot" | "navigateToSystemConfigurationCheck" | "schoolConfigData"
>;

const ISSUE = "TroubleShoot: Embedded Player Issue";

/** Data for a support ticket about a slide that doesn't play. */
export const ticketOf = (app: AppStore, slide?: SlideInfo): PlayerTicket => ({
  userName: app.selectSharedUserName(),
  email: app.selectSharedUserEmail(),
  mobileNum: app.selectSharedUserMobileNum(),
  userId: app.selectSharedUserId(),
  srcDetails: { ...slide },
  issueDescription: ISSUE,
  issueTitle: ISSUE,
  isPlayerIssue: true,
});

/**
 * Opens the school's support page, or the page that checks why a slide doesn't play. This depends on the
 * school's settings and on the functions in `props`.
 */
export function askForHelp(props: HelpProps, ticket: PlayerTicket): void {
  const { navigateToTroubleShoot: troubleShoot, navigateToSystemConfigurationCheck: check } = props;
  const isLegacy = Boolean(props.schoolConfigData?.show_legacy_support);
  if (troubleShoot && (isLegacy || !check)) troubleShoot(ticket, false);
  else (check ?? navigateToSystemConfigurationCheck)(ticket, true);
}
