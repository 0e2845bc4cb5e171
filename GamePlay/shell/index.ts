import "./textStyles";
import { registerKinds } from "#engine/build";
import { getModel } from "#main/ModelManager";
import { register } from "#main/registry";
import { I18N } from "#main/text";
import { viewHooks } from "#main/viewHooks";
import { BattleAutoDialog } from "./hud/BattleAutoDialog";
import { BattleUIView } from "./hud/BattleUIView";
import { Edge, EdgePlace } from "./hud/Edge";
import { openSpeedUp } from "./hud/openSpeedUp";
import { addSideEntry } from "./hud/sideEntries";
import { TaskStrip } from "./hud/TaskStrip";
import { MainView } from "./main/MainView";
import { BottomBtn } from "./tabs/BottomBtn";
import { createTopBar } from "./topBar/createTopBar";
import { TopEntry } from "./topBar/TopEntry";
import { TopUserInfo } from "./topBar/TopUserInfo";
import "./jumpsOfTabs";

const pieces = { Edge, EdgePlace, TaskStrip, TopEntry };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);

const { views } = register({ views: { BattleAutoDialog, BattleUIView, BottomBtn, MainView, TopUserInfo } });
type V = typeof views;
declare module "#main/registry" {
  interface Views extends V {}
}

viewHooks.createTopBar = createTopBar;

addSideEntry({
  key: "auto",
  side: "left",
  order: 20,
  icon: "tex/ui/icon/speed",
  disc: "blue",
  name: () => I18N("加速"),
  red: () => getModel("BattleModel").getAutoBattleRed(),
  open: openSpeedUp,
});
