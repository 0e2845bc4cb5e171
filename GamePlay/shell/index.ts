/*
 * Puts the shell together while the program loads. It makes the pieces known to the builder, hands
 * models, server, views and doors to the feature registry, and hooks in the top bar. All this is a
 * side effect of the import, so it must be imported before anything builds or opens one of them.
 */
import "./textStyles";
import { registerKinds } from "#engine/build";
import { viewHooks } from "#main/viewHooks";
import { feature } from "../feature";
import { AdShowDialog } from "./boards/AdShowDialog";
import { doors } from "./doors";
import { BattleAutoDialog } from "./hud/BattleAutoDialog";
import { BattleUIView } from "./hud/BattleUIView";
import { BigWaveDialog } from "./hud/BigWaveDialog";
import { BossLine } from "./hud/BossLine";
import { Edge } from "./hud/Edge";
import { EdgePlace } from "./hud/EdgePlace";
import { TaskStrip } from "./hud/TaskStrip";
import { LanguageConfirm } from "./language/LanguageConfirm";
import { LanguageDialog } from "./language/LanguageDialog";
import { MainView } from "./main/MainView";
import { NoticeLayer } from "./notices/NoticeLayer";
import { SysNoticeModel } from "./notices/SysNoticeModel";
import { SysNotifyModel } from "./notices/SysNotifyModel";
import { SystemServer } from "./notices/SystemServer";
import { BottomBtn } from "./tabs/BottomBtn";
import { Ticker } from "./ticker/Ticker";
import { createTopBar } from "./topBar/createTopBar";
import { MoraleBadge } from "./topBar/MoraleBadge";
import { TopEntry } from "./topBar/TopEntry";
import { TopUserInfo } from "./topBar/TopUserInfo";
import { SystemOpenModel } from "./unlocks/SystemOpenModel";
import { SystemOpenView } from "./unlocks/SystemOpenView";

/**
 * The shorthand keys are the kinds under which the builder knows these classes, so a renamed class
 * also changes its kind.
 */
const pieces = { BossLine, Edge, EdgePlace, MoraleBadge, TaskStrip, Ticker, TopEntry };
type Registered = typeof pieces;
/**
 * Merged into the engine's interface, the list that is registered at run time also types the
 * prefabs; a new piece needs no second entry.
 */
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);

export const models = { SysNoticeModel, SysNotifyModel, SystemOpenModel };
export const views = {
  AdShowDialog,
  BattleAutoDialog,
  BattleUIView,
  BigWaveDialog,
  BottomBtn,
  LanguageConfirm,
  LanguageDialog,
  MainView,
  NoticeLayer,
  SystemOpenView,
  TopUserInfo,
};

feature({ models, servers: { SystemServer }, views, doors });
viewHooks.createTopBar = createTopBar;
