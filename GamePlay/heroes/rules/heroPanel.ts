// The attributes that screens show: what the battle would make of the same hero or main gun.
import { tab } from "#content/tab";
import type { Attrs } from "../../battle/fighters/attrs";
import type { FighterBonuses } from "../../battle/fighters/bonuses";
import { type Grower, getBaseAttr } from "../../battle/fighters/getBaseAttr";
import type { ServerFighterInfo, ServerHero } from "../../battle/fighters/server";
import { generateHeroInfo } from "../../battle/fighters/sides";
import { BattleAttr, BattleMode } from "../../battle/sim/enums";

export interface Panel {
  atk: number;
  def: number;
  hp: number;
  /** Attacks a second. */
  as: number;
  /** All attributes by BattleAttr. */
  attr: Attrs;
  /** Where its ratios come from. */
  bonuses: FighterBonuses;
}

/** Outside a battle no camp has a bonus and nobody is an enemy. */
const nobody = [0, 0, 0, 0, 0];
const quiet = { mode: BattleMode.Mainline, campAddCount: 0 };

/** `owner` holds the player's systems. */
export function heroPanel(hero: ServerHero, owner: ServerFighterInfo): Panel {
  const { fighter } = generateHeroInfo({ ...owner, mainGunId: 0, hero: { 1: hero } }, nobody, quiet);
  return panel(hero.id, hero.level, fighter.hero![0]!);
}

export function gunPanel(gun: { id: number; level: number; stage: number; star: number }, owner: ServerFighterInfo) {
  const laird = { level: gun.level, stage: gun.stage };
  const guns = { ...owner.guns, [gun.id]: { star: gun.star } };
  const { fighter } = generateHeroInfo({ ...owner, laird, guns, mainGunId: gun.id, hero: {} }, nobody, quiet);
  return panel(gun.id, gun.level, fighter.cannon!);
}

function panel(id: number, level: number, grower: Grower): Panel {
  const attr = getBaseAttr(id, 0, level - 1, grower);
  const of = (value: BattleAttr, ratio: BattleAttr) => attr[value]! * (1 + 0.001 * attr[ratio]!);
  const speed = 0.01 * (tab.heroBase[id]!.as + attr[BattleAttr._atkSpeed_base_]!);
  return {
    atk: Math.trunc(of(BattleAttr._atk_, BattleAttr._atk_pro_)),
    def: Math.trunc(attr[BattleAttr._def_]!),
    hp: Math.floor(of(BattleAttr._hp_, BattleAttr._hp_pro_)),
    as: Math.round(100 * speed * (1 + 0.001 * attr[BattleAttr._atkSpeed_pro_]!)) / 100,
    attr,
    bonuses: grower,
  };
}
