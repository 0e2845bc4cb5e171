/*
 * Draws the card of a hero's own item in the dressing room, from the state and level that
 * stateOf() gives. A hero whose item exists gets its picture, name, level and stars, even while it
 * sleeps or is locked; otherwise the card is cleared and bears a general name. The line at the
 * bottom comes from words(), with the system's own tip as the fallback.
 */
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { FreshLayer } from "#uikit/FreshLayer";
import type { GearCardData } from "../equipment/cardList";
import { ExclusiveState } from "./ExclusiveModel";
import type prefab from "./OwnItemCardLayer.prefab";
import { openOwnItem, ownItemLook, ownItemStats, sleeps, stateOf, whyNot } from "./ownItem";

const { NotOpen, None, Lock, CanActive } = ExclusiveState;

/** In the dressing room: the item that only the hero on the rug can have. */
export class OwnItemCardLayer extends FreshLayer<typeof prefab, GearCardData> {
  protected draw(): void {
    const { ui } = this;
    const { heroId } = this.inData.view;
    const [state, level] = stateOf(heroId);
    const [, , , tip = ""] = SystemUtils.checkSystemOpen("exclusive", heroId);
    // This compares by the order of ExclusiveState, as sleeps() does, so moving a member of that
    // enum changes what the card shows.
    const there = state > None;
    ui.plus.visible = false;
    ui.lock.visible = state === NotOpen || state === Lock;
    ui.grown.visible = there && !sleeps(state);
    ui.red.show(getModel("ExclusiveModel").red(heroId));
    // openOwnItem() returns silently for NotOpen, so the tip has to be shown from here.
    ui.card.onTap(() => (state === NotOpen ? ShowTips(tip) : openOwnItem(heroId)));
    if (there) {
      const { name, style, pic, quality, stars } = ownItemLook(heroId);
      ui.thing.show({ icon: pic, quality });
      ui.name.text = name;
      ui.name.style = style;
      ui.level.text = `Lv.${level}`;
      ui.stars.show(stars);
    } else {
      ui.thing.clear();
      ui.name.text = I18N("专属物品");
      ui.name.style = "heading";
    }
    // For NotOpen words() gives undefined, and the tip about opening the system takes its place.
    ui.worth.text = this.words(state) ?? tip;
  }
  /** What it does, how it is, or what it waits for. */
  private words(state: ExclusiveState): string | undefined {
    const { heroId } = this.inData.view;
    // sleeps() is a plain <= on the enum and would answer for lower states as well, so NotOpen,
    // None and Lock are dealt with before it.
    if (state === NotOpen) return undefined;
    if (state === None) return Lang("EXCLUSIVE_NONE");
    if (state === Lock) return whyNot(heroId, state);
    if (sleeps(state)) return Lang(state === CanActive ? "EXCLUSIVE_READY" : "EXCLUSIVE_ASLEEP");
    // The first stat stands for them all. Without next values, a hero on the team has the whole
    // value in brackets after the percentage.
    const [first] = ownItemStats(heroId, false);
    return first && `${first.name} ${first.value}`;
  }
}
