/*
 * Asks the server to enter first and opens the boss's screen from the callback, not before.
 */
import { ShowView } from "#main/BaseView";
import { enter } from "#net/ask";

export const enterBoss = (): void => enter("GuildBossServer", "Enter", {}, () => ShowView("union", "UnionBossView"));
