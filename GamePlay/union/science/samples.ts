/*
 * Sets up the states in which the kitchen's screens are shown as samples. The default export gives
 * what each screen is opened with, players prepares the player under the same key, and a suffix
 * after a colon marks a second state of one screen. Nearly all share cooks, which the tests use as
 * well.
 */
import { HERBS, HONEY } from "#content/items";
import type { Samples } from "#main/BaseView";
import { hint } from "#uikit/sampleHint";
import type { Call } from "../../../server/Feature";
import { credit } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";
import { inGuild } from "../sampleMember";

export default {
  UnionSceneView: undefined,
  "UnionSceneView:research": undefined,
  UnionUpgradeDialog: { careerId: 1, orderId: 3 },
  "UnionUpgradeDialog:held": { careerId: 1, orderId: 1 },
  UnionBigUpgradeDialog: { careerId: 1 },
  "UnionBigUpgradeDialog:first": { careerId: 4 },
  UnionUnlockSkillDialog: { careerId: 1, lv: 2 },
  UnionAddEffectDialog: { careerId: 3 },
  ComUnionSceneHint: hint({ targetId: 4 }),
} satisfies Samples;

/** The guards lack one lemon for their third recipe. */
export function cooks(call: Call): void {
  // Membership comes first, then stock and progress are laid on top of it.
  inGuild(call);
  credit(call, HERBS, 860);
  credit(call, HONEY, 35);
  const { guildTech, battle } = call.player;
  // Raises the stage where needed and leaves a player who is further on alone.
  battle.stageId = Math.max(battle.stageId, 70130);
  // Builds row ids from plain levels: job 1, third ingredient, level 14 becomes 10000 + 3000 + 14
  // = 13014, and its recipe 2 becomes 10002. A recipe of 0 stays 0, which the rules read as not
  // begun.
  const at = (job: number, levels: number[], recipe: number) => {
    guildTech.careerInfo[job] = {
      attrUp: Object.fromEntries(levels.map((level, i) => [i + 1, 10_000 * job + 1000 * (i + 1) + level])),
      skillUpId: recipe && 10_000 * job + recipe,
      resetCD: 0,
    };
  };
  at(1, [15, 15, 14, 15, 15], 2);
  at(2, [11, 10, 10, 10, 10], 2);
  at(3, [9, 9, 10, 10, 9], 1);
  // Four levels for five ingredients: the fifth has no entry and counts as level 0.
  at(4, [5, 4, 3, 5], 0);
}
/** Ten recipes for everybody, and nothing but honey left. */
function studies(call: Call): void {
  cooks(call);
  call.player.battle.stageId = 70190;
  // Takes back just the herbs that cooks has credited.
  credit(call, HERBS, -860);
  Object.assign(call.player.guildTech, { researchId: 13, researchTimes: 3 });
}
export const players: SamplePlayers = {
  UnionSceneView: cooks,
  "UnionSceneView:research": studies,
  UnionUpgradeDialog: cooks,
  "UnionUpgradeDialog:held": cooks,
  UnionBigUpgradeDialog: cooks,
  "UnionBigUpgradeDialog:first": cooks,
  UnionUnlockSkillDialog: cooks,
  UnionAddEffectDialog: cooks,
  ComUnionSceneHint: cooks,
};
