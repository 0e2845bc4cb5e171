import { register } from "#main/registry";
import { ShowcaseDialog } from "./ShowcaseDialog";
import { ShowcaseHint } from "./ShowcaseHint";
import { ShowcaseView } from "./ShowcaseView";

const { views } = register({ views: { ShowcaseView, ShowcaseDialog, ShowcaseHint } });
type V = typeof views;
declare module "#main/registry" {
  interface Views extends V {}
}
