export { CellsView } from "./CellsView";
export { CounterView } from "./CounterView";
export { LinesView } from "./LinesView";
export { ModesView } from "./ModesView";
export { PiecesView } from "./PiecesView";
export { ShowcaseDialog } from "./ShowcaseDialog";
export { ShowcaseHint } from "./ShowcaseHint";
export { ShowcaseView } from "./ShowcaseView";
