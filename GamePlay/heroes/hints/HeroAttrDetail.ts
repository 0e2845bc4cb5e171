import { tab } from "#content/tab";
import { BaseDialog, HintSide } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { setPowerNumberShow, written } from "#uikit/numbers";
import type { Panel } from "../rules/heroPanel";
import type prefab from "./HeroAttrDetail.prefab";

const oneDecimal = (n: number): string => written(Math.round(n * 10) / 10);

/** The four that everybody asks about, then all others in the order of their table. */
function sheetRows({ atk, hp, def, as, attr }: Panel): { name: string; value: string; some: boolean }[] {
  const main = [
    ["攻击", setPowerNumberShow(atk), atk],
    ["生命", setPowerNumberShow(hp), hp],
    ["攻速", `${written(as)} ${Lang("HERO_20")}`, as],
    ["防御", String(def), def],
  ] as const;
  const others = Object.entries(tab.attrDes)
    .filter(([, row]) => row!.no)
    .sort(([, a], [, b]) => a!.no! - b!.no!)
    .map(([id, row]) => {
      const value = Math.max(0, attr[Number(id)]!);
      return {
        name: Lang(row!.name),
        value: row!.per ? `${oneDecimal(value / 10)}%` : oneDecimal(value),
        some: value > 0,
      };
    });
  return [...main.map(([name, value, n]) => ({ name: I18N(name), value, some: n > 0 })), ...others];
}

/** All attributes of a hero. */
export class HeroAttrDetail extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    const { id } = this.inData;
    const heroes = getModel("HeroesModel");
    this.ui.attributes.show(
      sheetRows(heroes.getHeroBaseAttr(heroes.getDataById(id)!)),
      (cell, { name, value, some }) => {
        cell.what.text = name;
        cell.worth.text = value;
        cell.worth.style = some ? "gain" : "sideValue";
      },
    );
    this.ui.sources.onTap(() =>
      ViewManager.Instance().ShowHintView("common", "HeroAttrHint", this.ui.sources.node, HintSide.Below, {
        heroId: id,
      }),
    );
  }
}
