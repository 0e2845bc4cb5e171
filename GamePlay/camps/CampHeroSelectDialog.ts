/*
 * Lists the heroes who can teach at one desk and turns a tap into a request to put, replace or
 * remove. oninit takes the sorted list from CampModel, fill draws each row, and choose picks the
 * request from where the hero teaches now. save sends it, closes the dialog and then runs the
 * opener's cb.
 */
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { findHeroes } from "#shared/findHeroes";
import { HeroesUtils } from "#shared/HeroesUtils";
import { fitList } from "#uikit/fitList";
import { IconUtils } from "#uikit/IconUtils";
import type { HeroRecord } from "../heroes/models/records";
import type prefab from "./CampHeroSelectDialog.prefab";
import { ArmySaveType } from "./campRules";
import { gained, groupName } from "./looks";

type Cell = CellOf<View<"CampHeroSelectDialog">["ui"]["heroes"]>;

/** Who stands behind a desk: whoever belongs to the school can be sent there, or home. */
export class CampHeroSelectDialog extends BaseDialog<
  typeof prefab,
  { campId: number; heroId: number | null; gridId: number; cb?: () => void }
> {
  private readonly model = getModel("CampModel");

  override oninit(): void {
    const { campId, heroId } = this.inData;
    const heroes = this.model.getSelectList(campId, heroId);
    this.ui.heroes.show(heroes, (cell, hero) => this.fill(cell, hero), { act: (hero) => this.choose(hero) });
    fitList(this.ui.heroes, heroes.length);
    if (!heroes.length) this.ui.empty.show(Lang("CAMP_29"), I18N("去拆宝箱"), findHeroes);
  }
  private fill(cell: Cell, hero: HeroRecord): void {
    const { campId, heroId } = this.inData;
    const { id, level, stage, star } = hero;
    // Compared with heroId, the hero now at the desk. With an empty desk hasAdd is 1 for
    // everybody, so each row shows the up arrow; the desk's own hero compares as 0 and shows none.
    const use = this.model.getHeroUseInfo(id, heroId);
    const isHere = use.campId === campId;
    IconUtils.updateCommanderIcon(cell.face, { itemId: id, level, star });
    cell.name.text = HeroesUtils.nameOf(id, stage);
    cell.name.style = HeroesUtils.nameStyle(id);
    // Stays null for a free hero, which leads to the CAMP_28 text below.
    const place = use.campId && groupName(tab.camp[use.campId]!);
    cell.status.text = isHere ? Lang("CAMP_26") : place ? format(Lang("CAMP_27"), place) : Lang("CAMP_28");
    cell.gain.text = gained(use.addNum);
    // Beside whoever stands there now.
    const isWorse = use.hasAdd < 0;
    cell.gain.style = isWorse ? "lack" : "gain";
    cell.more.visible = use.hasAdd !== 0;
    cell.more.pic = isWorse ? "tex/ui/mark/down" : "tex/ui/mark/up";
    cell.act.text = isHere ? I18N("下班") : use.used ? I18N("替换") : I18N("开工");
    cell.act.color = isHere ? "second" : use.used ? "good" : "main";
  }
  private choose({ id }: HeroRecord): void {
    const { campId, heroId, gridId } = this.inData;
    const use = this.model.getHeroUseInfo(id);
    // A hero already in this school is sent home from use.gridId, the desk he really has, which
    // need not be the one that was tapped.
    if (use.campId === campId) return this.save(id, use.gridId!, ArmySaveType.Remove);
    // Replace covers two cases: the desk has somebody, or the hero leaves another school. Put is
    // left for a free hero and an empty desk.
    const join = () => this.save(id, gridId, heroId || use.used ? ArmySaveType.Replace : ArmySaveType.Put);
    // Taking a hero from another school asks first; join runs only as that dialog's cb.
    if (use.used) ShowDialog("camp", "CampHeroChangeDialog", { heroUseInfo: use, heroId: id, campId, cb: join });
    else join();
  }
  private save(heroId: number, gridId: number, typ: number): void {
    const { campId, cb } = this.inData;
    ask("ArmyServer", "Save", { id: campId, heroId, gridId, typ }, () => {
      this.close();
      cb?.();
    });
  }
}
