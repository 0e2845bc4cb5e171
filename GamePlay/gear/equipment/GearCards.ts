/*
 * Opens, shows and refreshes the card layers registered in gearCards, and announces cards that
 * have newly opened. A card, its holder and its layer share one index across gearCards, places and
 * layers, so the owner must pass the holders in the order of the card places. When show runs
 * again, existing layers are told to refresh rather than made anew.
 */
import { tab } from "#content/tab";
import type { Component } from "#engine/Component";
import { type AnyView, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { SystemUtils } from "#shared/SystemUtils";
import { type CardLayer, type GearCard, gearCards } from "./cardList";

/** Far enough to see the cards, wherever the screen ends. */
const DOWN = 1000;

/** The cards of whoever is looked at, each in its holder. */
export class GearCards {
  private readonly layers: (CardLayer | undefined)[] = [];
  /** What the server may not have heard yet. */
  private readonly told = new Set<number>();

  constructor(
    private readonly view: AnyView & { heroId: number },
    private readonly places: readonly Component[],
    private readonly scrollTo: (offset: number) => void,
  ) {}

  /**
   * A hidden card leaves a gap instead of dropping out, so the positions still match the holders.
   */
  private get shown(): (GearCard | undefined)[] {
    return gearCards.map((card) => (card?.hidden?.(this.view.heroId) ? undefined : card));
  }
  get any(): boolean {
    return this.shown.some((card) => card);
  }
  show(): void {
    for (const [i, card] of this.shown.entries()) {
      const place = this.places[i]!;
      place.visible = !!card;
      if (!card) continue;
      if (this.layers[i]) this.layers[i].refreshData?.();
      else this.make(i, card, place);
    }
  }
  private make(i: number, { group, layer }: GearCard, place: Component): void {
    // Remembered once it exists, so that the next show refreshes it.
    const made = (created: CardLayer) => {
      this.layers[i] = created;
      this.view.mountLayer(created);
    };
    ViewManager.Instance().CreatePanelLayer(group, layer, made, { view: this.view }, (root) => {
      root.place = { t: "box", w: "fill", h: "fill" };
      place.node.add(root);
    });
  }

  /** Tells once of each card that has opened for this hero; the news flies there. */
  tellNews(): void {
    const { heroId } = this.view;
    const i = gearCards.findIndex((card) => {
      if (!card || !heroId) return false;
      const [open, , row] = SystemUtils.checkSystemOpen(card.system, heroId);
      return open && !this.told.has(row!.id) && !getModel("UserModel").getSystemOpenAniStatus(row!.id);
    });
    if (i < 0) return;
    const systemOpen = tab.systemOpen[SystemUtils.getSystemCfg(gearCards[i]!.system)!.id]!;
    // Marked before the dialog opens, since its callback searches again and must go on to the next
    // card. With both cards announced, a further search finds nothing and the chain ends.
    this.told.add(systemOpen.id);
    send("PlayerServer", "SaveSystemOpen", { ids: [systemOpen.id] });
    this.scrollTo(DOWN);
    const data = { systemOpen, flyNode: this.places[i]!.node };
    ShowDialog("systemOpen", "SystemOpenView", data, undefined, () => this.tellNews());
  }
}
