// How far one of the company has come, by level: up to the last stage as players have by then, after that ever further.
import { tab } from "#content/tab";
import type { Pace } from "#content/tables/stages/pace";
import { firstStage, lastStage, starEvery } from "#content/tables/stages/stage";
import { equipsAt } from "../../GamePlay/gear/equipment/equipRules";
import { levelCap, TOP_STAR } from "../../GamePlay/gear/vehicles/vehicleRules";
import { topStage, topStar } from "../../GamePlay/heroes/rules/growthRules";
import { MAIN_GUN } from "../../GamePlay/heroes/rules/mainGun";
import { levelsAfter } from "../../GamePlay/mining/science/scienceRules";
import { castAfter } from "../../GamePlay/streamers/rules/cast";
import { albumState, slotLevel } from "../../GamePlay/treasures/rules/albumRules";
import { maxStar } from "../../GamePlay/treasures/rules/treasureRules";
import { firstIngredient, JOBS, ORDERS } from "../../GamePlay/union/science/scienceRules";
import { staffAll } from "../features/army";
import { join, SEATS } from "../features/heroes";
import { collect, valued } from "../features/treasure";
import { joins } from "../features/vtuber";
import type { Player } from "../player";
import { shuffled } from "./steady";

type Collected = Pick<Pace, "treasures" | "treasureStar" | "album" | "science" | "teachers" | "streamers">;
type Kit = Pick<Pace, "guns" | "rides" | "ownItems" | "handbook" | "kitchen">;
type Team = Player["forms"]["forms"][number]["team"][number];

const HERO = 1;
/** A row of systemOpen; fans that come there with a stage. */
const [CITY, FANS_A_STAGE] = [193, 80];
/** Levels for a star of their vehicles and treasures. */
const STAR_EVERY = 30;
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
  const pace = tab.pace[battle.stageId]!;
  const beyond = Math.max(0, level - LAST);
  const equips = equipsAt(pace.gear + beyond);
  Object.assign(heroes.laird, { level, stage });
  for (const seat of SEATS) heroes.grids[seat] = { level, stage, equips };

  // Two teams, for whichever battle asks for them.
  const size = Math.max(pace.heroes.length, 1);
  const crew = shuffled(ownable(HERO), who).slice(0, 2 * size);
  const guns = shuffled(ownable(MAIN_GUN), who);
  for (const id of [...crew, ...guns]) join({ player }, id);
  for (const gun of Object.values(heroes.gun)) gun.star = star;
  for (const hero of Object.values(heroes.hero)) hero.star = star;
  const more = Math.floor(beyond / STAR_EVERY);
  const [riders, rideStar] = pace.rides;
  equip(player, { ...pace, rides: [riders, Math.min(rideStar + more, TOP_STAR)] });
  furnish(player, {
    ...pace,
    treasureStar: Math.min(pace.treasureStar + more, maxStar()),
    science: pace.science + beyond,
    streamers: pace.streamers + beyond,
    teachers: Math.min(pace.teachers + beyond, Object.keys(tab.campBonus).length),
  });
  player.street.pop.value = fansAt(level);
  forms.forms[0]!.team = [team(crew.slice(0, size), guns[0]!, skills(player)), team(crew.slice(size), guns[1]!)];
  avatarInfo.avatar = faceOf(crew[0]!);
}

/** Treasures at a star, the album that they have filled, what the mine's finds have taught, heroes as teachers, and who is on air. */
export function furnish(player: Player, collected: Collected): void {
  const { treasures, treasureStar, album, science, teachers, streamers } = collected;
  for (const id of treasures) {
    collect({ player }, id);
    player.Treasures.treasure[id]!.star = treasureStar;
  }
  for (const id of treasures) valued(player, id);
  Object.assign(player.Treasures.album.info, { id: album + 1, exp: 0, takenId: album });
  player.miningAdventure.scienceInfo = levelsAfter(science);
  for (const streamer of castAfter(streamers)) Object.assign(joins({ player }, streamer.id), streamer);
  player.army.info.level = Math.max(teachers, 1);
  staffAll(player);
}

/** What the heroes who are here have besides: vehicles, own items, their handbook with the looks in it, the kitchen's recipes. */
export function equip(player: Player, { guns, rides, ownItems, handbook, kitchen }: Kit): void {
  const { heroes, book, guidBook, skin, guildTech } = player;
  for (const id of ownable(MAIN_GUN).slice(0, guns)) join({ player }, id);
  const team = Object.values(heroes.hero);
  const [riders, star] = rides;
  const kinds = Object.keys(tab.weaponY).map(Number);
  book.items = team.slice(0, riders).map((hero, i) => {
    hero.bookId = String(i + 1);
    return { uuid: hero.bookId, id: kinds[hero.id % kinds.length]!, count: 1, star, level: levelCap(star) };
  });
  const [owners, level] = ownItems;
  for (const hero of team.filter(({ id }) => tab.heroExclusive[id]).slice(0, owners))
    Object.assign(hero, { isActiveExclusiveWeapon: true, exclusiveWeaponLevel: level });
  const awards = Object.values(tab.handbookaward).flatMap((row) => (row!.level <= handbook ? [row!] : []));
  Object.assign(guidBook, { level: handbook, takenId: awards.length });
  for (const [item] of awards.flatMap(({ award }) => award)) if (tab.skin[item]) skin.items[item] = true;
  for (const job of kitchen ? JOBS : [])
    guildTech.careerInfo[job]!.attrUp = Object.fromEntries(
      ORDERS.map((order) => [order, firstIngredient(job, order) + kitchen - 1]),
    );
}

/** About as many as players have by then. */
function fansAt(level: number): number {
  const { OB = 0 } = tab.systemOpen[CITY]!;
  return FANS_A_STAGE * Math.max(firstStage + level - OB, 0);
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

/** Those that everybody has, in the slots that are open. */
function skills({ battle, Treasures }: Player): Team["skills"] {
  const level = slotLevel(albumState(Treasures.album));
  const open = tab.initial[1]!.treasureSkill.filter((_, i) => {
    const { OB = 0, tS = 0 } = Object.values(tab.systemOpen).find((row) => row!.si === `skill${i + 1}`)!;
    return battle.stageId >= OB && level >= tS;
  });
  return Object.fromEntries(open.map((id, i) => [i + 1, { id }]));
}

const faceOf = (heroId: number): number =>
  Number(Object.keys(tab.show).find((id) => tab.show[id]!.type === 1 && tab.show[id]!.showID?.[0] === heroId));
