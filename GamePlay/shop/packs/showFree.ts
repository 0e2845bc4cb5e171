/*
 * Fills the place for a free pack: the first item of its gift, a button and a red dot. Whether it
 * was taken today comes from the model's status, and a tap hands the row to takePack.
 */
import { tab } from "#content/tab";
import type { Box } from "#engine/Sprite";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import type { Button } from "#uikit/pieces/Button";
import type { ItemCell } from "#uikit/pieces/cells";
import type { RedDot } from "#uikit/pieces/small";
import { takePack } from "./packDeals";
import { CashGiftStatus, isFreeGift } from "./packRules";

interface Free {
  free: Box;
  gift: ItemCell;
  take: Button;
  red: RedDot;
}
/** What costs nothing has a place of its own. */
export function showFree({ free, gift, take, red }: Free, openId: number, packs: readonly number[]): void {
  // Where several packs are free the last in the list is shown; without one the whole place is
  // hidden.
  const row = packs
    .map((pack) => tab.cashGift[pack]!)
    .filter(isFreeGift)
    .at(-1);
  free.visible = !!row;
  if (!row) return;
  const isTaken =
    getModel("ActivityCashGiftModel").getShowStatusByOpenIdAndCashId(openId, row.id) === CashGiftStatus.SoldOut;
  const [itemId, count] = row.gift[0]!;
  IconUtils.updateItem(gift, { itemId, count, click: 2, isGetSp: isTaken, hideNewSp: true });
  take.text = isTaken ? I18N("明天") : Lang("FREE");
  take.color = isTaken ? "off" : "main";
  take.onTap(() => takePack(openId, row));
  red.show(!isTaken);
}
