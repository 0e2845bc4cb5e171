import { ShowDialog } from "#main/BaseView";
import { ask } from "#net/ask";
import { lordStageChange } from "./stageChange";

/** Takes the lord's next stage and celebrates it; `updateCall` runs after that. */
export function advanceLord(updateCall?: () => void, taken: () => void = () => {}): void {
  const change = lordStageChange();
  ask("HeroesServer", "LairdAdv", { id: 0 }, () => {
    taken();
    ShowDialog("heroesView", "LairdStage2Dialog", { change, updateCall });
  });
}
