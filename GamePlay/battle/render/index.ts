/*
 * On import, passes the picture view to feature and BattleRender to drawBattles.
 */
import { feature } from "../../feature";
import { drawBattles } from "../flow/renderer";
import { BattlePictureView } from "./BattlePictureView";
import { BattleRender } from "./BattleRender";

export const views = { BattlePictureView };

feature({ views });
drawBattles(BattleRender);
