import { tab } from "#content/tab";
import { lastStage } from "#content/tables/stages/stage";
import { equipsAt } from "../GamePlay/gear/equipment/equipRules";
import { topStar } from "../GamePlay/heroes/rules/growthRules";
import { furnish } from "./company/growth";
import type { Call } from "./Feature";
import { staffAll } from "./features/army";
import { grant } from "./features/items";
import { employ, missingHero, welcomeGifts } from "./welcome";

/** Everybody who can be here by this stage, each on a seat. */
export function wholeCrew(call: Call): void {
  for (let id = missingHero(call); id; id = missingHero(call)) employ(call, id);
  welcomeGifts(call);
}

/** Everything that there is, to look at any screen. */
export function makeRich(call: Call): void {
  const { arena, heroes, battle, vip, clDBSave } = call.player;
  // In the city's cup, too.
  Object.assign(arena, { score: 1268, stage: 5, maxStage: 5, hasSignUp: true });
  // Where the last door opens, and as strong as at the end. First who comes by then: those get a seat.
  battle.stageId = Math.max(...Object.values(tab.systemOpen).map((row) => row!.OB ?? 0));
  const { lord, level, stage, gear } = tab.pace[lastStage]!;
  const treasures = Object.keys(tab.treasure).map(Number);
  furnish(call.player, { treasures, treasureStar: 3, album: 12, science: 40, teachers: 12, streamers: 18 });
  wholeCrew(call);
  const has = { ...heroes.hero, ...heroes.gun };
  const things = Object.entries(tab.item).filter(([, item]) => !item!.hero && !item!.mainGun);
  grant(
    call,
    things.map(([id]) => [Number(id), 1e6]),
  );
  grant(
    call,
    Object.keys(tab.chest).map((id) => [Number(id), 100]),
  );
  for (const row of Object.values(tab.heroBase)) {
    if (!row!.is) continue;
    if (!has[row!.id]) grant(call, [[row!.id, 1]]);
    grant(call, [[row!.fr!, 1000]]);
  }
  Object.assign(heroes.laird, { level: lord, stage });
  for (const hero of Object.values(heroes.hero)) hero.star = 3;
  // What comes after the last star, and everything to wear.
  heroes.hero[102]!.star = topStar();
  grant(
    call,
    Object.keys(tab.skin).map((id) => [Number(id), 1]),
  );
  for (const seat of Object.values(heroes.grids)) Object.assign(seat, { level, stage, equips: equipsAt(gear) });
  vip.level = 10;
  staffAll(call.player);
  // Nothing of it is news.
  for (const row of Object.values(tab.systemOpen)) clDBSave.systemOpen[row!.id] = true;
}
