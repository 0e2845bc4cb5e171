// What the company does by the hour in wars with players: it sends spies, attacks, and opens its boxes.
import { BattleMode } from "../../../../GamePlay/battle/sim/enums";
import { UnionGvgPeriod } from "../../../../GamePlay/unionwars/war/phases";
import { attacksEach, UnionGvgGridStatus } from "../../../../GamePlay/unionwars/war/posts";
import { companion, somebody } from "../../../company/company";
import { shuffled } from "../../../company/steady";
import type { World } from "../../../Feature";
import type { Fought } from "../../battles/fight";
import { fight } from "../../battles/ordered";
import { memberIds, unions } from "../unions";
import { attackerOf, defenderOf, hasRoom, isNewTo, settle } from "./attacks";
import { areOpen, openBox } from "./boxes";
import { addForGuild } from "./standing";
import { type Meeting, partOf, peopleOn, phaseNow, type Side, today, type War, wars } from "./state";
import { tellWar } from "./telling";

/** By this name the end of a battle comes back. */
const FEATURE = "guildWar";
/** Of so many, one does something in an hour. */
const [SPIES, ATTACKERS] = [12, 3];
const companyOf = (side: Side): number[] => peopleOn(side).filter(companion);

const doings: { [phase: number]: (world: World, meeting: Meeting) => void } = {
  [UnionGvgPeriod.Prepare]: sendSpies,
  [UnionGvgPeriod.Battle]: attack,
  [UnionGvgPeriod.Settlement](world, meeting) {
    if (!areOpen(world, meeting)) return;
    for (const id of some(world, companyOf(meeting.own), 2)) if (!meeting.own.boxes[id]) openBox(world, meeting, id);
  },
};
/** Each war has its turn once an hour, and there are so many turns: nobody waits long for the server. */
const TURNS = 6;
export const TURN = 3600 / TURNS;
export function takeTurn(world: World): void {
  const phase = phaseNow(world);
  const turn = Math.floor(world.now / TURN) % TURNS;
  for (const id of today(world).lively)
    if (id % TURNS === turn) for (const meeting of meetingsIn(wars(world).get(id)!)) doings[phase]?.(world, meeting);
  if (phase === UnionGvgPeriod.Battle && !turn) fightElsewhere(world);
}
const meetingsIn = (war: War): Meeting[] => {
  const [own, enemy] = war.sides;
  return own && enemy
    ? [
        { war, own, enemy },
        { war, own: enemy, enemy: own },
      ]
    : [];
};
/** One of so many, others in each hour. */
const some = ({ now }: World, ids: readonly number[], of: number): number[] =>
  ids.filter((id) => !shuffled([...Array(of).keys()], id, Math.floor(now / 3600))[0]);

function sendSpies(world: World, { war, own, enemy }: Meeting): void {
  for (const id of some(world, companyOf(own), SPIES)) {
    const found = spyOut(enemy, id, world.now);
    own.people[id]!.spies++;
    own.spies++;
    tellWar(world, war, { of: enemy, grids: found });
  }
}
/** A post that nobody has looked into yet, or any when there is none left. */
export function spyOut({ posts }: Side, ...luck: number[]): number[] {
  const all = Object.keys(posts).map(Number);
  const hidden = all.filter((grid) => posts[grid]!.status === UnionGvgGridStatus.Lock);
  const [grid] = shuffled(hidden.length ? hidden : all, ...luck);
  if (grid && hidden.length) posts[grid]!.status = UnionGvgGridStatus.spy;
  return grid ? [grid] : [];
}

interface Order {
  openTime: number;
  guild: number;
  attacker: number;
  grid: number;
}
/** Never as the last attacker of a post: that is left to players. */
function attack(world: World, { war, own, enemy }: Meeting): void {
  for (const attacker of some(world, companyOf(own), ATTACKERS)) {
    if (own.people[attacker]!.attacks >= attacksEach()) continue;
    const { power } = companion(attacker)!.user;
    const open = Object.keys(enemy.posts)
      .map(Number)
      .filter((grid) => hasRoom(enemy.posts[grid]!, 2) && isNewTo(enemy.posts[grid]!, attacker));
    const [grid] = shuffled(open, attacker, world.now);
    const rival = grid && somebody(world, enemy.posts[grid]!.player);
    if (!rival || rival.user.power > 3 * power) continue;
    enemy.posts[grid]!.held.push(attacker);
    const fighters = [attackerOf(own, companion(attacker)!, world.now), defenderOf(enemy, rival, world.now)];
    const about: Order = { openTime: war.openTime, guild: own.guild.guildId, attacker, grid };
    fight(world, FEATURE, BattleMode.UGvg, { fighters }, about);
  }
}
export function fought(world: World, battle: Fought, { openTime, guild, attacker, grid }: Order): void {
  const { war, own, enemy } = partOf(world, guild) ?? {};
  if (enemy && own && war?.openTime === openTime) settle(world, { war, own, enemy }, attacker, grid, battle);
}

/** Guilds of the company alone fight each other where nobody looks: power decides, and a little luck. */
function fightElsewhere(world: World): void {
  for (const key of unions(world).keys()) {
    const union = unions(world).get(Number(key))!;
    const ids = memberIds(union);
    if (partOf(world, union.guildId) || !ids.every(companion)) continue;
    const [luck] = shuffled([1, 2, 3, 4], union.guildId, world.now);
    addForGuild(world, union.guildId, 2 * ids.length + 4 * luck!);
  }
}
