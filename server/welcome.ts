// Who joins the shop on its first stages.
import { tab } from "#content/tab";
import type { Team } from "#proto/gen/messages";
import { workOutPowers } from "../GamePlay/heroes/power/powers";
import type { Call, Whole } from "./Feature";
import { SEATS } from "./features/heroes";
import { grant } from "./features/items";
import { isOpen } from "./unlocks";

/** Whom the shop should have by this stage. */
function dueHeroes({ player: { battle } }: Call): readonly number[] {
  const { heroes = [], bench = [] } = tab.pace[battle.stageId] ?? {};
  return [...heroes, ...bench];
}
export const isDue = (call: Call, heroId: number): boolean => dueHeroes(call).includes(heroId);
/** The first of them whom it lacks. */
export const missingHero = (call: Call): number | undefined =>
  dueHeroes(call).find((id) => !call.player.heroes.hero[id]);

export const employ = (call: Call, heroId: number): void => grant(call, [[heroId, 1]]);

type Grid = Whole<Team>["grid"];
/** A new hero takes a free seat of the team, if there is one. Main guns have a place of their own. */
export function seatNewcomer(call: Call, heroId: number): void {
  if (!call.player.heroes.hero[heroId]) return;
  const { grid } = teamOf(call);
  const free = (key: "heroGridId" | "heroEquipId") =>
    SEATS.find((id) => !Object.values(grid).some((seat) => seat[key] === id))!;
  const seat = SEATS.find((id) => !grid[id] && !call.own.emptied.includes(id));
  if (seat) grid[seat] = { heroId, power: 0, heroGridId: free("heroGridId"), heroEquipId: free("heroEquipId") };
}
/** The player changes the team: where somebody was sent away, nobody new sits down. Who only changes places leaves no such seat. */
export function keepEmptied(call: Call, next: Grid): void {
  const { grid } = teamOf(call);
  const { emptied } = call.own;
  const fewer = Object.keys(grid).length - Object.keys(next).length;
  const left = SEATS.filter((id) => !next[id] && (grid[id] || emptied.includes(id)));
  const moved = (id: number) => Object.values(next).some(({ heroId }) => heroId === grid[id]?.heroId);
  const gone = [...left.filter((id) => !moved(id)), ...left.filter(moved)];
  call.own.emptied = gone.slice(0, Math.max(0, emptied.length + fewer));
}
const teamOf = ({ player: { forms } }: Call) => forms.forms.find((form) => form.type === 0)!.team[0]!;

/** What opens comes with something in it. */
export function welcomeGifts(call: Call): void {
  fillSlots(call);
  workOutPowers(call.player, call.now);
}
/** A new slot has a skill from the beginning. What the player takes out later stays out. */
export function fillSlots(call: Call): void {
  const { skills } = teamOf(call);
  const chosen = new Set(Object.values(skills).map((skill) => skill.id));
  for (const [i, id] of tab.initial[1]!.treasureSkill.entries()) {
    const slot = i + 1;
    if (slot <= call.own.filledSlots || !isOpen(call, `skill${slot}`)) continue;
    call.own.filledSlots = slot;
    if (!chosen.has(id)) skills[slot] ??= { id };
  }
}
