// Where things stand on the ladder's screen, for its tree and its class.
import { PANEL_FOOT } from "../arena/podium/parts";

export const PANEL = 610;
export const LADDERS_FOOT = PANEL_FOOT + PANEL + 10;
