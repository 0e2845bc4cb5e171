import { ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";

/** Tells the server that the player is there, once a season; `then` runs when it knows. */
export function meetSeason(then: () => void = () => {}): void {
  const model = getModel("ExplorationModel");
  if (model.getData().entered) return then();
  ask("RogueServer", "Enter", {}, ({ rogue }) => {
    model.setData(rogue!);
    then();
  });
}
export function enterAdventure(): void {
  if (!SystemUtils.checkCurView("ExplorationView"))
    meetSeason(lastDoor(() => ShowView("exploration", "ExplorationView")));
}
