/*
 * Draws one pack as a lunch box: the tray by floorType, then name, worth, gifts and purchases
 * left, and at the end showWays for the ways to get it. The sold-out status is read once from the
 * model and decides the box's colour, the empty texts and the mark on the gifts.
 */
import { tab } from "#content/tab";
import type { CashGift } from "#content/tables/offers/cashGift";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { fitPicture } from "#uikit/pieces/fitPicture";
import { showRoleUseBattle } from "#uikit/trialBattle";
import type { lunchBox } from "./lunchBox";
import { showWays } from "./packDeals";
import { CashGiftStatus } from "./packRules";
import { leftText, worthText } from "./packTexts";
import { showGift } from "./showGift";

type Cell = Ui<ReturnType<typeof lunchBox>>;
const lacquers = { 1: "teal", 2: "purple", 3: "purple", 4: "red", 5: "teal", 6: "teal" } as const;
const MEAL = 174;
/** From the middle of the tray: one thing, and three on the podium. */
const ALONE: readonly [x: number, y: number, side: number][] = [[0, 0, 132]];
/**
 * Places are handed out in this order, so two goods stand side by side and the third takes the
 * middle.
 */
const PODIUM: typeof ALONE = [
  [-45, -18, 58],
  [45, -18, 58],
  [0, 26, 58],
];

/**
 * Type 4 shows a hero from goods[0] and no things; types 2 and 3 use the podium, where goods
 * beyond the third are not drawn. Other types show the first one alone. A picture in the row
 * replaces the icon and is fitted to 174 instead of the place's side.
 */
function showTray({ hero, podium, things }: Cell, { floorType, goods, picture }: CashGift): void {
  const isHero = floorType === 4;
  const isPodium = floorType === 2 || floorType === 3;
  hero.visible = isHero;
  podium.visible = isPodium;
  if (isHero) hero.pic = `tex/ui/heroCard/${tab.heroArt[tab.heroBase[goods[0]!]!.art]!.art}`;
  const places = isPodium ? PODIUM : ALONE;
  things.show(isHero ? [] : places.slice(0, goods.length), ({ thing }, [x, y, side], i) => {
    const id = goods[i]!;
    thing.pic = picture ?? (isPodium ? `tex/ui/item/${tab.treasure[id]!.icon}` : itemPicture(id));
    fitPicture(thing, picture ? MEAL : side);
    thing.node.replace({ x, y });
  });
}

export function showLunchBox(cell: Cell, openId: number, id: number): void {
  const row = tab.cashGift[id]!;
  const model = getModel("ActivityCashGiftModel");
  const isSoldOut = model.getShowStatusByOpenIdAndCashId(openId, id) === CashGiftStatus.SoldOut;
  cell.box.pic = `tex/packs/${isSoldOut ? "off" : lacquers[row.floorType]}`;
  showTray(cell, row);
  cell.trial.visible = !!row.showSkill;
  cell.trial.onTap(() => showRoleUseBattle(row.showSkill!));
  cell.name.text = Lang(row.name);
  const worth = isSoldOut ? "" : worthText(row);
  cell.worth.visible = !!worth;
  cell.yuan.text = worth;
  cell.gifts.show(row.gift, ({ gift }, price) => showGift(gift, price, isSoldOut));
  const left = model.getBuyNumByOpenIdAndCashId(openId, id);
  cell.left.text = isSoldOut ? "" : leftText(row, left, model.getBuyMaxNum(row));
  cell.soldOut.visible = isSoldOut;
  showWays(cell, openId, row);
}
