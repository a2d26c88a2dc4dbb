import type { AppStore } from "@/core/store";
import type { SlideInfo } from "../core";
import { navigateToSystemConfigurationCheck } from "../navigation";
import type { EmbeddedPlayerProps, PlayerTicket } from "./models";

type HelpProps = Pick<
  EmbeddedPlayerProps,
  "navigateToTroubleShoot" | "navigateToSystemConfigurationCheck" | "schoolConfigData"
>;

const ISSUE = "TroubleShoot: Embedded Player Issue";

/** What support gets to know of a slide that doesn't play. */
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

/** Leads to the help that the school offers, by the way that the page knows. */
export function askForHelp(props: HelpProps, ticket: PlayerTicket): void {
  const { navigateToTroubleShoot: troubleShoot, navigateToSystemConfigurationCheck: check } = props;
  const isLegacy = Boolean(props.schoolConfigData?.show_legacy_support);
  if (troubleShoot && (isLegacy || !check)) troubleShoot(ticket, false);
  else (check ?? navigateToSystemConfigurationCheck)(ticket, true);
}
