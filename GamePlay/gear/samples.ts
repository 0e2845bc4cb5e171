import type { Samples } from "#main/BaseView";

export default {
  LairdDetailMainDialog: { id: 1 },
  LairdStageDialog: {},
  LairdStage2Dialog: {
    change: {
      from: "+7",
      to: "+8",
      cost: 80,
      changes: [
        { name: "战力", before: "3680.2万", after: "4012.5万" },
        { name: "攻击", before: "12.5万", after: "14.1万" },
        { name: "生命", before: "123.4万", after: "139.8万" },
        { name: "防御", before: "860", after: "970" },
        { name: "全队攻击", before: "10%", after: "12%" },
        { name: "全队生命", before: "10%", after: "12%" },
      ],
      gift: { text: "店面翻新", stall: "tex/scene/stall3" },
    },
  },
} satisfies Samples;
