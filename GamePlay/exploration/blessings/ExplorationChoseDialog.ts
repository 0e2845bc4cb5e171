import { NIGHT_COINS } from "#content/items";
import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { screen } from "#engine/screen";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { ItemEnum } from "#shared/ConstUtils";
import { heroFacePath } from "#uikit/icons/faceLook";
import { itemPicture } from "#uikit/icons/itemLook";
import { Whereabouts } from "../models/RunCrew";
import type prefab from "./ExplorationChoseDialog.prefab";

/** On low screens cards are shorter, and the people on the roof smaller. */
const [HIGH, CARD, SHORT] = [1480, 400, 344];
const CROWD = 0.72;
/** Half of the main button, and what it keeps free at the edges. */
const [BUTTON, EDGE] = [140, 16];
const [REST, CHOSEN] = [0.95, 1.08];
/** From one card to the next. */
const [PITCH, ASIDE] = [242, 14];
const states = { [Whereabouts.Out]: "累倒了", [Whereabouts.Bench]: "备战中", [Whereabouts.Team]: "已上阵" } as const;

/** Granny Bun serves blessings: at the start, and after every victory. */
export class ExplorationChoseDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("ExplorationModel");
  /** What is offered is gone with it. */
  private readonly begun = this.model.runId;
  private readonly initial =
    this.model.getInitialSelectTimes() < this.model.getInitialMaxSelectTimes() && !this.waiting;
  private made = 0;
  private granted = 0;
  /** The card that the player has tapped. */
  private picked = -1;

  /** Cards after a fight come before those of the start. */
  private get waiting(): boolean {
    return !!this.model.getData().blessEntryInfo?.randEntries?.length;
  }
  private get offer(): readonly number[] {
    const { randInitialEntries = [], randEntries = [] } = this.model.getData().blessEntryInfo ?? {};
    return this.initial ? randInitialEntries : randEntries;
  }
  private get cards() {
    return [this.ui.card1, this.ui.card2, this.ui.card3];
  }

  override oninit(): void {
    const { ui, model, initial } = this;
    const { selectTimes = 0, ownSelectTimes = 0 } = model.getData().blessEntryInfo ?? {};
    this.made = initial ? model.getInitialSelectTimes() : selectTimes;
    this.granted = initial ? model.getInitialMaxSelectTimes() : ownSelectTimes;
    ui.coins.icon = itemPicture(NIGHT_COINS);
    ui.coins.show(getModel("ItemModel").getItemNumById(ItemEnum.RogueCoin));
    ui.bag.node.parent!.visible = !initial;
    if (initial) ui.who.node.replace({ left: 16 });
    ui.bag.onTap(() => ShowDialog("exploration", "ExplorationBlessBagDialog"));
    for (const [i, card] of this.cards.entries()) card.onTap(() => this.pick(i));
    ui.take.onTap(() => this.take());
    this.resize();
    this.keepDrawn(() => this.updateBless(), "ExplorationModel");
    // Nothing to choose from is no reason to stand here.
    if (!this.offer.length) this.delayCall(1, () => this.close(), 1);
  }
  override resize(): void {
    const { cards, stall, gang } = this.ui;
    const low = screen.h < HIGH;
    cards.node.replace({ h: low ? SHORT : CARD });
    for (const card of this.cards) card.short = low;
    stall.node.replace({ y: low ? SHORT - CARD : 0 });
    gang.node.scale = low ? CROWD : 1;
    gang.node.replace({ y: low ? (-424 * (1 - CROWD)) / 2 : 0 });
  }

  private updateBless(): void {
    const { ui, offer } = this;
    if (this.model.runId !== this.begun) return this.close();
    ui.title.text = `${Lang("ROGUE_TEXT_27")} ${this.made}/${this.granted}`;
    ui.hint.text = Lang("ROGUE_TEXT_96");
    for (const [i, card] of this.cards.entries()) {
      const id = offer[i];
      card.node.parent!.visible = !!id;
      if (id) card.show({ id, offered: true });
    }
    if (offer[this.picked]) this.pick(this.picked);
    else this.suggest();
  }
  /** Until the player taps one, the best stands out: it completes a menu, or helps most heroes. */
  private suggest(): void {
    const { offer, model, ui } = this;
    const helped = offer.map((id) => (this.completes(id) ? Infinity : model.getChoseHeros(id).length));
    this.picked = -1;
    this.raise(helped.indexOf(Math.max(...helped)));
    ui.take.visible = false;
    ui.hint.visible = true;
  }
  private pick(i: number): void {
    const { ui } = this;
    this.picked = i;
    this.raise(i);
    ui.take.visible = true;
    ui.hint.visible = false;
  }
  private raise(i: number): void {
    const { ui } = this;
    const id = this.offer[i] ?? 0;
    for (const [n, card] of this.cards.entries()) {
      card.chosen = n === i;
      // The outer ones keep clear of the edge.
      card.node.parent!.replace({ left: n * PITCH + (n === i ? (1 - n) * ASIDE : 0) });
      card.node.parent!.scale = n === i ? CHOSEN : REST;
      card.node.parent!.z = n === i ? 1 : 0;
    }
    ui.who.visible = !!id;
    const combo = !!id && this.completes(id);
    if (combo && !ui.combo.visible) playClip(ui.combo.node, "pop");
    ui.combo.visible = combo;
    if (!id) return;
    const most = screen.w / 2 - BUTTON - EDGE;
    const x = Math.min(Math.max((i - 1) * PITCH, -most), most);
    ui.take.node.replace({ x });
    ui.combo.node.replace({ x });
    this.showHelped(id);
  }
  /** It is the last one of its menu. */
  private completes(id: number): boolean {
    const group = tab.rogueBless[id]!.group ?? 0;
    const all = tab.rogueBlessSuit[group]?.condition ?? [];
    const here = this.model.membersOf(group);
    return !here.includes(id) && here.length + 1 === all.length;
  }
  private showHelped(id: number): void {
    const { ui, model } = this;
    const heroes = model.getChoseHeros(id);
    ui.whom.text = Lang(heroes.length ? "ROGUE_TEXT_94" : "ROGUE_TEXT_93");
    ui.heroes.show(heroes, ({ face, state }, { id, type }) => {
      face.show({ face: heroFacePath(id), quality: tab.heroBase[id]!.qu, dark: type === Whereabouts.Out });
      state.text = I18N(states[type as Whereabouts.Team]);
    });
  }

  private take(): void {
    const { ui } = this;
    const id = this.offer[this.picked]!;
    send("RogueServer", "SelectBlessEntry", { id, init: this.initial }, ({ code }) => {
      // Whoever is refused again and again must be able to leave.
      if (code !== RET.Success) return void (ui.close.visible = true);
      this.made++;
      this.suggest();
      ShowDialog("exploration", "ExplorationGetDialog", { id }, undefined, () => {
        this.model.showPowerChange_Exp(undefined, false, id);
        if (this.made >= this.granted || !this.offer.length) this.close();
      });
    });
  }
}
