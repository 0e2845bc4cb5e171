import { tab } from "#content/tab";
import type { HeroPool } from "#content/tables/draws/cardConfig";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { askInTurn } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { heroFacePath } from "#uikit/icons/faceLook";
import { heroPicture } from "#uikit/icons/heroPicture";
import { itemPicture } from "#uikit/icons/itemLook";
import { dialogWd1_1, showDiamondShopDialog } from "#uikit/openPopups";
import type prefab from "./DrawChooseDrawIdDialog.prefab";
import { campOdds, campPool, orderOn } from "./fairRules";

const ORDERS = [1, 2, 3, 4];
/** So many of them look out of another stand, the best first, and stand on today's stage. */
const [FACES, HERE] = [2, 4];

/** Whose day it is: today's camp stands on the stage, tomorrow's is marked, and whoever can't wait pays. */
export class DrawChooseDrawIdDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    this.keepDrawn(() => this.draw(), "DrawModel", "ItemModel");
    this.tick();
    this.delayCall(1000, () => this.tick());
  }
  /** At midnight it is another camp's turn. */
  private draw(): void {
    const { ui } = this;
    const [now] = getModel("DrawModel").getGropDrawId();
    const next = orderOn(getModel("UserModel").serverOpenDay + 1);
    const pools = ORDERS.map(campPool);
    const heroesOf = ({ id }: HeroPool) => campOdds()[id]!.showT.flat();
    const today = pools.find(({ id }) => id === now);
    if (today) {
      const { icon, name } = tab.camp[today.order ?? 1]!;
      ui.emblemNow.pic = `tex/ui/icon/${icon}`;
      ui.campNow.text = format(I18N("今天轮到我们：{0}！"), I18N(name));
      ui.here.show(heroesOf(today).slice(0, HERE), ({ one }, hero) => void (one.pic = heroPicture(hero)));
    }
    ui.stands.show(
      pools.filter((pool) => pool !== today),
      (cell, pool) => {
        const { order = 1, priceCg: [item, count] = [0, 0] } = pool;
        const { icon, name } = tab.camp[order]!;
        cell.emblem.pic = `tex/ui/icon/${icon}`;
        cell.camp.text = I18N(name);
        cell.faces.show(heroesOf(pool).slice(0, FACES), ({ ground, face }, hero) => {
          ground.pic = `tex/ui/cell/${tab.heroBase[hero]!.qu}`;
          face.pic = heroFacePath(hero);
        });
        cell.choose.show({
          text: I18N("换它"),
          icon: itemPicture(item),
          cost: count,
          enough: getModel("ItemModel").getItemNumById(item) >= count,
          color: "second",
        });
        cell.tomorrow.visible = order === next;
      },
      { choose: (pool) => this.ask(pool) },
    );
  }
  private tick(): void {
    this.ui.left.text = format(Lang("CARDDRAW_CAMP_CHANGE_2"), DateTool.timeTo(DateTool.getTime24()));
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
        if (getModel("ItemModel").getItemNumById(item) < count) return showDiamondShopDialog();
        askInTurn(this, "DrawServer", "HeroReplace", { id }, () => this.close());
      },
    });
  }
}
