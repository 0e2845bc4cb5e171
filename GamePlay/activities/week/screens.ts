export { BigBannerShowDialog } from "./BigBannerShowDialog";
export { SevenLoginView } from "./SevenLoginView";
