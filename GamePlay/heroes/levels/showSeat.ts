/*
 * Fills one free seat with the newcomer who is due next, or with an invitation when nobody is left
 * to come. Both branches set the same three parts of the cell, so a seat can be drawn again for
 * somebody else.
 */
import { tab } from "#content/tab";
import type { Component } from "#engine/Component";
import type { Ui } from "#engine/prefab";
import { format, I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { jumpTo } from "#shared/jumps";
import { heroFacePath } from "#uikit/icons/faceLook";
import type { emptySeat } from "../parts";
import type { Newcomer } from "./newcomers";

/** Somebody who is on the way stands in the shade; a tap leads to whoever is there already. */
export function showSeat(free: Component, cell: Ui<ReturnType<typeof emptySeat>>, next: Newcomer | undefined): void {
  // Only a newcomer without a stage number is in the chest. In the other cases undefined is passed
  // in place of a handler.
  free.onTap(next && !next.stage ? () => jumpTo("chest") : undefined);
  if (next) {
    const { heroId, stage } = next;
    cell.next.show({ face: heroFacePath(heroId), quality: tab.heroBase[heroId]!.qu, dark: true });
    cell.nextName.text = HeroesUtils.nameOf(heroId);
    cell.when.text = stage ? format(I18N("第{0}关来上班"), stage) : I18N("正睡在下一个宝箱里 ›");
  } else {
    cell.next.clear();
    cell.nextName.text = I18N("空工位");
    cell.when.text = I18N("谁有空谁来坐");
  }
}
