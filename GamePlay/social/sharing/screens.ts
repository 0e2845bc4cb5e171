export { OfficialGroupDialog } from "./OfficialGroupDialog";
export { WechatClubDialog } from "./WechatClubDialog";
