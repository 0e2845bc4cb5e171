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
  /** The last day on which it can be looked at. */
  until?: number;
}
const numbers = shared("replays", () => ({ last: 0 }));
const replays = sharedMap<Replay>("replay");
/** Ids of the players whom a replay shows, by its number. */
const shown = sharedMap<number[]>("replayShows");
/** By their last day, a few together. */
const ending = sharedMap<number[], string>("replaysEnding");
const FEW = 50;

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
  const day = world.clock.day() + days;
  const until = Number.isFinite(day) ? day : undefined;
  replays(world).set(id, {
    replay: base64Encode(encode("BattleReplay", battle)),
    name1: owner[0]?.name,
    name2: target[0]?.name,
    time: world.now,
    until,
  });
  if (until) {
    const few = `${until}/${Math.floor(id / FEW)}`;
    const others = ending(world).get(few);
    if (!others) makeRoom(world);
    ending(world).set(few, [...(others ?? []), id]);
  }
  return id;
}
/**
 * Those whose days are over go when others come, not all at midnight: with much free room in the server's file whatever is
 * written takes long.
 */
function makeRoom(world: World | Call): void {
  const over = ending(world)
    .keys()
    .filter((few) => Number.parseInt(few, 10) < world.clock.day());
  for (const few of over.slice(0, 2)) {
    for (const id of ending(world).get(few)!) forgetReplay(world, id);
    ending(world).delete(few);
  }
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
export function replayOf(world: World | Call, id: number): Replay | undefined {
  const kept = replays(world).get(id);
  return (kept?.until ?? Infinity) < world.clock.day() ? undefined : kept;
}

/** The battle itself. */
export function battleOf(world: World | Call, id: number): BattleReplay | undefined {
  const kept = replayOf(world, id);
  return kept && decode("BattleReplay", base64Decode(kept.replay));
}
