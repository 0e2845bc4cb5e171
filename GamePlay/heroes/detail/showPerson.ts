/*
 * Fills the upper half of a hero's page from one record: the wall's colour, the figure, the
 * flames, quality, name and stars. Fixed facts come from `tab.heroBase`, while star, stage and
 * awakening come from the record. `showJob` needs just three pieces of the page, so other screens
 * with the same three can call it.
 */
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { HintSide, ShowHintView } from "#main/BaseView";
import { Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { HeroRecord } from "../models/records";
import { awakeningRow } from "../rules/awakening";
import type { personPage } from "./parts";

/**
 * With an empty sheet and no side pieces, this type holds what `personPage` itself lays out, so
 * pages with other sheets share this code.
 */
type Page = Ui<ReturnType<typeof personPage<{}, {}>>>;
/** A hint stands towards the middle of the screen. */
const sideOf = (node: Node): HintSide => (node.toWorld().y > 0 ? HintSide.Below : HintSide.Above);
const GREY = 0x8a8a8a;

/** Who it is: name, job, stars, and how the hero looks. */
export function showPerson(ui: Page, hero: HeroRecord, art: string): void {
  const { id, star, stage, notHave, HeroAwakenId } = hero;
  const { qu } = tab.heroBase[id]!;
  // No awakening row and stage 0 count alike: no flames. Stage 2 picks the picture `blaze2`.
  const awake = awakeningRow(id, HeroAwakenId)?.stage;
  ui.wall.tint = HeroesUtils.qualityLight(qu);
  ui.figure.show(HeroesUtils.getHeroLihui(art), notHave ? GREY : undefined);
  ui.blaze.visible = !!awake;
  ui.blaze.pic = awake ? `tex/ui/heroHang/blaze${awake}` : "";
  ui.quality.show(qu);
  showJob(ui, id);
  ui.name.text = HeroesUtils.nameOf(id, stage);
  ui.stars.show(star);
  ui.power.icon = "tex/ui/icon/power";
}
/** Camp and job; a tap on either tells what it is about. */
export function showJob({ camp, aboutCamp, job }: Pick<Page, "camp" | "aboutCamp" | "job">, id: number): void {
  const { lb1, lb2 } = tab.heroBase[id]!;
  camp.pic = HeroesUtils.getHeroCampPath(id);
  const { node } = aboutCamp;
  // `sideOf` runs at the tap, so the hint follows where the node stands then.
  aboutCamp.onTap(() => ShowHintView("formationView", "FormationEffectHint3", node, sideOf(node), { heroId: id }));
  job.text = `${Lang(HeroesUtils.classTypes[lb1]!)} · ${Lang(tab.camp[lb2]?.name ?? "")}`;
  job.onTap(() => ShowHintView("common", "HeroJobHint", job.node, sideOf(job.node), { heroId: id }));
}
