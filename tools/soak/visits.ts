// Who walks through the game, and when.
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { inGuild } from "../../GamePlay/union/sampleMember";
import { UnionLevel } from "../../GamePlay/union/titles";
import { atWar } from "../../GamePlay/unionwars/war/sampleWar";
import { grow } from "../../server/company/growth";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { makeRich } from "../../server/rich";

export interface Visit {
  who: string;
  time: string;
  /** Of the server. */
  day: number;
  /** For how many days the player has been away; else it is their first. */
  away?: number;
  player?(call: Call): void;
  /** The stages at which all is touched again; else only at the player's own. */
  stages?: readonly number[];
}
/** Of each thing. */
const SOME = 500;
/** At the end of the main line, where all is open. */
const LAST = 95;
const farOn = (call: Call): void => void (call.player.battle.stageId = firstStage + LAST - 1);
function rich(call: Call): void {
  makeRich(call);
  farOn(call);
}
/** As far as players come by themselves, at the head of a guild, and with something of everything. */
function grown(call: Call): void {
  grow(call.player, LAST, 1);
  inGuild(call, UnionLevel.HUIZHANG);
  const things = Object.entries(tab.item).filter(([, item]) => !item!.hero && !item!.mainGun);
  grant(
    call,
    things.map(([id]) => [Number(id), SOME]),
  );
}
export const visits: readonly Visit[] = [
  { who: "new", time: "2027-03-15 08:00", day: 1, stages: [1, 8, 18] },
  { who: "new", time: "2027-03-20 20:00", day: 6, away: 5, stages: [30, 60] },
  { who: "grown", time: "2027-03-17 12:00", day: 10, away: 7, player: grown },
  { who: "rich", time: "2027-03-15 08:00", day: 17, away: 1, player: rich },
  {
    who: "rich",
    time: "2027-03-20 20:00",
    day: 27,
    player(call) {
      makeRich(call);
      atWar(call);
      farOn(call);
    },
  },
];
