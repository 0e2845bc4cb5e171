export { ActBigWelfareDialog } from "./ActBigWelfareDialog";
export { ActJiJinGetDialog } from "./ActJiJinGetDialog";
export { ActKaiFuJiJinLayer } from "./ActKaiFuJiJinLayer";
export { ActKaiFuJiJinRewardDialog } from "./ActKaiFuJiJinRewardDialog";
