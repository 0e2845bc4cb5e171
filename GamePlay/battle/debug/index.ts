// For developers: nothing of this folder is in what players download. In the console of a development build,
// DebugFunction("PauseBattle") runs whatever the battle that was created last can do, and the tools below.
import { tab } from "#content/tab";
import GMclient from "#content/tables/battle/GMclient";
import { register } from "#main/registry";
import { BattleRender } from "../render/BattleRender";
import { BattleRender_Debug } from "./BattleRender_Debug";
import { FB_PictureView } from "./FB_PictureView";
import { installHook } from "./hook";

export const views = { FB_PictureView };

register(views);
tab.GMclient = GMclient.rows;
BattleRender.create = () => new BattleRender_Debug();
installHook();

declare module "#main/registry" {
  interface Features {
    debug: { views: typeof views };
  }
}
