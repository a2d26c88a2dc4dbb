import { getSchoolConfig } from "@/core/config";
import {
  type EmbeddedPlayerProps,
  navigateToSystemConfigurationCheck,
  navigateToTroubleshooting,
} from "@/player";

type Hosting = Pick<
  EmbeddedPlayerProps,
  | "playerConfigurations"
  | "navigateToTroubleShoot"
  | "navigateToSystemConfigurationCheck"
  | "schoolConfigData"
>;

const playerConfigurations = {
  isEmbeddedPlayer: true,
  hideFullscreen: false,
  hideSettingsIcon: false,
  isAutoPlayEnabled: false,
};

/** What the player on a page beside a test may do, and where it sends learners for help. */
export const hostPlayer = (): Hosting => ({
  playerConfigurations,
  navigateToTroubleShoot: navigateToTroubleshooting,
  navigateToSystemConfigurationCheck,
  schoolConfigData: getSchoolConfig(),
});
