import { screen } from "#engine/screen";

/** Where the crowd and the clock over it begin, under the upper edge. */
export const [CROWD, CLOCK] = [144, 140];
/** Its lower edge lies behind the barrier. */
export const SKY = 380;
export const SMALL = 1460;
const HIGHER = 72;
/** On small screens the crowd stands so much higher. */
export const higher = (): number => (screen.h < SMALL ? HIGHER : 0);
/** Where the board begins that leaves no room for heroes. */
export const BOARD_TOP = 372;
