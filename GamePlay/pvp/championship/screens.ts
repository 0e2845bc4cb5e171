import "./pieces";

export { BettingDialog } from "./bets/BettingDialog";
export { BettingRecordsDialog } from "./bets/BettingRecordsDialog";
export { RollWarJingCaiResultDialog } from "./bets/RollWarJingCaiResultDialog";
export { JWKOFBattleView } from "./JWKOFBattleView";
export { RollWarJinCaiDialog } from "./news/RollWarJinCaiDialog";
export { RollWarYugaoDialog } from "./news/RollWarYugaoDialog";
export { RollWarLayer1 } from "./RollWarLayer1";
export { RollWarLayer2 } from "./RollWarLayer2";
export { RollWarLayer3 } from "./RollWarLayer3";
export { RollWarLayer4 } from "./RollWarLayer4";
export { RollWarMainView } from "./RollWarMainView";
export { RollWarRank } from "./RollWarRank";
export { RollWarRewardDialog } from "./RollWarRewardDialog";
