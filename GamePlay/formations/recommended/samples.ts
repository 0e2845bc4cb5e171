import type { SamplePlayers } from "../../sampleGame";

/** The first line-up is complete: its gift waits, or has been taken. */
export const players: SamplePlayers = {
  BattleRecomDialog: () => {},
  "BattleRecomDialog:taken": ({ player }) => {
    player.formationRecommend.takenIds[1] = true;
  },
};
