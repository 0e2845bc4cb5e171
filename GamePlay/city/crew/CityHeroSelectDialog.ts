import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import type { HeroRecord } from "../../heroes/models/records";
import { fillTenant } from "../fillTenant";
import type prefab from "./CityHeroSelectDialog.prefab";

interface Asked {
  streetId: number;
  regionID: number;
  /** The place, from 0 on, and who works there now. */
  pos: number;
  heroId?: number;
  /** Somebody has come or gone. */
  cb(): void;
}
type Cell = CellOf<View<"CityHeroSelectDialog">["ui"]["heroes"]>;
const ALL = 0;
const RAISED = 8;
/** Where heroes come from, a row of systemOpen. */
const JOB_FAIR = 142;

/** Chooses a hero for a place in a street. */
export class CityHeroSelectDialog extends BaseDialog<typeof prefab, Asked> {
  private tab = ALL;
  private readonly model = getModel("CityBuildModel");

  override oninit(): void {
    const { lb } = this.model.getRegionCfgById(this.inData.regionID)!;
    this.ui.title.text = LangWithParam("SHEET_12", [I18N(tab.camp[lb[0]!]!.name)]);
    this.ui.about.text = Lang("SHEET_13");
    this.onHeroTab(ALL);
  }
  private onHeroTab(chosen: number): void {
    this.tab = chosen;
    const { lb, afkAdd } = this.model.getRegionCfgById(this.inData.regionID)!;
    this.ui.camps.show(
      [ALL, ...lb],
      (cell, camp) => {
        cell.all.visible = camp === ALL;
        cell.icon.pic = camp === ALL ? "" : `tex/ui/icon/${tab.camp[camp]!.icon}`;
        cell.more.visible = camp === afkAdd[0];
        const raised = camp === chosen ? RAISED : 0;
        for (const node of [cell.disc.node, cell.icon.node, cell.all.node]) node.replace({ y: raised });
        cell.disc.tint = camp === chosen ? 0xffffff : 0xd8c4a8;
      },
      { disc: (camp) => this.onHeroTab(camp) },
    );
    this.showHeroes();
    this.ui.heroes.scrollTo(0);
  }
  private showHeroes(): void {
    const { ui, model, tab: camp } = this;
    const { regionID, heroId } = this.inData;
    const heroes = model
      .getRegionHeros(regionID, heroId)
      .filter(({ id }) => camp === ALL || tab.heroBase[id]!.lb2 === camp);
    ui.nobody.visible = !heroes.length;
    if (!heroes.length)
      ui.nobody.show(I18N("这儿还没有人。去招聘会看看谁想搬来。"), I18N("招聘会"), () =>
        SystemUtils.systemJump(JOB_FAIR, undefined, true),
      );
    ui.heroes.show(heroes, (cell, hero) => this.fill(cell, hero), { act: (hero) => this.doOpt(hero) });
  }
  private fill(cell: Cell, { id, level, stage }: HeroRecord): void {
    const { name, qu } = tab.heroBase[id]!;
    const { used, streetId, addNum = 0, extAdd } = this.model.getHeroUseInfo(id, this.inData.regionID);
    const isOwn = id === this.inData.heroId;
    fillTenant(cell, id, used);
    cell.level.text = format(Lang("CITY_LEVEL"), level);
    cell.name.text = I18N(name) + (stage ? `+${stage}` : "");
    cell.name.style = `q${qu as 3}`;
    cell.state.pic = `tex/ui/pill/${used ? "night" : "good"}`;
    cell.where.text = I18N(used ? this.model.getRegionName(streetId!) : "空闲");
    cell.help.text = addNum ? `+${addNum}%` : "";
    cell.more.visible = extAdd > 0;
    cell.act.text = isOwn ? I18N("下班") : Lang("CITY_START");
    cell.act.color = isOwn ? "second" : "main";
  }

  private doOpt(hero: HeroRecord): void {
    const heroUseInfo = this.model.getHeroUseInfo(hero.id, this.inData.regionID);
    if (hero.id === this.inData.heroId) this.send("UnDispatch", hero.id);
    else if (!heroUseInfo.used) this.send("Dispatch", hero.id);
    else {
      const cb = () => this.send("Dispatch", hero.id);
      ShowDialog("cityBuild", "CityHeroChangeDialog", { heroUseInfo, heroData: hero, cb });
    }
  }
  private send(method: "Dispatch" | "UnDispatch", heroId: number): void {
    const { streetId, pos, cb } = this.inData;
    ask("StreetServer", method, { regionId: streetId, heroId, pos }, () => {
      this.close();
      cb();
    });
  }
}
