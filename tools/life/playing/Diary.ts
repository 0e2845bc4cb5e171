import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";

export interface Entry {
  /** What came together. */
  what: string[];
  /** ms since the first visit began, and how many of them the player was here. */
  at: number;
  played: number;
  /** Since the entry before. */
  defeats: number;
}

/** Before whoever asks for another way to fight than those before. */
export const AGAINST = "against ";
/** By stage, whom it introduces. */
const comers = (stage: number): string[] =>
  (tab.stage[stage]?.duc ?? []).map(([prompt]) => AGAINST + tab.prompt[prompt]!.name);

/** What a player has seen for the first time, and when. */
export class Diary {
  readonly entries: Entry[] = [];
  defeats = 0;
  private readonly known = new Set(this.all());

  /** Stages and whom they introduce, heroes, and features with a button of their own. */
  private all(): string[] {
    const stage = getModel("BattleModel").getStageId();
    const features = Object.values(tab.systemOpen).filter((row) => row!.btn && SystemUtils.checkSystemOpen(row!.id)[0]);
    return [
      `stage ${getModel("BattleModel").getStageLvById(stage)}`,
      ...comers(stage),
      ...Object.keys(getModel("HeroesModel").getData().hero).map((id) => tab.heroBase[id]!.name),
      ...features.map((row) => row!.name),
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
