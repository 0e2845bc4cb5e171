// Battles of the past that something names: a report, a record. Whoever has the number can look at them again.
import { base64Decode, base64Encode } from "@bufbuild/protobuf/wire";
import { decode, encode } from "#proto/codec";
import type { BattleReplay, Init, ServerBattleInfo } from "#proto/gen/messages";
import { companion } from "../../company/company";
import { type Call, shared, sharedMap, type World } from "../../Feature";
import type { Fought } from "./fight";

interface Replay {
  /** A BattleReplay message in Base64. */
  replay: string;
  /** Who fought whom. */
  name1?: string;
  name2?: string;
  /** When it ended, in seconds. */
  time: number;
}
const numbers = shared("replays", () => ({ last: 0 }));
const replays = sharedMap<Replay>("replay");
/** Ids of the players whom a replay shows, by its number. */
const shown = sharedMap<number[]>("replayShows");
/** By day, those that are forgotten when it has passed. */
const ending = sharedMap<number[]>("replaysEnding");

/** All teams of a battle. */
export const sidesOf = ({ fighters = [], owner = [], target = [] }: Init<ServerBattleInfo>) => [
  ...fighters,
  ...owner,
  ...target,
];
const playersIn = (info: Init<ServerBattleInfo>): number[] => [
  ...new Set(sidesOf(info).flatMap(({ id = 0 }) => (id && !companion(id) ? id : []))),
];

/** Keeps a battle for some days, or until forgetReplay, under the number that comes back; none of whoever has gone. */
export function keepReplay(world: World | Call, battle: Fought, days = Infinity): number {
  const { fighters = [], owner = fighters, target = fighters.slice(1) } = battle.info;
  const id = ++numbers(world).last;
  const players = playersIn(battle.info);
  if (players.some((player) => !world.for(player))) return id;
  shown(world).set(id, players);
  replays(world).set(id, {
    replay: base64Encode(encode("BattleReplay", battle)),
    name1: owner[0]?.name,
    name2: target[0]?.name,
    time: world.now,
  });
  const day = world.clock.day() + days;
  if (Number.isFinite(day)) ending(world).set(day, [...(ending(world).get(day) ?? []), id]);
  return id;
}

export function forgetReplay(world: World | Call, id: number): void {
  replays(world).delete(id);
  shown(world).delete(id);
}
/** Forgets all that show a player; their numbers. */
export function forgetReplaysOf(call: Call): number[] {
  const all = replays(call).keys().map(Number);
  const gone = all.filter((id) => (shown(call).get(id) ?? playersIn(battleOf(call, id)?.info ?? {})).includes(call.id));
  for (const id of gone) forgetReplay(call, id);
  return gone;
}

/** As the client asks for it; nothing when it has been forgotten. */
export const replayOf = (world: World, id: number): Replay | undefined => replays(world).get(id);

/** The battle itself. */
export function battleOf(world: World | Call, id: number): BattleReplay | undefined {
  const kept = replays(world).get(id);
  return kept && decode("BattleReplay", base64Decode(kept.replay));
}

export function forgetOldReplays(world: World): void {
  for (const day of ending(world).keys().map(Number)) {
    if (day >= world.clock.day()) continue;
    for (const id of ending(world).get(day)!) forgetReplay(world, id);
    ending(world).delete(day);
  }
}
