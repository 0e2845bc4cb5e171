import { tab } from "#content/tab";
import { lastStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { habits, isOpen } from "./Habit";

export interface Entry {
  /** What came together. */
  what: string[];
  /** ms since the first visit began, and how many of them the player was here. */
  at: number;
  played: number;
  /** Since the entry before. */
  defeats: number;
}

/** Before the number of a stage, and before whoever asks for another way to fight than those before. */
export const [STAGE, AGAINST] = ["stage ", "against "];
/** By stage, whom it introduces: after the first hundred visitors, who make another fight of every place. */
function comers(stage: number): string[] {
  const { duc = [], name = "" } = tab.stage[stage] ?? {};
  const place = stage > lastStage ? ` in ${name.split(" ")[0]}` : "";
  return duc.map(([prompt]) => AGAINST + tab.prompt[prompt]!.name + place);
}

/** What a player has met for the first time, and when. */
export class Diary {
  readonly entries: Entry[] = [];
  defeats = 0;
  private readonly known = new Set(this.all());

  /** Stages and whom they introduce, heroes, and features with a button of their own. */
  private all(): string[] {
    const stage = getModel("BattleModel").getStageId();
    const features = Object.values(tab.systemOpen).filter((row) => row!.btn && SystemUtils.isOpen(row!.id));
    return [
      `${STAGE}${getModel("BattleModel").getStageLvById(stage)}`,
      ...comers(stage),
      ...Object.keys(getModel("HeroesModel").getData().hero).map((id) => tab.heroBase[id]!.name),
      ...features.map((row) => row!.name),
      ...getModel("ActivityModel")
        .getEvents()
        .map(({ actId }) => `event ${tab.activity[actId]!.title}`),
      ...habits.flatMap((habit) => (isOpen(habit) && habit.news ? habit.news() : [])),
    ];
  }
  /** Writes down what is new. */
  write(at: number, played: number): void {
    const news = this.all().filter((what) => !this.known.has(what));
    for (const what of news) this.known.add(what);
    if (!news.length) return;
    this.entries.push({ what: news, at, played, defeats: this.defeats });
    this.defeats = 0;
  }
}
