export { getPlayerSlideData } from "./content";
export { EmbeddedPlayer } from "./EmbeddedPlayer";
export type { EmbeddedContent, EmbeddedPlayerProps, PlayerTicket } from "./models";
