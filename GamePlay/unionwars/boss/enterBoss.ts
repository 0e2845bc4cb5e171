import { ShowView } from "#main/BaseView";
import { ask } from "#net/ask";

export const enterBoss = (): void => ask("GuildBossServer", "Enter", {}, () => ShowView("union", "UnionBossView"));
