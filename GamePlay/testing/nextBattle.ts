import { fighterOf } from "../../server/features/battles/fighter";
import type { Play } from "../../server/testing/play";
import type { ServerFighterInfo } from "../battle/fighters/server";
import { generateHeroInfo } from "../battle/fighters/sides";
import { BattleMode } from "../battle/sim/enums";

const nobody = [0, 0, 0, 0, 0];
const mainLine = { mode: BattleMode.Mainline, campAddCount: 0 };

/** The player's side as the next battle of the main line begins with it. */
export function nextBattle(game: Play) {
  let source: unknown;
  game.change(({ player, now }) => {
    source = fighterOf(player, now);
  });
  return generateHeroInfo(source as ServerFighterInfo, nobody, mainLine).fighter;
}
