import "./pieces";

export { UnionHelpChooseDialog } from "./UnionHelpChooseDialog";
export { UnionHelpConfirmDialog } from "./UnionHelpConfirmDialog";
export { UnionHelpRecordDialog } from "./UnionHelpRecordDialog";
export { UnionHelpRewardDialog } from "./UnionHelpRewardDialog";
export { UnionHelpTaskDialog } from "./UnionHelpTaskDialog";
export { UnionHelpView } from "./UnionHelpView";
