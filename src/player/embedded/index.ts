export { getPlayerSlideData } from "./content";
export { EmbeddedPlayer } from "./EmbeddedPlayer";
export type { EmbeddedPlayerProps, PlayerTicket } from "./models";
