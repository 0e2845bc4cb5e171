import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { Odds } from "../chance";
import { type Groups, showOdds } from "../odds/showOdds";
import type prefab from "./DrawShowPercentArrowDialog.prefab";
import { campOdds, levelProgress, levelRows, OPEN_FAIR } from "./fairRules";

const groups: Groups = { name: (group) => Lang(`HEROQU_${group}`), quality: (group) => group + 1 };

interface Page {
  title: string;
  about: string;
  odds: Odds;
}

/** Page by page what hires can bring: at each level of the open fair, one ahead of the player's, or at each camp's. */
export class DrawShowPercentArrowDialog extends BaseDialog<typeof prefab, { camp?: number }> {
  private pages: Page[] = [];

  override oninit(): void {
    const { ui, inData } = this;
    const model = getModel("DrawModel");
    this.pages = inData.camp ? camps() : levels();
    const camp = Object.keys(campOdds()).indexOf(String(inData.camp));
    let at = inData.camp ? camp : model.getNormalDrawLevel() - 1;
    const turn = (by: number) => () => {
      at += by;
      this.show(at);
    };
    ui.previous.onTap(turn(-1));
    ui.following.onTap(turn(1));
    this.show(at);
  }
  private show(at: number): void {
    const { ui, pages } = this;
    const { title, about, odds } = pages[at]!;
    ui.title.text = title;
    ui.about.text = about;
    ui.previous.visible = at > 0;
    ui.following.visible = at < pages.length - 1;
    showOdds(ui, odds, groups);
  }
}

const sure = (pool: number): string => format(Lang("CARDDRAW_ALWAYS"), tab.cardConfig[pool]!.reT);

function levels(): Page[] {
  const { level, top, have, need } = levelProgress(getModel("DrawModel").getDrawCardNumById(OPEN_FAIR));
  const here = top ? Lang("CARDDREW_TEXT_20") : format(Lang("CARDDRAW_LEVELUP_TEXT_2"), have, need);
  return Object.values(levelRows())
    .filter(({ lv }) => lv <= level + 1)
    .map((odds) => ({
      title: format(Lang("CARDDRAW_LEVELUP_TEXT_4"), odds.lv),
      about: odds.lv === level ? here : odds.lv > level ? Lang("CARDDRAW_LEVELUP_TEXT_3") : sure(OPEN_FAIR),
      odds,
    }));
}
const camps = (): Page[] =>
  Object.values(campOdds()).map((odds) => ({
    title: I18N(tab.camp[tab.cardConfig[odds.configId]!.order!]!.name),
    about: sure(odds.configId),
    odds,
  }));
