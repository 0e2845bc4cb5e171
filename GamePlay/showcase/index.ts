/*
 * Registers the showcase's screens, dialog and hint as a feature.
 */
import { feature } from "../feature";
import { CellsView } from "./CellsView";
import { CounterView } from "./CounterView";
import { PiecesView } from "./PiecesView";
import { ShowcaseDialog } from "./ShowcaseDialog";
import { ShowcaseHint } from "./ShowcaseHint";
import { ShowcaseView } from "./ShowcaseView";

/**
 * The keys are the names by which they are opened, as in `ShowDialog("showcase",
 * "ShowcaseDialog")`.
 */
export const views = { CellsView, CounterView, PiecesView, ShowcaseView, ShowcaseDialog, ShowcaseHint };

feature({ views });
