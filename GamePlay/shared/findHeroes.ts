import { SystemUtils } from "./SystemUtils";

/** A row of systemOpen. */
const CHESTS = 107;

/** To the chests, where heroes come from; while they are closed, a tip says when they open. */
export const findHeroes = (): void => SystemUtils.systemJump(CHESTS, undefined, true);
