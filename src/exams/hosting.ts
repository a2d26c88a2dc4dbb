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

/** Configuration and navigation callbacks for a player outside the course player. */
export const hostPlayer = (): Hosting => ({
  playerConfigurations,
  navigateToTroubleShoot: navigateToTroubleshooting,
  navigateToSystemConfigurationCheck,
  schoolConfigData: getSchoolConfig(),
});
