/*
 * Supplies sample data: both players stand at stage 4003, and the hint gets an empty sample.
 */
import type { Samples } from "#main/BaseView";
import { hint } from "#uikit/sampleHint";
import type { SamplePlayers } from "../sampleGame";

export const players: SamplePlayers = {
  "AfkDialog:bosses": ({ player }) => void (player.mainBoss.stage.stageId = 4003),
  // `void` drops the assignment's value.
  ComLanHint: ({ player }) => void (player.mainBoss.stage.stageId = 4003),
};

export default { ComLanHint: hint({}) } satisfies Samples;
