export { BoxMainTabView } from "./BoxMainTabView";
export { BoxMainView } from "./BoxMainView";
