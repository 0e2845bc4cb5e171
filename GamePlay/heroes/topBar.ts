import { HeroesUtils } from "#shared/HeroesUtils";
import { goldAndGain, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";

/** What heroes grow by, over the tabs that make them grow. */
export const growthBar: TopNodeData = {
  showNode: [power, goldAndGain, { type: 1, id: HeroesUtils.itemStageId }],
};
