import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import type { chalkGrowth } from "#uikit/pieces";
import type { Offer } from "#uikit/pieces/CostButton";
import { topStage } from "../rules/growthRules";
import type { stageDone, stageList } from "./parts";
import type { Change, StageChange, StageGift } from "./stageChange";
import { tableHeight } from "./tableHeight";

type StageUi = Pick<
  Ui<ReturnType<typeof stageDone>>,
  "from" | "to" | "table" | "changes" | "skill" | "stall" | "gifts" | "gift"
> &
  Partial<Ui<ReturnType<typeof chalkGrowth>>>;

/** Writes a stage's change into either dialog; `heroId` for the skill that it opens. */
export function showStage(ui: StageUi, { from, to, changes, gift }: StageChange, heroId?: number): void {
  ui.from.text = from;
  ui.to.text = to;
  const [first, ...others] = [...changes].sort((a, b) => Number(isPower(b)) - Number(isPower(a)));
  if (ui.grows && first) {
    ui.grows.text = first.name;
    ui.grownFrom!.text = first.before;
    ui.grownTo!.text = first.after;
  }
  showChanges(ui, ui.grows ? others : changes);
  showThings(ui, gift);
  ui.skill.visible = !!gift?.skillId;
  ui.gift.text = gift?.words ?? gift?.text ?? "";
  ui.gift.visible = !!gift && !gift.items;
  if (gift?.skillId) {
    const { skillId, level, slot, awake } = gift;
    const heroData = heroId ? getModel("HeroesModel").getDataById(heroId) : null;
    const skillData = heroData && slot ? { heroData, skillIndex: slot } : undefined;
    IconUtils.updateSkillIcon(ui.skill, { skillId, level, eventType: 1, skillData, awake, notShowAwakeLab: true });
  }
}
const isPower = ({ name }: Change) => name === I18N("战力");
/** Numbers before and after, where they differ; the table is as high as they need. */
export function showChanges(ui: Pick<StageUi, "table" | "changes">, all: readonly Change[]): void {
  const changes = all.filter(({ before, after }) => before !== after);
  ui.table.node.replace({ h: tableHeight(changes.length) });
  ui.changes.show(changes, (cell, { name, before, after }) => {
    cell.what.text = name;
    cell.before.text = before;
    cell.after.text = after;
  });
}
/** What can be held in hand, or walked into. */
function showThings(ui: Pick<StageUi, "stall" | "gifts">, { stall, items = [] }: Partial<StageGift> = {}): void {
  ui.stall.visible = !!stall;
  ui.stall.pic = stall ?? "";
  ui.gifts.show(items);
}

export const stageOffer = ({ cost }: StageChange): Offer => ({
  text: I18N("进阶"),
  icon: "tex/ui/icon/medal",
  cost,
  color: "main",
});

/** The list of all stages, opened at the next one. */
export function showStages(
  { stages }: Ui<ReturnType<typeof stageList>>,
  reached: number,
  giftOf: (stage: number) => StageGift | undefined,
): void {
  const all = Array.from({ length: topStage() }, (_, i) => i + 1);
  stages.show(all, (cell, stage) => {
    const gift = giftOf(stage);
    const isNext = stage === reached + 1;
    cell.ground.pic = isNext ? "tex/ui/panel/stripDone" : "tex/ui/panel/card";
    cell.next.visible = isNext;
    cell.step.text = `+${stage}`;
    cell.step.style = stage <= reached ? "stageStep" : "stageLater";
    cell.gives.visible = !!gift?.skillId;
    if (gift?.skillId) cell.gives.show({ icon: `tex/ui/iconSkill/${gift.skillId}`, locked: stage > reached });
    showThings(cell, gift);
    const text = gift?.items ? "" : (gift?.text ?? "");
    cell.words.text = gift?.skillId ? format(I18N("技能【{0}】"), text) : text;
    cell.done.visible = stage <= reached;
  });
  stages.scrollTo(Math.max(0, reached - 1));
}
