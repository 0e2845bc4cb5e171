import { tab } from "#content/tab";
import { BaseDialog, HintSide } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { setPowerNumberShow, written } from "#uikit/numbers";
import { writeRow } from "#uikit/writeRow";
import type { Panel } from "../rules/heroPanel";
import type prefab from "./HeroAttrDetail.prefab";

const oneDecimal = (n: number): string => written(Math.round(n * 10) / 10);

type Row = readonly [name: string, value: string];
/** The four that everybody asks about. */
const mainRows = ({ atk, hp, def, as }: Panel): Row[] => [
  [I18N("攻击"), setPowerNumberShow(atk)],
  [I18N("生命"), setPowerNumberShow(hp)],
  [I18N("攻速"), `${written(as)} ${Lang("HERO_20")}`],
  [I18N("防御"), String(def)],
];
/** All others that the hero has, in the order of their table. */
const otherRows = ({ attr }: Panel): Row[] =>
  Object.entries(tab.attrDes)
    .filter(([id, row]) => row!.no && attr[Number(id)]! > 0)
    .sort(([, a], [, b]) => a!.no! - b!.no!)
    .map(([id, row]) => {
      const value = attr[Number(id)]!;
      return [Lang(row!.name), row!.per ? `${oneDecimal(value / 10)}%` : oneDecimal(value)];
    });

/** All attributes of a hero. */
export class HeroAttrDetail extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    const { id } = this.inData;
    const heroes = getModel("HeroesModel");
    const panel = heroes.getHeroBaseAttr(heroes.getDataById(id)!);
    this.ui.main.show(mainRows(panel), writeRow);
    this.ui.others.show(otherRows(panel), writeRow);
    this.ui.sources.onTap(() =>
      ViewManager.Instance().ShowHintView("common", "HeroAttrHint", this.ui.sources.node, HintSide.Below, {
        heroId: id,
      }),
    );
  }
}
