import { register } from "#main/registry";
import { CellsView } from "./CellsView";
import { CounterView } from "./CounterView";
import { PiecesView } from "./PiecesView";
import { ShowcaseDialog } from "./ShowcaseDialog";
import { ShowcaseHint } from "./ShowcaseHint";
import { ShowcaseView } from "./ShowcaseView";

const { views } = register({
  views: { CellsView, CounterView, PiecesView, ShowcaseView, ShowcaseDialog, ShowcaseHint },
});
type V = typeof views;
declare module "#main/registry" {
  interface Views extends V {}
}
