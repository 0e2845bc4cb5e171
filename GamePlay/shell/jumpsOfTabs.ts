// The ways to what stands behind the tabs of the main screen.
import { ViewManager } from "#main/ViewManager";
import { openSpeedUp } from "./hud/openSpeedUp";
import { type Jump, registerJumps } from "./jumps";
import type { MainView } from "./main/MainView";

/**
 * Makes a jump that returns to the main screen first and only then asks for the tab, for the cast
 * below holds only while the main view is the current one. `part` turns the jump's data into what
 * the tab is given; without it that is undefined.
 */
const toTab =
  (tab: number, part: (data: any) => unknown = () => undefined): Jump =>
  (_row, data) => {
    const views = ViewManager.Instance();
    views.returnMain();
    (views.getCurView() as unknown as MainView).bottomUiNode.gotoLayer(tab, part(data));
  };
const asJump = (data: unknown) => ({ jump: data });

registerJumps({
  open: toTab(1),
  player: toTab(2, asJump),
  weapon: toTab(2, asJump),
  heroHandbook: toTab(2, () => asJump({ 0: 0, 1: 2, 2: 0 })),
  chest: toTab(4, (data) => [0, data?.[1] ?? 0]),
  card: toTab(4, () => [1]),
  seniorCard: toTab(4, () => [1, 2]),
  treasureConfig: toTab(4, () => [2]),
  weaponYCard: toTab(4, () => [3]),
  game: toTab(5),
  union: toTab(6),
  auto(row) {
    toTab(1)(row);
    openSpeedUp();
  },
});
