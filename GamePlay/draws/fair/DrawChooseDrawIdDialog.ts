import { tab } from "#content/tab";
import type { HeroPool } from "#content/tables/draws/cardConfig";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { heroFacePath } from "#uikit/icons/faceLook";
import { getItemCfg } from "#uikit/itemRows";
import { dialogWd1_1 } from "#uikit/openPopups";
import type prefab from "./DrawChooseDrawIdDialog.prefab";
import { campOdds, campPool, orderOn } from "./fairRules";

const ORDERS = [1, 2, 3, 4];
/** So many of them look out of the stand, the best first. */
const FACES = 2;

/** Whose day it is: today's camp is golden, tomorrow's is marked, and whoever can't wait pays. */
export class DrawChooseDrawIdDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const [now] = getModel("DrawModel").getGropDrawId();
    const next = orderOn(getModel("UserModel").serverOpenDay + 1);
    this.ui.stands.show(
      ORDERS.map(campPool),
      (cell, { id, order = 1, priceCg: [item, count] = [0, 0] }) => {
        const { icon, name } = tab.camp[order]!;
        const chosen = id === now;
        cell.ground.pic = chosen ? "tex/ui/panel/stripDone" : "tex/ui/panel/card";
        cell.emblem.pic = `tex/ui/icon/${icon}`;
        cell.camp.text = I18N(name);
        cell.faces.show(campOdds()[id]!.showT.flat().slice(0, FACES), ({ face }, hero) => {
          face.pic = heroFacePath(hero);
        });
        cell.today.visible = chosen;
        cell.choose.visible = !chosen;
        cell.choose.show({
          text: I18N("换它"),
          icon: `tex/ui/item/${getItemCfg(item)!.icon}`,
          cost: count,
          enough: getModel("ItemModel").getItemNumById(item) >= count,
          color: "second",
        });
        cell.tomorrow.visible = order === next;
      },
      { choose: (pool) => this.ask(pool) },
    );
    this.tick();
    this.delayCall(1000, () => this.tick());
  }
  private tick(): void {
    const left = DateTool.getTiming(DateTool.getTime24() - getModel("UserModel").getServerTime());
    for (const cell of this.ui.stands.cells) cell.left.text = left;
  }

  private ask({ id, order = 1, priceCg: [item, count] = [0, 0] }: HeroPool): void {
    dialogWd1_1({
      title: I18N("阵营切换"),
      descType: 3,
      desc: {
        desc1: I18N("是否花费"),
        desc2: format(Lang("CARDDRAW_CAMP_CHANGE_1"), count, I18N(tab.camp[order]!.name)),
      },
      itemId: item,
      callback1: () => {
        if (getModel("ItemModel").getItemNumById(item) < count) return ShowTips(I18N("道具不足"));
        ask("DrawServer", "HeroReplace", { id }, () => this.close());
      },
    });
  }
}
