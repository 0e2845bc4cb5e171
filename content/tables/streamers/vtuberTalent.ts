import { breakthroughs } from "#content/breakthroughs";
import { FLOSSIE, MAX, NATE } from "#content/streamers";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Who has something for the player in a place: 1 the dungeons, 2 the mine, 3 the guild. */
export interface VtuberTalent {
  vtuber: number[];
  /** Of each, a breakthrough up to which it counts: the last one. */
  talent: number[][];
}

declare module "#content/tab" {
  interface Tables {
    vtuberTalent: Table<VtuberTalent>;
  }
}

const lastOf = (streamer: number): number =>
  breakthroughs.filter(({ id }) => Math.floor(id / 100) === streamer).at(-1)!.id;
const from = (streamer: number): VtuberTalent => ({ vtuber: [streamer], talent: [[lastOf(streamer)]] });

export default table<VtuberTalent>({ 1: from(FLOSSIE), 2: from(MAX), 3: from(NATE) });
