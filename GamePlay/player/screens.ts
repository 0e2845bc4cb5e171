export { EditNickNameDialog } from "./EditNickNameDialog";
export { UserChangeHeadDialog } from "./looks/UserChangeHeadDialog";
export { ContainerDialog } from "./panel/ContainerDialog";
export { SavePowerView } from "./rest/SavePowerView";
export { SaveRewardShowDialog } from "./rest/SaveRewardShowDialog";
export { SettingDialog } from "./settings/SettingDialog";
export { ShowWebView } from "./settings/ShowWebView";
