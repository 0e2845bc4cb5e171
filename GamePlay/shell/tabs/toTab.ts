// The ways to what stands behind the tabs of the main screen.
import { ViewManager } from "#main/ViewManager";
import type { Jump } from "#shared/jumps";
import type { MainView } from "../main/MainView";

/** `part` makes of a jump's data what the tab is told to open in itself. */
export const toTab =
  (tab: number, part: (data: any) => unknown = () => undefined): Jump =>
  (_row, data) => {
    const views = ViewManager.Instance();
    views.returnMain();
    (views.getCurView() as unknown as MainView).bottomUiNode.gotoLayer(tab, part(data));
  };
/** For the heroes screen, whose tabs have tabs. */
export const asJump = (data: unknown) => ({ jump: data });
