import { BattleSetting } from "#content/tab";
import { createGun, join } from "../common/lineUp";
import type { Scrolling_Diagonal } from "./Scrolling_Diagonal";

/** By camp, then by seat: the post of the bunker that the hero takes. The other side's front row faces the player. */
const posts = [undefined, [0, 1, 2, 3, 4, 5, 6], [0, 3, 4, 1, 2, 5, 6]] as const;
/** By camp: what its seats count from, and the gun's place, in gridHeroId. */
const firstKey = [0, 0, 7] as const;
const gunKey = [0, 7, 14] as const;

/** Every seat uses up an agent id, taken or not: find orders name heroes by id. */
export function createSide(logic: Scrolling_Diagonal, camp: 1 | 2): void {
  const { cannon, hero: heros = [] } = logic.battleInfo.fighters[camp - 1]!;
  const art = camp === 1 ? logic.bunkerArtIndex1 : logic.bunkerArtIndex2;
  const offset = logic.sideOffset[camp - 1]!;
  const table = camp === 1 ? 0 : logic.enemyTable;
  const grid = logic.gridHeroId[camp];

  const gun = createGun(logic, camp, cannon, BattleSetting[`POS_ZHUTA_${art}`]!, offset, table);
  if (gun) {
    gun.auto = true;
    grid.set(gunKey[camp], gun.id);
    logic.OnBorn(gun, cannon!);
  }
  for (let i = 0; i < 6; i++) {
    const info = heros[i];
    if (!info) {
      logic.GenID();
      continue;
    }
    const seat = Number(info.gridId);
    const [x, y] = BattleSetting.POS_DUEL[posts[camp][seat]!]!;
    const hero = logic.CreateHero(camp, info.id, info.level - 1, x + offset[0], y + offset[1], false, info, table);
    join(logic, hero);
    grid.set(seat + firstKey[camp], hero.id);
    logic.OnBorn(hero, info);
  }
  logic.totalAttr[camp] = logic.getTotalAttr(camp);
}
