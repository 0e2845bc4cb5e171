import { tab } from "#content/tab";
import type { Talk } from "#content/tables/exploration/rogueTalk";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ask } from "#net/ask";
import type { ExplorationChooseView } from "../run/ExplorationChooseView";
import { showEvent } from "../run/showEvent";
import type prefab from "./ExplorationEventLayer.prefab";

const [LINE, QUESTION] = [1, 2];
const MOST_ANSWERS = 17;
/** ms in which the last line is read. */
const READ = 500;

/** Somebody odd has something to say, and what the player answers decides how it ends. */
export class ExplorationEventLayer extends BaseLayer<typeof prefab, { run: ExplorationChooseView }> {
  private talk: string[] = [];

  override oninit(): void {
    this.onShow();
  }
  override onShow(): void {
    const { title, des } = tab.rogueEvent[this.inData.run.stage!.tbId]!;
    this.ui.title.text = Lang(title);
    this.talk = [];
    this.inData.run.offer();
    this.hear(tab.rogueTalk[des]!);
  }

  private say(...words: string[]): void {
    const { lines } = this.ui;
    this.talk.push(...words);
    lines.show(this.talk, ({ line }, text) => {
      line.text = text;
    });
    lines.scrollTo(this.talk.length - 1);
  }
  private hear(talk: Talk): void {
    const { ui } = this;
    const [kind, next] = talk.result;
    this.say(Lang(talk.des));
    const goesOn = kind === LINE;
    ui.more.visible = goesOn;
    ui.more.onTap(() => this.hear(tab.rogueTalk[next]!));
    this.showAnswers(kind === QUESTION ? talk : undefined);
    if (!goesOn && kind !== QUESTION) this.delayCall(READ, () => this.finish(talk.id), 1);
  }
  private showAnswers(talk?: Talk): void {
    const all = Array.from({ length: talk ? MOST_ANSWERS : 0 }, (_, i) => i + 1).filter((n) => talk![`des${n}`]);
    this.ui.answers.show(
      all,
      ({ answer }, n) => {
        answer.text = Lang(talk![`des${n}`]!);
      },
      { answer: (n) => this.hear(tab.rogueTalk[talk![`select${n}`]!]!) },
    );
  }
  private finish(id: number): void {
    const { run } = this.inData;
    const [before] = getModel("ExplorationModel").getAllHpNotFullHero(2);
    ask("RogueServer", "SelectEvent", { id }, (reply) => {
      this.say(`» ${Lang(tab.roguescript[reply.id]!.des)}`);
      run.offer({ text: Lang("ROGUE_TEXT_26") }, () => run.exitCurLayer());
      showEvent({ reply, before }, () => {});
    });
  }
}
