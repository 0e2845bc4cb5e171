// The button that makes the lord or a hero stronger: the same in every screen.
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { Offer } from "#uikit/pieces/CostButton";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { type GrowthStep, StageCode } from "../models/HeroChecks";
import { advanceLord } from "../stages/advanceLord";

const icons: { [item: number]: string } = {
  [HeroesUtils.itemLevelId]: "tex/ui/icon/gold",
  [HeroesUtils.itemStageId]: "tex/ui/icon/medal",
};

const reasons: Record<NonNullable<GrowthStep["waitsFor"]>, () => string> = {
  lordLevel: () => I18N("店长先升级"),
  lordStage: () => I18N("店长先进阶"),
  teamLevel() {
    const heroes = getModel("HeroesModel");
    const { stage, level } = heroes.getData().laird;
    const { needLevel } = heroes.checkUpStage(true, stage, level);
    return format(I18N("总等级 {0}/{1}"), heroes.getNowHeroAllLevel(), needLevel);
  },
};

/** `stageColor`: rows tell stages from levels by it; where there is one button it is the main one. */
export function growthOffer(step: GrowthStep, stageColor: "main" | "second" = "main"): Offer {
  const { kind, levels, item, cost, enough, possible, waitsFor } = step;
  if (kind === "full") return { text: I18N("已满级"), color: "off" };
  const up = levels > 1 ? format(I18N("升{0}级"), levels) : I18N("升级");
  return {
    text: kind === "stage" ? I18N("进阶") : up,
    icon: icons[item],
    ...(cost && { cost }),
    enough,
    why: waitsFor && reasons[waitsFor](),
    color: !possible ? "off" : kind === "stage" ? stageColor : "main",
    red: possible && !getModel("GuideModel").isGuiding(),
  };
}

/** Takes the step, or says what is missing; `done` hears of levels that were gained, `advanced` of a stage once it was seen. */
export function takeStep(
  heroId: number | null,
  step: GrowthStep,
  done: (levels: number) => void = () => {},
  advanced: () => void = () => {},
): void {
  if (step.kind === "full") return ShowTips(I18N("等级已满"));
  if (step.kind === "stage") return takeStage(heroId, advanced);
  if (!step.enough)
    return getModel("GuideModel").isGuiding() ? ShowTips(Lang("HERO_1")) : showMissing(HeroesUtils.itemLevelId);
  if (!step.possible) return ShowTips(Lang("HERO_7"));
  const granted = () => {
    showPowerChange();
    done(step.levels);
  };
  if (heroId === null) return ask("HeroesServer", "LairdUp", { count: step.levels }, granted);
  const gridId = getModel("FormationModel").getPVEGridIdByHeroId(heroId)!;
  ask("HeroesServer", "HeroUp", { count: step.levels, gridId }, granted);
}

const refusals: { [code: number]: (needed?: number) => void } = {
  [StageCode.Top]: () => ShowTips(Lang("HERO_4")),
  [StageCode.Short]: () => showMissing(HeroesUtils.itemStageId),
  [StageCode.TeamLevel]: (needed) =>
    ShowTips(LangWithParam("HERO_5", [getModel("HeroesModel").getNowHeroAllLevel(), needed])),
  [StageCode.LordStage]: () => ShowTips(Lang("HERO_6")),
};

function takeStage(heroId: number | null, advanced: () => void): void {
  const heroes = getModel("HeroesModel");
  const { level, stage } = heroId === null ? heroes.getData().laird : heroes.getDataById(heroId)!;
  const { code, needLevel } = heroes.checkUpStage(heroId === null, stage, level);
  if (code !== StageCode.Possible) return refusals[code]?.(needLevel);
  const updateCall = () => {
    showPowerChange();
    advanced();
  };
  if (heroId === null && getModel("GuideModel").isGuiding()) advanceLord(updateCall);
  else if (heroId === null) ShowDialog("heroesView", "LairdStageDialog", { updateCall });
  else ShowDialog("heroesView", "HeroesStageDialog", { id: heroId, updateCall });
}
