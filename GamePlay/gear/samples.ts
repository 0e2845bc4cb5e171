import type { Samples } from "#main/BaseView";
import { powers } from "../heroes/stages/stageChange";

export default {
  LairdDetailMainDialog: { id: 1 },
  LairdStageDialog: {},
  LairdStage2Dialog: () => ({
    change: {
      from: "+7",
      to: "+8",
      cost: 80,
      changes: [
        powers("战力", 36_802_000, 40_125_000),
        powers("攻击", 125_000, 141_000),
        powers("生命", 1_234_000, 1_398_000),
        { name: "防御", before: "860", after: "970" },
        { name: "全队攻击", before: "10%", after: "12%" },
        { name: "全队生命", before: "10%", after: "12%" },
      ],
      gift: { text: "店面翻新", stall: "tex/scene/stall3" },
    },
  }),
} satisfies Samples;
