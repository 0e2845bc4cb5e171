import type { ServerBattleInfo } from "../battle/fighters/server";
import { BattleMode } from "../battle/sim/enums";

/** By seat. */
const crew = [101, 102, 104, 106, 112, 107];
const [LEVEL, STAR, GUN] = [560, 10, 1000];
const ALL_SKILLS = [1, 2, 3, 4].map((Id) => ({ Id, lock: Id > 1 }));
const EQUIPS = [1, 2, 3, 4].map((id) => ({ id, level: 1, quality: 1 }));

/** The battle of the n-th run: the crew is the same, whoever comes is not. */
export const demoBattle = (run: number): ServerBattleInfo => ({
  typeId: BattleMode.Tishen,
  seed: 206_896_799 + run,
  Morale: 1,
  fighters: [
    {
      hero: Object.fromEntries(
        crew.map((id, i) => [i + 1, { id, level: LEVEL, star: STAR, skills: ALL_SKILLS, equips: EQUIPS }]),
      ),
      guns: { [GUN]: { star: STAR } },
      mainGunId: GUN,
      laird: { level: LEVEL, stage: 1 },
    },
  ],
});
