import { register } from "#main/registry";
import { drawBattles } from "../flow/renderer";
import { BattlePictureView } from "./BattlePictureView";
import { BattleRender } from "./BattleRender";

drawBattles(BattleRender);

const { views } = register({ views: { BattlePictureView } });
type V = typeof views;
declare module "#main/registry" {
  interface Views extends V {}
}
