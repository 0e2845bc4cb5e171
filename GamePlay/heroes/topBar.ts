import { HeroesUtils } from "#shared/HeroesUtils";
import type { TopNodeData } from "../shell/topBar/record";

/** What heroes grow by, over the tabs that make them grow. */
export const growthBar: TopNodeData = {
  showNode: [
    { type: 1, id: "power" },
    { type: 2, id: "1" },
    { type: 1, id: HeroesUtils.itemStageId },
  ],
};
