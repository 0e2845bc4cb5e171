export { ServerGroupView } from "./ServerGroupView";
export { ServerInfoDialog } from "./ServerInfoDialog";
