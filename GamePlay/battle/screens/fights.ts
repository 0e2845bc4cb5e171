// The way into a battle's screen and out of it, for the features that ask the server for battles.
import { ShowView } from "#main/BaseView";
import { shutDoors } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import type { View, Views } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import type { ModeBattleView } from "./ModeBattleView";

type Screens = { [K in keyof Views]: View<K> extends ModeBattleView<any, any, any> ? K : never }[keyof Views];
type Group<K extends Screens> = View<K>["group"];
type Params<K extends Screens> = View<K>["takes"];

const opened = (name: string) => {
  const top = ViewManager.Instance().getCurView();
  return top?.className === name ? (top as unknown as ModeBattleView<any, any>) : undefined;
};

/** For `askInTurn`: one battle at a time is asked for, for each may cost a try. */
export const fighting = (): object => getModel("BattleModel");

/** Shows a battle: on the mode's screen if the player is there, on a new one otherwise. */
export function showFight<K extends Screens>(group: Group<K>, name: K, params: Params<K>, closed?: () => void): void {
  shutDoors();
  const screen = opened(name);
  if (screen) screen.onBattleNext(params);
  else (ShowView as (...args: unknown[]) => void)(group, name, params, undefined, closed);
}
/** For `send`: shows the battle that the server gives. Where it gives none, nobody stays on an empty field. */
export const beginFight =
  <K extends Screens>(
    group: Group<K>,
    name: K,
    paramsOf: (info: Init<ServerBattleInfo>) => Params<K>,
    closed?: () => void,
  ) =>
  ({ code, info }: { code: number; info?: Init<ServerBattleInfo> }): void => {
    if (code === RET.Success && info) showFight(group, name, paramsOf(info), closed);
    else opened(name)?.close();
  };

/** For `send`: hands on what was granted, and nothing of what was refused. */
export const ifGranted =
  <R extends object>(answered: (reply?: R) => void) =>
  (reply: R & { code: number }): void =>
    answered(reply.code === RET.Success ? reply : undefined);
