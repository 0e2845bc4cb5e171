import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { format, I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { heroFacePath } from "#uikit/icons/faceLook";
import type { emptySeat } from "../parts";
import type { Newcomer } from "./newcomers";

/** Somebody who is on the way stands in the shade. */
export function showSeat(cell: Ui<ReturnType<typeof emptySeat>>, next: Newcomer | undefined): void {
  if (next) {
    const { heroId, stage } = next;
    cell.next.show({ face: heroFacePath(heroId), quality: tab.heroBase[heroId]!.qu, dark: true });
    cell.nextName.text = HeroesUtils.nameOf(heroId);
    cell.when.text = format(I18N("第{0}关来上班"), stage);
  } else {
    cell.next.clear();
    cell.nextName.text = I18N("空工位");
    cell.when.text = I18N("谁有空谁来坐");
  }
}
