import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { explainSkill, IconUtils, type SkillIconData } from "#uikit/IconUtils";
import type { chalkGrowth } from "#uikit/pieces";
import type { Offer } from "#uikit/pieces/CostButton";
import { attributeGain, attributeText } from "../attributeText";
import { type Grower, nextStageCost, stageLevel, topStage } from "../rules/growthRules";
import type { stageDone, stageList } from "./parts";
import type { Change, StageChange, StageGift } from "./stageChange";
import { tableHeight } from "./tableHeight";

type StageUi = Pick<
  Ui<ReturnType<typeof stageDone>>,
  "from" | "to" | "table" | "changes" | "skill" | "stall" | "gifts" | "gift"
> &
  Partial<Ui<ReturnType<typeof chalkGrowth>>> &
  Partial<Pick<Ui<ReturnType<typeof stageDone>>, "stars" | "starsBefore" | "starsGrow" | "starsNow">>;

/** Writes a stage's change into either dialog; `heroId` for the skill that it opens. */
export function showStage(ui: StageUi, { from, to, stars, changes, gift }: StageChange, heroId?: number): void {
  ui.from.text = from;
  ui.to.text = to;
  if (stars) showStars(ui, stars);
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
  if (gift?.skillId) IconUtils.updateSkillIcon(ui.skill, skillOf(gift, heroId));
}
function showStars(ui: StageUi, [before, now]: readonly [number, number]): void {
  ui.stars!.visible = now > 0;
  ui.starsBefore!.visible = ui.starsGrow!.visible = before > 0 && before !== now;
  ui.starsBefore!.show(before);
  ui.starsNow!.show(now);
}
/** As a tap explains it: with the hero's own numbers, if it is a hero's. */
function skillOf({ skillId = 0, level, slot, awake }: StageGift, heroId?: number): SkillIconData {
  const heroData = heroId ? getModel("HeroesModel").getDataById(heroId) : null;
  const skillData = heroData && slot ? { heroData, skillIndex: slot } : undefined;
  return { skillId, level, eventType: 1, skillData, awake, notShowAwakeLab: true };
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

/** Stages that bring the same kind of thing, drawn as one line. */
interface StageLine {
  from: number;
  to: number;
  gift?: StageGift;
  /** What all of them add to the attribute. */
  gain: number;
}
/** The next stage stands alone; before and after it, those that only add to an attribute stand together. */
export function linesOf(reached: number, giftOf: (stage: number) => StageGift | undefined): StageLine[] {
  const lines: StageLine[] = [];
  for (let stage = 1; stage <= topStage(); stage++) {
    const gift = giftOf(stage);
    const gain = gift?.attribute?.value ?? 0;
    const last = lines.at(-1);
    const alone = stage === reached + 1 || stage === reached + 2;
    if (last && gift?.attribute && last.gift?.attribute?.id === gift.attribute.id && !alone) {
      last.to = stage;
      last.gift = gift;
      last.gain += gain;
    } else lines.push({ from: stage, to: stage, gift, gain });
  }
  return lines;
}

/** The list of all stages, opened at the next one, and its price; `climber`: the picture of whom it is about. */
export function showStages(
  ui: Ui<ReturnType<typeof stageList>>,
  picture: string,
  who: Grower,
  reached: number,
  giftOf: (stage: number) => StageGift | undefined,
  heroId?: number,
): void {
  const lines = linesOf(reached, giftOf);
  const cost = nextStageCost(who, reached);
  ui.climber.show(picture);
  ui.nextStep.text = cost ? format(I18N("下一阶 +{0}"), reached + 1) : I18N("已满阶");
  ui.price.visible = ui.nextLevel.visible = !!cost;
  ui.cost.text = cost ?? "";
  ui.nextLevel.text = format(I18N("{0}级起"), stageLevel(who, reached) ?? "");
  ui.stages.show(lines, (cell, { from, to, gift, gain }) => {
    const done = to <= reached;
    const { attribute } = gift ?? {};
    cell.ground.pic = from === reached + 1 ? "tex/ui/panel/stripDone" : "tex/ui/panel/card";
    cell.step.text = from === to ? `+${to}` : `+${from}–${to}`;
    cell.step.style = done ? "stageStep" : "stageLater";
    cell.gives.visible = !!gift?.skillId;
    if (gift?.skillId) {
      cell.gives.show({ icon: `tex/ui/iconSkill/${gift.skillId}`, locked: !done });
      cell.gives.onTap(() => explainSkill(cell.gives.node, skillOf(gift, heroId)));
    }
    showThings(cell, gift);
    cell.words.text = attribute ? attributeText(attribute.id, gain) : gift && !gift.items ? wordsOf(gift) : "";
    cell.total.visible = !!attribute && attribute.total > gain;
    if (attribute) cell.total.text = format(I18N("共{0}"), attributeGain(attribute.id, attribute.total));
    cell.done.visible = done;
  });
  ui.stages.scrollTo(Math.max(0, lines.findIndex(({ from }) => from > reached) - 1));
}
const wordsOf = ({ skillId, text }: StageGift) => (skillId ? format(I18N("技能【{0}】"), text) : text);
