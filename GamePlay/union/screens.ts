import "./pieces";

export { UnionHallDialog } from "./hall/UnionHallDialog";
export { UnionRequestDialog } from "./hall/UnionRequestDialog";
export { UnionCreateTabView } from "./lobby/UnionCreateTabView";
export { UnionCSView } from "./lobby/UnionCSView";
export { UnionSearchDialog } from "./lobby/UnionSearchDialog";
export { EditUnionNameDialog } from "./settings/EditUnionNameDialog";
export { EditUnionNoticeDialog } from "./settings/EditUnionNoticeDialog";
export { UnionCADialog } from "./settings/UnionCADialog";
export { UnionChangeHeadDialog } from "./settings/UnionChangeHeadDialog";
export { UnionSettingDialog } from "./settings/UnionSettingDialog";
export { UnionMainView } from "./village/UnionMainView";
