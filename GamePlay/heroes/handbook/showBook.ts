/*
 * Writes the state of the handbook model into the head made by `bookHead`. `share` turns per mille
 * into a percentage with its sign, so 25 reads +2.5%, and the award dialog uses it too.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { shortNumber, written } from "#uikit/numbers";
import type { bookHead } from "./parts";

/** Nothing adds nothing. */
export const share = (perMille: number): string => `+${written(perMille / 10)}%`;

/**
 * The bar follows the current level, the bottle the way to the next award, so the two may differ.
 * At the last level `need` is 0 and words replace the bar's numbers.
 */
export function showBook(ui: Ui<ReturnType<typeof bookHead>>): void {
  const book = getModel("GuidBookModel");
  const { level, exp } = book.getData();
  const need = tab.handbook[level]?.exp ?? 0;
  const { atk, hp } = book.getBookAttr(level);
  // Without a level, the same method is read for the shares from awards.
  const { atkPro, hpPro } = book.getBookAttr();
  ui.bookLevel.text = format(I18N("等级 {0}"), level);
  ui.progress.show(exp, need, need ? undefined : I18N("已满级"));
  ui.bookAtk.text = shortNumber(atk);
  ui.bookHp.text = shortNumber(hp);
  ui.bookAtkPro.text = share(atkPro);
  ui.bookHpPro.text = share(hpPro);
  ui.bottle.show(book.getAwardShare(), book.getHasRewardNum());
}
