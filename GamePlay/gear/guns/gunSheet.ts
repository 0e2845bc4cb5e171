// Fills the sheet of a main gun, and gives it its next star.
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { IconUtils } from "#uikit/IconUtils";
import type { Offer } from "#uikit/pieces/CostButton";
import { showMissing } from "#uikit/popups/items/showMissing";
import { type GunSkill, gunSkills, reached } from "#uikit/popups/panels/gunSkills";
import { showPowerChange } from "#uikit/rewards";
import { topStar } from "../../heroes/rules/growthRules";
import type prefab from "./LairdDetailDialog_Gun.prefab";
import { lastStar, starWorth } from "./starWorth";

type Sheet = Ui<typeof prefab>;

/** `fire`: what a tap on a way of shooting does beside explaining its skill. */
export function showGunSheet(ui: Sheet, gunId: number, fire: (way: GunSkill) => void = () => {}): void {
  const { fr, name } = tab.heroBase[gunId]!;
  const { star } = getModel("HeroesModel").getGunDataById(gunId);
  const have = getModel("ItemModel").getCountByItemId(fr!);
  const top = star >= topStar();
  IconUtils.updateItem(ui.chip, { itemId: fr!, count: have, notCutCount: true, click: 1 });
  ui.chipName.text = Lang(tab.item[fr!]!.name || name);
  const cost = tab.heroStar[top ? star - 1 : star]!.cost!;
  ui.have.show(top ? cost : have, cost, top ? `${have}` : `${have}/${cost}`);
  ui.next.visible = !top;
  ui.full.visible = top;
  ui.from.text = star;
  ui.to.text = star + 1;
  const next = top ? star : star + 1;
  ui.worth.show(starWorth(gunId, next), ({ gain }, { icon, name, at }) =>
    gain.show({ icon, name, value: at(star), next: at(next) }),
  );
  showWays(ui, gunId, star, fire);
  ui.action.show(starOffer(star, have, cost));
  ui.action.onTap(() => raise(gunId, have >= cost));
}

/** As it shoots now, and then the next change that stars bring. */
export function showWays(
  { ways }: Pick<Sheet, "ways">,
  gunId: number,
  star: number,
  fire: (way: GunSkill) => void,
  most = 2,
): void {
  const all = gunSkills(gunId);
  const now = reached(all, star);
  ways.show(all.slice(now, now + most), (cell, way) => {
    const { from, skill, row } = way;
    const ahead = from > star;
    const soon = from === star + 1;
    const { skillName, effDes } = tab.mainGun[row]!;
    cell.card.pic = soon ? "tex/ui/panel/lord" : "tex/ui/panel/card";
    cell.skill.show({ icon: `tex/ui/iconSkill/${skill}`, locked: ahead && !soon });
    cell.way.text = I18N(skillName);
    cell.from.text = !ahead ? I18N("现在") : soon ? I18N("下一颗星") : format(I18N("{0}星解锁"), from);
    cell.from.style = ahead && !soon ? "side" : "bookTaken";
    cell.what.text = I18N(effDes);
    cell.more.text = format(I18N("技能【{0}】"), Lang(tab.skillBase[skill]!.name));
    cell.skill.onTap(() => {
      fire(way);
      ShowHintView("common", "skillDetail", cell.skill.node, HintSide.Above, { skillId: skill });
    });
  });
}

function starOffer(star: number, have: number, cost: number): Offer {
  if (star >= topStar()) return { text: I18N("已满星"), color: "off" };
  const enough = have >= cost;
  return { text: I18N("升星"), icon: "tex/ui/item/gear", cost, enough, red: enough };
}

function raise(id: number, enough: boolean): void {
  const { star } = getModel("HeroesModel").getGunDataById(id);
  if (star >= topStar()) return ShowTips(Lang("CHARACTER_TEXT_23"));
  if (!enough) return showMissing(tab.heroBase[id]!.fr!);
  ask("HeroesServer", "GunUpStar", { id }, () =>
    ShowDialog("heroesView", "gunUpShowDialog", { param: { id }, change: lastStar(id) }, undefined, () =>
      showPowerChange(),
    ),
  );
}
