// How strong a team is as one number, by which enemies who measure themselves by the player are made.
import { tab } from "#content/tab";
import type { Rating } from "#content/tables/heroes/zz";
import type { PlayerData } from "#main/playerData";
import type { Team } from "#proto/gen/messages";
import type { Attrs } from "../../battle/fighters/attrs";
import { BattleAttr } from "../../battle/sim/enums";
import { sum } from "./sum";

/** A hero of the team with the growth that the team gives, and all attributes. */
export interface Rated {
  id: number;
  star: number;
  bookId: string;
  attr: Attrs;
}
/** Skills that players cast without any treasure. */
const OWN_SKILLS = 4;
const CAST = 1;
const worth = (column: keyof Rating, row = 0): number => tab.zz[row]?.[column] ?? 0;

export function teamRating({ skills }: Pick<Team, "skills">, heroes: readonly Rated[], data: PlayerData): number {
  const all =
    unionPart(data) +
    treasurePart(
      Object.values(skills).map(({ id }) => id),
      data,
    );
  return Math.floor(sum(heroes.map((hero) => strength(hero) * weight(hero, all, data))));
}

/** Attributes multiply each other: half of what is only for attacks or only for skills counts. */
function strength({ id, attr }: Rated): number {
  const share = (attribute: BattleAttr) => 0.001 * (attr[attribute] ?? 0);
  const both = (attack: BattleAttr, skill: BattleAttr) => 1 + 0.5 * (share(attack) + share(skill));
  const factors = [
    (attr[BattleAttr._atk_] ?? 0) * (1 + share(BattleAttr._atk_pro_)),
    1 + 0.002 * (attr[BattleAttr._def_] ?? 0),
    tab.heroBase[id]!.as / 100,
    1 + share(BattleAttr._crit_) * (share(BattleAttr._critDamage_) + 1),
    1 + share(BattleAttr._dodge_),
    1 + share(BattleAttr._heal_) + share(BattleAttr._beHeal_),
    1 + share(BattleAttr._demageInc_),
    1 + share(BattleAttr._demageDec_),
    both(BattleAttr._atkDemageInc_, BattleAttr._skillDemageInc_),
    both(BattleAttr._atkDemageDec_, BattleAttr._skillDemageDec_),
    1 + share(BattleAttr._fDamageInc_),
    1 + share(BattleAttr._fDamageDec_),
    both(BattleAttr._atkFDamageInc_, BattleAttr._skillFDamageInc_),
    both(BattleAttr._atkFDamageDec_, BattleAttr._skillFDamageDec_),
  ];
  return factors.reduce((product, factor) => product * factor, 1);
}

function weight({ id, star, bookId }: Rated, all: number, { book }: PlayerData): number {
  const { qu, lb1 } = tab.heroBase[id]!;
  const vehicle = book?.items.find(({ uuid }) => bookId && uuid === bookId);
  const row = tab.weaponY[vehicle?.id ?? 0];
  const ride = row?.effect ? worth("sc", vehicle!.star) * worth("scpz", row.color) : 0;
  return (worth("xj", star) * worth("pz", qu) + all + ride) * worth("zyxs", lb1);
}

const unionPart = ({ guildTech }: PlayerData): number =>
  sum(
    Object.values(guildTech?.careerInfo ?? {}).map(({ skillUpId }) => worth("ghkj", tab.unionScienceA[skillUpId]?.lv)),
  );

/** A suit is as good as its worst treasure, and nothing while one is missing. */
function treasurePart(skills: readonly number[], { Treasures }: PlayerData): number {
  const own = skills.filter((id) => id <= OWN_SKILLS).length * worth("zdbw", 1) * worth("zdpz", 1);
  const suits = Object.values(tab.treasureSuit).map((suit) => {
    const { treasure, skillType, skillIndex, color } = suit!;
    const star = Math.min(...treasure.map((id) => Treasures?.treasure[id]?.star ?? 0));
    if (skillType !== CAST) return worth("bw", star) * worth("bwpz", color);
    return skillIndex && skills.includes(skillIndex) ? worth("zdbw", star) * worth("zdpz", color) : 0;
  });
  return own + sum(suits);
}
