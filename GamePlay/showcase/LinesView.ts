/*
 * Shows one hero on the stage, two visits with their gifts and the whole strip of rewards, all
 * from the fixed lists below.
 */
import { BOLTS, DIAMONDS, GOLD, GROCERIES, MEDALS, TEA } from "#content/items";
import { BaseView } from "#main/BaseView";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { Price } from "#shared/itemRules";
import { IconUtils } from "#uikit/IconUtils";
import type prefab from "./LinesView.prefab";

const gifts: Price[] = [
  [GOLD, 20_000],
  [DIAMONDS, 50],
  [MEDALS, 20],
  [TEA, 3],
  [103111, 5],
  [GROCERIES, 1],
  [BOLTS, 9],
];
/**
 * `most` cuts the gifts from the front: the first visit gets gold and diamonds, the second all
 * seven, so a short strip stands above a long one.
 */
const visits = [
  { hero: 103, most: 2 },
  { hero: 111, most: gifts.length },
];

/** What stands side by side in cards, lists and dialogs. */
export class LinesView extends BaseView<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    ui.who.show("tex/hero/courier");
    ui.visits.show(visits, (row, { hero, most }) => {
      IconUtils.updateCommanderIcon(row.face, { itemId: hero });
      row.name.text = HeroesUtils.nameOf(hero);
      row.gifts.show(gifts.slice(0, most));
    });
    ui.rewards.show(gifts);
  }
}
