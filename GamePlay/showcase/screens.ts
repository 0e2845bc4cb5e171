export { CellsView } from "./CellsView";
export { CounterView } from "./CounterView";
export { HostsView } from "./HostsView";
export { LinesView } from "./LinesView";
export { PiecesView } from "./PiecesView";
export { ShowcaseDialog } from "./ShowcaseDialog";
export { ShowcaseHint } from "./ShowcaseHint";
export { ShowcaseView } from "./ShowcaseView";
