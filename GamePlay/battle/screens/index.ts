import "./pieces";
import { register } from "#main/registry";
import { BattleReplayView } from "./BattleReplayView";

const { views } = register({ views: { BattleReplayView } });
type V = typeof views;
declare module "#main/registry" {
  interface Views extends V {}
}
