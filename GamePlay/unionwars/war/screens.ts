import "./pieces";

export { UnionGvgView } from "./home/UnionGvgView";
export { UnionGvgBattleLogDialog } from "./log/UnionGvgBattleLogDialog";
export { UnionGvgDefForDialog } from "./posts/UnionGvgDefForDialog";
export { UGvgDisplayRDialog } from "./prizes/UGvgDisplayRDialog";
export { UGvgSettlementRDialog } from "./prizes/UGvgSettlementRDialog";
export { UGvgUnsignUpDialog } from "./prizes/UGvgUnsignUpDialog";
export { UnionGvgRewardDialog } from "./prizes/UnionGvgRewardDialog";
export { UnionGuildRank } from "./ranks/UnionGuildRank";
export { UnionRankRewardDialog } from "./ranks/UnionRankRewardDialog";
export { UnionGvgSpyDialog } from "./spies/UnionGvgSpyDialog";
export { UnionGvgSpyTVDialog } from "./spies/UnionGvgSpyTVDialog";
export { OtherPlayerGvGDialog } from "./street/OtherPlayerGvGDialog";
export { UGvgBattleView } from "./street/UGvgBattleView";
export { UnionGvgFightView } from "./street/UnionGvgFightView";
