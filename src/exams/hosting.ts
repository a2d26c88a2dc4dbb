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

/**
 * Configuration and navigation callbacks for lesson players on other screens than the course player, such as the player
 * for an answer explanation or for the lesson of a post.
 */
export const hostPlayer = (): Hosting => ({
  playerConfigurations,
  navigateToTroubleShoot: navigateToTroubleshooting,
  navigateToSystemConfigurationCheck,
  schoolConfigData: getSchoolConfig(),
});
