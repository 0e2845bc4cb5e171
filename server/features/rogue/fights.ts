// Fights on the way: who can still stand, what helps them, and what becomes of them.
import { attr } from "#content/attr";
import { ENEMY_GROWTH } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { Pays } from "#content/tables/activities/actAddition";
import type { AttrBuffs, FighterSkill, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import {
  desserts,
  favouredBy,
  isFight,
  lentStar,
  storiesPassed,
  storyEnds,
  talentsGive,
} from "../../../GamePlay/exploration/runRules";
import { ItemEnum } from "../../../GamePlay/shared/ConstUtils";
import { starOf } from "../../../GamePlay/treasures/rules/treasureRules";
import { grantRaised } from "../../bonuses";
import { joined } from "../../changes";
import { nearPower } from "../../company/company";
import { type Call, Refusal } from "../../Feature";
import { beginBattle, endBattle } from "../battles";
import { endOf } from "../battles/ends";
import type { Report } from "../battles/fight";
import { fighterOf } from "../battles/fighter";
import { offer } from "./blessings";
import { heal } from "./scripts";
import { counterOf, offered, pass, rankOf } from "./stages";

const { Rogue } = FormationType;
/**
 * Kinds of talent effects as `talentsGive` takes them: 1 to 3 strengthen the team in `helpOf`, 4
 * raises the coins in `reward`, 8 heals after a victory.
 */
const [ATTACK, HEALTH, ARMOR, MORE_COINS, REST] = [1, 2, 3, 4, 8] as const;

type Buffs = Init<AttrBuffs>;
/**
 * Attributes with a value of 0 are left out, so a talent that gives nothing adds no entry.
 */
const values = (...list: [attribute: number, value: number][]) => ({
  attr: list.filter(([, value]) => value).map(([id, value]) => ({ id, value })),
});
const stronger = (value: number) => values([attr.atkPro, value], [attr.hpPro, value]);
/**
 * The order matters: a blessing's kind, counted from 1, picks the name here, so kind 2 means a
 * camp.
 */
const places = ["career", "camp", "hero"] as const;

/** Everything that the way has brought the team: blessings, talents, and a season that suits somebody. */
function helpOf({ player: { rogue } }: Call): Buffs {
  const { ownEntries, talent, seasonId } = rogue;
  const given = (type: 1 | 2 | 3) => talentsGive(talent.active, type);
  const talents = values([attr.atkPro, given(ATTACK)], [attr.hpPro, given(HEALTH)], [attr.guard, given(ARMOR)]);
  const season = tab.rogueAddition[seasonId];
  // The index of each group of heroes also picks its row in `upbuff`, so both have to keep the
  // same order. Without a row for the season the list is empty and `season` is never touched.
  const liked = favouredBy(season ? [season] : []).flatMap((heroes, i) =>
    [...heroes].map((id): Buffs => ({ hero: { [id]: stronger(season!.upbuff[i]![1]) } })),
  );
  // Blessings count as often as they are owned, desserts once each.
  const eaten = [
    ...Object.entries(ownEntries).map(([id, { num }]) => [Number(id), num]),
    ...desserts(ownEntries).map((id) => [id, 1]),
  ];
  // A gain of 50 owned three times gives 150, to each career, camp or hero that the blessing
  // names.
  const blessed = eaten.flatMap(([id, num]) => {
    const { people, gain } = tab.rogueBless[id!]!;
    const [kind, who] = people;
    return who.map((one): Buffs => ({ [places[kind - 1]!]: { [one]: values([gain[0], gain[1] * num!]) } }));
  });
  return [...liked, ...blessed].reduce((all, more) => joined(all, more), { global: talents } as Buffs);
}
/** With each story that is over the enemies hit harder and bear more. */
function moodOf({ player: { rogue } }: Call): Buffs {
  // Grows in equal steps: after two finished stories the enemies get twice the setting, after none
  // nothing.
  const value = Setting[ENEMY_GROWTH] * storiesPassed(storyEnds(rogue.chapterId), rogue.progress);
  return { global: values([attr.damage, value], [attr.guard, value], [attr.hpPro, value]) };
}

/** Treasures in the team's slots take the place of its skills. */
function castsOf({ player: { rogue, Treasures } }: Call, skills: Init<FighterSkill>[] = []): Init<FighterSkill>[] {
  // Works on a copy, so the list that was passed in stays as it was.
  const casts = [...skills];
  for (const [slot, { treasureId, temp }] of Object.entries(rogue.treasureGrids)) {
    // Lent treasures bring a star of their own, owned ones the star the player has raised them to.
    // That star, from 1, picks the skill.
    const level = temp ? lentStar(treasureId) : starOf(Treasures.treasure[treasureId]);
    casts[Number(slot) - 1] = { id: tab.treasure[treasureId]!.skill![level - 1]!, level };
  }
  // A treasure in slot 3 beside a single skill leaves a hole at index 1. Array.from visits holes,
  // where map would skip them, and fills them with an empty skill.
  return Array.from(casts, (cast) => cast ?? {});
}
/** Whoever has fallen stays behind, the others come as they are. */
function stillStanding(call: Call) {
  const fighter = fighterOf(call.player, call.now, Rogue);
  const { heroes } = call.player.rogue.battleInfo;
  const standing = Object.entries(fighter.hero ?? {}).flatMap(([seat, hero]) => {
    // A hero without an entry has not been wounded yet and counts as 100; only a recorded 0 means
    // fallen.
    const hp = heroes[hero!.id!] ?? 100;
    return hp > 0 ? [[seat, { ...hero, hp }] as const] : [];
  });
  if (!standing.length) throw new Refusal(RET.Refused);
  return {
    ...fighter,
    hero: Object.fromEntries(standing),
    skill: castsOf(call, fighter.skill),
    attrs: joined(fighter.attrs ?? {}, helpOf(call)),
  };
}

/** Somebody of the company who is about as strong; nobody is stronger than the card says. */
function rivalOf(call: Call, power: number) {
  const [rival] = nearPower(power, 1);
  const fighter = { ...fighterOf(rival!, call.now), ftPower: power };
  // A rival of 2000 for a wanted power of 1000 fights with a morale of 0.5. A weaker one stays at
  // 1 and is not lifted.
  const Morale = Math.min(power / rival!.user.power, 1);
  return { Morale, fighter: { ...fighter, attrs: joined(fighter.attrs ?? {}, moodOf(call)) } };
}

export function begin(call: Call, id: number) {
  const { tbId, ext } = offered(call, id, isFight);
  const { Morale, fighter } = rivalOf(call, ext.monsterPower);
  // `end` takes the card from here and not from the report.
  call.own.way.fight = id;
  return {
    info: beginBattle(call, BattleMode.Rogue, { stageId: tbId, Morale, fighters: [stillStanding(call), fighter] }),
  };
}

/**
 * Wounds stay, after a defeat as it was reported, and nobody leaves a fight healthier than before. Whoever reports none has
 * them as if nobody had given up.
 */
export function end(call: Call, report: Report): void {
  const { rogue } = call.player;
  const { way } = call.own;
  const { info, result, frames } = endBattle(call, BattleMode.Rogue, report);
  const { battleInfo } = rogue;
  // The report's own numbers are used only if they list heroes of the first side; otherwise the
  // end is worked out from the fight's info and frames. If that gives nothing either, the wounds
  // stay as they were.
  const { stat } = result.stat?.[0]?.hero?.length ? result : (endOf(call, { info, frames }) ?? {});
  // Whoever went in with 60 and is reported with 80 keeps 60; reported with 45 they drop to 45.
  // Heroes the player does not own are passed over.
  for (const { id = 0, hp = 0 } of stat?.[0]?.hero ?? [])
    if (call.player.heroes.hero[id]) battleInfo.heroes[id] = Math.max(0, Math.min(hp, battleInfo.heroes[id] ?? 100));
  // After a defeat the wounds above are kept, but the card is not passed and nothing is paid.
  if (!result.win) return;
  const { rType, ext } = offered(call, way.fight, isFight);
  const kind = counterOf(rType);
  way.won[rankOf(rType) - 1]!++;
  // A stage already marked as awarded neither counts nor pays again, yet healing, passing and new
  // cards still follow.
  if (!ext.awarded) {
    battleInfo[kind]++;
    reward(call, rType);
  }
  heal(call, talentsGive(rogue.talent.active, REST));
  pass(call, way.fight);
  offer(call, 1 + way.more, undefined, way.fewer);
  // What stops have added or taken away holds for one victory, so it is cleared once the cards are
  // laid out.
  way.more = way.fewer = 0;
}
function reward(call: Call, rType: number): void {
  const { award1, award2, award3 } = tab.rogueChapter[call.player.rogue.chapterId]!;
  // The talent counts in thousandths: 250 makes 1.25, and 80 coins become 100. Other items keep
  // their count here.
  const more = 1 + talentsGive(call.player.rogue.talent.active, MORE_COINS) / 1000;
  // The stage's rank, from 1 to 3, picks the column of the chapter's awards.
  const awards = [award1, award2, award3][rankOf(rType) - 1]!;
  grantRaised(
    call,
    Pays.Adventure,
    awards.map(([id, count]) => [id, id === ItemEnum.RogueCoin ? Math.round(count * more) : count]),
  );
}
