/*
 * Shows which camp and which job gain something against the current guild boss, and marks the
 * heroes who match. Both bonuses come from the boss's table row, looked up at each read; they
 * become two notes when the board opens and a count of matches for each hero in the picker.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { attributeGain } from "../../heroes/attributeText";
import type { PickLook } from "../board/HeroPicker";
import type prefab from "./Formation_UnionBoss.prefab";
import { ModeBoard } from "./ModeBoard";

type Bonus = readonly [whose: number, attribute: number, value: number];
/**
 * Leaves out the first number of the bonus, because the caller has already turned it into the name
 * `whose`.
 */
const told = (key: string, whose: string, [, attribute, value]: Bonus): string =>
  format(Lang(key), whose, Lang(tab.attrDes[attribute]!.name), attributeGain(attribute, value));

/** Against the guild's boss, one camp and one job fight better. */
export class Formation_UnionBoss extends ModeBoard {
  declare ui: Ui<typeof prefab>;

  private get bonuses(): { camp: Bonus; job: Bonus } {
    const { lb1, lb2 } = tab.ghboss[getModel("UnionBossModel").getCurBossId()]!;
    // Only the first entry of each list counts, and both must exist. `lb2` stands for the camp and
    // `lb1` for the job, as in the hero table.
    return { camp: lb2[0]!, job: lb1[0]! };
  }
  override oninit(): void {
    const { ui } = this;
    const { camp, job } = this.bonuses;
    ui.campIcon.pic = HeroesUtils.getHeroCampPath(0, camp[0]);
    ui.campBonus.text = told("GHBOSS_39", Lang(tab.camp[camp[0]]!.name), camp);
    ui.jobIcon.pic = HeroesUtils.getHeroJobPath(job[0]);
    ui.jobBonus.text = told("GHBOSS_40", Lang(HeroesUtils.classTypes[job[0]]!), job);
    super.oninit();
  }
  protected override pickLook(heroId: number): PickLook {
    const { camp, job } = this.bonuses;
    const { lb1, lb2 } = tab.heroBase[heroId]!;
    // Counts 0 to 2 and serves as the index into `marks`: a hero with only the right job gets 1
    // and "+", one who matches both gets 2 and the purple "++". At 0 the mark is undefined, which
    // also replaces an inherited one.
    const matches = Number(lb1 === job[0]) + Number(lb2 === camp[0]);
    const marks = [undefined, { text: "+" }, { text: "++", color: "purple" }] as const;
    return { ...super.pickLook(heroId), mark: marks[matches] };
  }
}
