import "./phone/pieces";

export { VtuberBreakView } from "./feast/VtuberBreakView";
export { VtuberShowView } from "./feast/VtuberShowView";
export { VtuberLiveChooseDialog } from "./live/VtuberLiveChooseDialog";
export { VtuberLiveLayer } from "./live/VtuberLiveLayer";
export { VtuberLiveRewardDialog } from "./live/VtuberLiveRewardDialog";
export { VtuberLiveSpecialEventDialog } from "./live/VtuberLiveSpecialEventDialog";
export { VtuberDetailView } from "./page/VtuberDetailView";
export { VtuberDetailView_Level } from "./page/VtuberDetailView_Level";
export { VtuberLevelRewardDialog } from "./page/VtuberLevelRewardDialog";
export { VtuberChatDialog } from "./phone/VtuberChatDialog";
export { VtuberLayer } from "./window/VtuberLayer";
export { VtuberMainView } from "./window/VtuberMainView";
