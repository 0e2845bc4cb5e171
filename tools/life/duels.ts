/*
 * Plays the free duels of a running season, then claims the prizes of the day and of the stages.
 * Entering comes first because the reply sets the state from which the free duels are read.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { RollArenaDayRState } from "../../GamePlay/pvp/duel/RollArenaModel";
import type { Habit } from "./playing/Habit";
import { watched } from "./playing/sideFight";

const ladder = () => getModel("RollArenaModel");

/** Duels as often as it costs nothing, while a season runs. */
export default {
  door: "rollArena",
  visit() {
    if (!ladder().runs) return;
    ask("DuelServer", "Enter", {}, ({ duelGame }) => ladder().setEnterData(duelGame));
    // The number of free duels is read once, so a duel given up uses a turn of the loop like a
    // fought one.
    for (let left = ladder().offer.free; left; left--)
      ask("DuelServer", "Begin", {}, ({ info }) => {
        // Whoever has no chance gives up at once.
        if (info) ask("DuelServer", "End", watched(info));
      });
    const ids = Object.entries(ladder().getDayIdsKV()).flatMap(([id, state]) =>
      state === RollArenaDayRState.Available ? Number(id) : [],
    );
    if (ids.length) ask("DuelServer", "TakeDayReward", { ids });
    // Stage prizes are taken one at a time, as nextReward is worked out again after each.
    while (ladder().nextReward.available) ask("DuelServer", "TakeStageReward", { ids: [ladder().nextReward.stage] });
  },
  news: () => (ladder().runs ? [`duels: league ${ladder().getData().maxStage ?? 1}`] : []),
} satisfies Habit;
