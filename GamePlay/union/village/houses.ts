// What is behind the doors of the guild's village. Each feature opens its own; until then its house is being painted.
import { tab } from "#content/tab";
import type { UnionEntrance } from "#content/tables/union/unionEntrance";
import type { Models } from "#main/registry";
import { I18N } from "#main/text";
import { registerJumps } from "#shared/jumps";
import { SystemUtils } from "#shared/SystemUtils";
import type { Red } from "#uikit/pieces/small";
import { toTab } from "../../shell/tabs/toTab";

/** In the order of their numbers, from 1. The last two are the round entries above the village. */
const houses = [
  "hall",
  "boss",
  "war",
  "ranks",
  "site",
  "shop",
  "kitchen",
  "help",
  "piggy",
  "treats",
  "guilds",
] as const;
export type HouseName = (typeof houses)[number];
export const HOUSES = 9;
export const numberOf = (house: HouseName): number => houses.indexOf(house) + 1;

export interface House {
  /** The player comes to the door, and the feature is open. */
  enter(): void;
  /** Something waits inside: on its plate, and one more on the main screen's tab. */
  red?(): Red;
  /** Their changes can change all that is asked here. */
  models?: readonly (keyof Models)[];
  /** Why nobody is let in just now. */
  closed?(): string | undefined;
  /** Said above its roof. */
  says?(): string | undefined;
}

const open = new Map<number, House>();
/** The village and the tab's red dot listen to these. It grows with each feature. */
export const houseModels: (keyof Models)[] = ["UnionModel"];

/** Opens a house. Jumps to its feature then lead to its door, unless the feature has a way of its own. */
export function openHouse(name: HouseName, house: House): void {
  const number = numberOf(name);
  open.set(number, house);
  for (const model of house.models ?? []) if (!houseModels.includes(model)) houseModels.push(model);
  const key = tabKeys[name];
  if (key) registerJumps({ [key]: toHouse(name) });
}
/** Their rows in systemOpen. The ranks share theirs with the list of guilds. */
const tabKeys: { [name in HouseName]?: string } = {
  hall: "unionHall",
  boss: "unionBoss",
  war: "unionWar",
  shop: "unionStore",
  kitchen: "unionSkill",
  help: "unionHelp",
  piggy: "unionDonate",
  treats: "unionRedbag",
};
/** To the village, and through a door of it. */
const toHouse = (name: HouseName) => toTab(6, (part) => part ?? [0, numberOf(name)]);

export const houseAt = (number: number): House | undefined => open.get(number);

const entries: { [number: number]: number } = { 10: 163, 11: 164 };
/** The row of systemOpen of what is behind a door. */
export const featureOf = (number: number, area = 1): number => entries[number] ?? entrance(number, area).systemId;
export const entrance = (number: number, area: number): UnionEntrance => tab.unionEntrance[100 * area + number]!;

/** Why a door stays shut; nothing when it opens. */
export function lockOf(number: number): string | undefined {
  const house = open.get(number);
  if (!house) return I18N("这里还在装修，开张了告诉您");
  return SystemUtils.whyClosed(featureOf(number)) ?? house.closed?.();
}
export const redAt = (number: number): Red => (lockOf(number) === undefined && open.get(number)?.red?.()) || false;
/** How many doors want the player. */
export const redDoors = (): number => [...open.keys()].filter(redAt).length;
