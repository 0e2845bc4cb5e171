// The site's own pages: terms, privacy, and how to leave.
import { platform } from "#engine/platform";
import { GameConfig } from "./GameConfig";

/** Whether there is a site, and a way to show it in the game. */
export const hasPages = (): boolean => !!GameConfig.SITE_URL && !!platform.framePage;
