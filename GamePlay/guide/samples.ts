/*
 * Sample talks for the dialogue, and players for the main screen at successive points of the
 * guide. Each player is made by newcomer, which resets the player first, so whatever a sample
 * grants or hires has to come after that call.
 */
import { GOLD, MEDALS } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { newPlayer } from "../../server/player";
import { wholeCrew } from "../../server/rich";
import { employ, missingHero } from "../../server/welcome";
import type { SamplePlayers } from "../sampleGame";

/** Somebody who came a few minutes ago, and whom the guide has led so far. */
function newcomer(call: Call, stageId: number, lord = { level: 10, stage: 1 }): void {
  const { player, now } = call;
  const { id, serverId } = player.user;
  // Fills the existing object, so call.player stays the same one; id and serverId are read before
  // they are overwritten.
  Object.assign(player, newPlayer({ id, serverId, now, openTime: call.openTime, timeZone: 0 }));
  player.battle.stageId = stageId;
  Object.assign(player.heroes.laird, lord);
}
/**
 * Samples guide2 and guide3 share stage 70102 and differ by this: the step that raises the lord
 * fits only while his stage is below 1.
 */
const first = { level: 1, stage: 0 };

export default {
  TalkDialog: { talks: [3, 21] },
} satisfies Samples;

export const players: SamplePlayers = {
  "MainView:guide1": (call) => newcomer(call, 70101, first),
  "MainView:guide2"(call) {
    newcomer(call, 70102, first);
    grant(call, [
      [GOLD, 2000],
      [MEDALS, 10],
    ]);
  },
  "MainView:guide3": (call) => newcomer(call, 70102),
  "MainView:guide4"(call) {
    newcomer(call, 70103);
    grant(call, [[11001, 2]]);
  },
  "MainView:guide5"(call) {
    newcomer(call, 70104);
    employ(call, missingHero(call)!);
  },
  "MainView:guide6"(call) {
    newcomer(call, 70104);
    wholeCrew(call);
    call.player.drawHeroes.heroes.push({
      drawId: 1,
      times: 1,
      free: 1,
      one: 0,
      ten: 0,
      redTimes: 1,
      exgTimes: 0,
    });
    grant(call, [[GOLD, 500]]);
  },
  "MainView:guide8"(call) {
    newcomer(call, 70105);
    wholeCrew(call);
  },
};
