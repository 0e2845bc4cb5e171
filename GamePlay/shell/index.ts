import "./textStyles";
import { registerKinds } from "#engine/build";
import { getModel } from "#main/ModelManager";
import { register } from "#main/registry";
import { I18N } from "#main/text";
import { viewHooks } from "#main/viewHooks";
import { DateTool } from "#uikit/DateTool";
import { BattleAutoDialog } from "./hud/BattleAutoDialog";
import { BattleUIView } from "./hud/BattleUIView";
import { BigWaveDialog } from "./hud/BigWaveDialog";
import { Edge, EdgePlace } from "./hud/Edge";
import { Newcomers } from "./hud/Newcomers";
import { openSpeedUp } from "./hud/openSpeedUp";
import { addSideEntry } from "./hud/sideEntries";
import { speedUpLeft } from "./hud/speed";
import { TaskStrip } from "./hud/TaskStrip";
import { MainView } from "./main/MainView";
import { SysNotifyModel } from "./notices/SysNotifyModel";
import { SystemServer } from "./notices/SystemServer";
import { watchRedDot } from "./redDots/notices";
import { BottomBtn } from "./tabs/BottomBtn";
import { createTopBar } from "./topBar/createTopBar";
import { MoraleBadge } from "./topBar/MoraleBadge";
import { TopEntry } from "./topBar/TopEntry";
import { TopUserInfo } from "./topBar/TopUserInfo";
import { SystemOpenModel } from "./unlocks/SystemOpenModel";
import { SystemOpenView } from "./unlocks/SystemOpenView";
import "./jumpsOfTabs";

const pieces = { Edge, EdgePlace, MoraleBadge, Newcomers, TaskStrip, TopEntry };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);

const { models, servers, views } = register({
  models: { SysNotifyModel, SystemOpenModel },
  servers: { SystemServer },
  views: { BattleAutoDialog, BattleUIView, BigWaveDialog, BottomBtn, MainView, SystemOpenView, TopUserInfo },
});
type M = typeof models;
type S = typeof servers;
type V = typeof views;
declare module "#main/registry" {
  interface Models extends M {}
  interface Servers extends S {}
  interface Views extends V {}
}

viewHooks.createTopBar = createTopBar;

addSideEntry({
  key: "auto",
  side: "left",
  order: 20,
  icon: "tex/ui/icon/speed",
  disc: "blue",
  name: () => (speedUpLeft() ? DateTool.getTiming(speedUpLeft()) : I18N("加速")),
  open: openSpeedUp,
});
watchRedDot({
  icon: "auto",
  changeModels: ["BattleModel"],
  detectFuc: () => getModel("BattleModel").getAutoBattleRed(),
});
