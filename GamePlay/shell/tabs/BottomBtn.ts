import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { type AnyView, BaseLayer, ShowTips } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { viewHooks } from "#main/viewHooks";
import type { SC_ListGuild } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import type { BarTab } from "#uikit/pieces/BarTab";
import type { Red } from "#uikit/pieces/small";
import { nameButton } from "../../guide/buttons";
import { callBehind } from "../hub/rooms";
import type { Call } from "../hud/Calls";
import { addLayer, Z } from "../main/layers";
import type { TopNodeData } from "../topBar/record";
import type prefab from "./BottomBtn.prefab";
import type { BottomTabLayer } from "./BottomTabLayer";
import { type LayerName, lockOf, tabs } from "./tabs";

/** Tabs to which a new player is led, from 0. */
const guided = [
  [0, "fight"],
  [1, "player"],
  [3, "chest"],
] as const;

/** The screen whose foot it is. */
interface Host extends AnyView {
  showBattleView(): void;
  hideBattleView(): void;
}

/** The main screen's six tabs: the battle, and a layer for each of the others, made when it is first wanted. */
export class BottomBtn extends BaseLayer<typeof prefab> {
  /** The chosen tab, from 1. */
  curIndex = 1;
  /** The one that the player has tapped, until it opens: it may have to ask the server first. */
  private wanted = 0;
  private readonly layerTab = new Map<string, BottomTabLayer>();
  private readonly reds: Red[] = tabs.map(() => false);

  private get buttons(): readonly BarTab[] {
    const { tab1, tab2, tab3, tab4, tab5, tab6 } = this.ui;
    return [tab1, tab2, tab3, tab4, tab5, tab6];
  }
  private get host(): Host {
    return this.parentView as Host;
  }
  get isInBattleLayer(): boolean {
    return this.curIndex === 1;
  }
  /** The key of the chosen tab's feature; none for the battle. */
  getCurrentView(): string {
    return tabs[this.curIndex - 1]!.key;
  }
  getCurrentLayer(): BottomTabLayer | undefined {
    return this.layerTab.get(this.getCurrentView());
  }

  override oninit(): void {
    for (const [i, button] of this.buttons.entries()) {
      button.node.ignoreSound = true;
      button.onTap(() => {
        AudioManager.playSound(lockOf(tabs[i]!) === undefined ? "sound/tab" : "sound/refuse");
        this.gotoLayer(i + 1);
      });
    }
    this.updateBottomLock();
    this.delayCall(1000, () => this.callOut());
    for (const [i, name] of guided)
      nameButton(this, name, () => (this.curIndex === i + 1 ? undefined : this.buttons[i]!.node));
  }

  /** On the street its own line says this. */
  get calls(): Call[] {
    const game = callBehind("game");
    const row = game && SystemUtils.getSystemCfg(game.key)!;
    const isWar = getModel("UnionGvgModel").callsForHelp;
    return [
      ...(row ? [{ title: Lang(row.name), text: game.text, open: () => SystemUtils.systemJump(row.id) }] : []),
      ...(isWar ? [{ title: I18N("商会战"), text: I18N("正在开打！"), open: () => this.gotoLayer(6) }] : []),
    ];
  }
  /** Behind every other tab words stand on the tab that calls. */
  private callOut(): void {
    const { says, said, war } = this.ui;
    const view = this.getCurrentView();
    const gvg = getModel("UnionGvgModel");
    if (view === "union") gvg.setGvgBatlleQipaoF();
    const text = this.isInBattleLayer || view === "game" ? undefined : callBehind("game")?.text;
    says.visible = !!text;
    said.text = text ?? "";
    war.visible = !this.isInBattleLayer && view !== "union" && gvg.callsForHelp;
  }

