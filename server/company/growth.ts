// How far one of the company has come, by level: up to the last stage as players have by then, after that ever further.

import { tab } from "#content/tab";
import { firstStage, lastStage, starEvery } from "#content/tables/stages/stage";
import { equipsAt } from "../../GamePlay/gear/equipment/equipRules";
import { topStage, topStar } from "../../GamePlay/heroes/rules/growthRules";
import { MAIN_GUN } from "../../GamePlay/heroes/rules/mainGun";
import { join, SEATS } from "../features/heroes";
import type { Player } from "../player";
import { shuffled } from "./steady";

type Team = Player["forms"]["forms"][number]["team"][number];

const HERO = 1;
/** Levels for a stage of growth. */
const STAGE_EVERY = 6;
/** After the main line, better gear than anybody has, and the heroes' own items. */
const LAST = lastStage - firstStage + 1;

/** A feature that makes players stronger lets the company grow with it here. */
export function grow(player: Player, level: number, who: number): void {
  const { battle, heroes, forms, avatarInfo } = player;
  battle.stageId = Math.min(firstStage + level - 1, lastStage);
  const stage = Math.min(Math.floor(level / STAGE_EVERY), topStage());
  const star = Math.min(Math.floor(level / starEvery) || 1, topStar());
  const equips = equipsAt(tab.pace[battle.stageId]!.gear + Math.max(0, level - LAST));
  Object.assign(heroes.laird, { level, stage });
  for (const seat of SEATS) heroes.grids[seat] = { level, stage, equips };

  // Two teams, for whichever battle asks for them.
  const size = Math.max(tab.pace[battle.stageId]!.heroes.length, 1);
  const crew = shuffled(ownable(HERO), who).slice(0, 2 * size);
  const guns = shuffled(ownable(MAIN_GUN), who);
  for (const id of [...crew, ...guns]) join({ player }, id);
  for (const gun of Object.values(heroes.gun)) gun.star = star;
  for (const hero of Object.values(heroes.hero)) {
    hero.star = star;
    hero.isActiveExclusiveWeapon = level > LAST && !!tab.heroExclusiveUp[100 * hero.id];
  }
  forms.forms[0]!.team = [
    team(crew.slice(0, size), guns[0]!, skills(battle.stageId)),
    team(crew.slice(size), guns[1]!),
  ];
  avatarInfo.avatar = faceOf(crew[0]!);
}

const ownable = (type: number): number[] =>
  Object.values(tab.heroBase).flatMap((row) => (row!.is && row!.type === type ? [row!.id] : []));

/** Who fights in front stands on the first seats. */
function team(heroes: readonly number[], gunId: number, skills: Team["skills"] = {}): Team {
  const seated = [...heroes].sort((a, b) => tab.heroBase[a]!.lb1 - tab.heroBase[b]!.lb1);
  const grid = seated.map((heroId, i) => {
    const seat = SEATS[i]!;
    return [seat, { heroId, power: 0, heroGridId: seat, heroEquipId: seat }] as const;
  });
  return { grid: Object.fromEntries(grid), gunId, skills };
}

/** Those that everybody has, in the slots that are open by a stage. */
function skills(stageId: number): Team["skills"] {
  const everybodys = Object.keys(tab.treasureSkill).filter((id) => tab.treasureSkill[id]!.type === 1);
  const opens = (slot: number) => Object.values(tab.systemOpen).find((row) => row!.si === `skill${slot}`)?.OB ?? 0;
  return Object.fromEntries(
    everybodys.flatMap((id, i) => (opens(i + 1) <= stageId ? [[i + 1, { id: Number(id) }]] : [])),
  );
}

const faceOf = (heroId: number): number =>
  Number(Object.keys(tab.show).find((id) => tab.show[id]!.type === 1 && tab.show[id]!.showID?.[0] === heroId));
