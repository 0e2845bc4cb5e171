// The company: players whom the game brings along, always the same: rivals, members and guests for whoever plays alone.
import { workOutPowers } from "../../GamePlay/heroes/power/powers";
import { neighbors } from "../../GamePlay/shared/neighborNames";
import { newPlayer, type Player } from "../player";
import type { World } from "../World";
import { grow } from "./growth";

const FIRST = 1001;
/** Longer than their ids, as no player's is: by this, too, screens know them. */
const SERVER = 100_000;

let everybody: readonly Player[] | undefined;

/** All of them, the weakest first. */
export function company(): readonly Player[] {
  everybody ??= neighbors
    .map((_, n) => member(levelOf(n), n))
    .sort((a, b) => a.user.power - b.user.power)
    .map((player, n) => {
      Object.assign(player.user, { id: FIRST + n, shortId: FIRST + n, name: neighbors[n]![0] });
      return player;
    });
  return everybody;
}

/** A few for each stage of the main line, then ever further apart: nobody ever leaves them all behind. */
const levelOf = (n: number): number => Math.round(1 + n / 3 + 900 * (n / neighbors.length) ** 4);

function member(level: number, who: number): Player {
  const player = newPlayer({ id: 0, serverId: SERVER, now: 0, openTime: 0, timeZone: 0 });
  player.user.serverName = "";
  grow(player, level, who);
  workOutPowers(player, 0);
  return player;
}

/** One of them; nothing when this is somebody else's id. */
export const companion = (id: number): Player | undefined => company()[id - FIRST];
/** Whoever has this id, one of them or a player: to look at. */
export const somebody = (world: Pick<World, "for">, id: number): Player | undefined =>
  companion(id) ?? world.for(id)?.player;
/** The same of several, without those who have gone. */
export const peopleOf = (world: Pick<World, "for">, ids: readonly number[]): Player[] =>
  ids.flatMap((id) => somebody(world, id) ?? []);

/** By their place among each other, from 1. */
export const strongest = (place: number): Player | undefined => company()[neighbors.length - place];

/** Those whose power comes closest, the weakest first. */
export function nearPower(power: number, count: number): readonly Player[] {
  const all = company();
  let from = 0;
  const distance = (player: Player | undefined) => Math.abs((player?.user.power ?? Infinity) - power);
  while (distance(all[from + count]) < distance(all[from])) from++;
  return all.slice(from, from + count);
}
