// A drawn battle for tests, without the screen around it.

import { setFrameCounts } from "#engine/animation";
import { wait } from "#testing";
import { BattleInstance } from "../flow/BattleInstance";
import { BattleMode } from "../sim/enums";
import type { BattleRender_Skill } from "./BattleRender_Skill";
import { mainLine } from "./mainLine";

const fc = [0, 4, 6, 5, 5, 3, 1, 2, 5, 5];
setFrameCounts({ role: () => ({ fc, h: 100, sh: 100 }), effect: () => 4, bullet: () => 2 });

export interface Drawn {
  battle: BattleInstance;
  render: BattleRender_Skill;
  /** Lets so many frames pass. */
  frames(count: number): void;
}

/** A main-line stage at its beginning. */
export function begin(stage = 70101): Drawn {
  const battle = new BattleInstance(BattleMode.Mainline);
  battle.Init(mainLine(stage));
  const frames = (count: number) => {
    for (let i = 0; i < count; i++) {
      battle.Update();
      wait(1000 / 60);
    }
  };
  return { battle, render: battle.render as BattleRender_Skill, frames };
}