  /** At every stage's start: what has opened meanwhile. */
  updateBottomLock(): void {
    for (const i of tabs.keys()) this.refresh(i);
  }
  private refresh(i: number): void {
    const tab = tabs[i]!;
    const locked = lockOf(tab) !== undefined;
    const chosen = i === this.curIndex - 1;
    const red = !locked && this.reds[i];
    this.buttons[i]!.show({
      name: I18N(tab.name),
      icon: tab.icon,
      chosen,
      locked,
      red,
      glows: tab.glows && !chosen && !!red,
      last: i === tabs.length - 1,
    });
  }
  showRed(key: string, red: Red): void {
    const i = tabs.findIndex((tab) => tab.key === key);
    if (i < 0 || this.reds[i] === red) return;
    this.reds[i] = red;
    this.refresh(i);
  }
  /** Where news of a feature flies to; nothing while its tab is closed. */
  getButton(key: string): Node | undefined {
    const i = tabs.findIndex((tab) => tab.key === key);
    return i < 0 || lockOf(tabs[i]!) !== undefined ? undefined : this.buttons[i]!.ui.icon.node;
  }
  /** Chests that drop fly there. */
  getBoxIcon(): Node {
    return this.ui.tab4.ui.icon.node;
  }

  /** As a tap on that tab does. `jumpData`: which part of the layer. */
  gotoLayer(index: number, jumpData?: unknown): void {
    const tab = tabs[index - 1];
    if (!tab) return ShowTips(I18N("功能未开启"));
    const lock = lockOf(tab);
    if (lock !== undefined) return ShowTips(lock);
    this.wanted = index;
    // An answer can come after the player has gone elsewhere, or twice to whoever tapped twice.
    const open = lastDoor((list?: SC_ListGuild) => this.wanted === index && this.open(index, jumpData, list));
    if (tab.ask) tab.ask(open);
    else open();
  }
  private open(index: number, jumpData: unknown, unions?: SC_ListGuild): void {
    const tab = tabs[index - 1]!;
    this.wanted = 0;
    this.choose(index);
    this.refreshTop();
    if (tab.layer)
      this.showLayer(tab.key, tab.layer, (layer, isNew) => {
        if (isNew) layer.initData?.({ parentView: this.host, jumpData });
        else layer.updateView?.(null, jumpData);
        this.refreshTop();
        if (unions) layer.bottomServerBackUP?.(unions.guilds, unions.nextIndex);
      });
    else this.host.showBattleView();
    viewHooks.activeNotice(this.host.showNotice(), this.host.noticePosOffset());
  }
  /** A layer may have a record of its own, which changes with its parts. */
  override getTopNodeData(): TopNodeData {
    return this.getCurrentLayer()?.getTopNodeData() ?? tabs[this.curIndex - 1]!.top;
  }
  private refreshTop(): void {
    this.host.refreshTopNode(null, this.getTopNodeData());
  }
  private showLayer(key: string, name: LayerName, fill: (layer: BottomTabLayer, isNew: boolean) => void): void {
    this.host.hideBattleView();
    const made = this.layerTab.get(key);
    if (made) {
      made.rootNode.visible = true;
      return fill(made, false);
    }
    addLayer(this.host, name, Z.tabs, (layer: BottomTabLayer) => {
      this.layerTab.set(key, layer);
      // The player may have gone on while it loaded.
      layer.rootNode.visible = this.getCurrentView() === key;
      layer.onBuilt = () => fill(layer, true);
    });
  }
  private choose(index: number): void {
    const shown = this.getCurrentLayer();
    if (shown) {
      shown.hide?.();
      shown.rootNode.visible = false;
    }
    if (index === this.curIndex) return;
    const before = this.curIndex - 1;
    this.curIndex = index;
    this.refresh(before);
    this.refresh(index - 1);
    const icon = this.buttons[index - 1]!.ui.icon.node;
    stopTweens(icon);
    icon.scale = 0.7;
    tween(icon).to(0.15, { scale: 1.1 }).to(0.1, { scale: 1 }).start();
  }

  override update(dt: number): void {
    for (const layer of this.layerTab.values()) layer.update?.(dt);
  }
}
