import { tab } from "#content/tab";
import type { Talk } from "#content/tables/exploration/rogueTalk";
import { layout } from "#engine/layout";
import { tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { heroPicture } from "#uikit/icons/heroPicture";
import type { ExplorationChooseView } from "../run/ExplorationChooseView";
import { showEvent } from "../run/showEvent";
import type prefab from "./ExplorationEventLayer.prefab";

const [LINE, QUESTION] = [1, 2];
const MOST_ANSWERS = 17;
/** Answers that stand without scrolling, and from one to the next. */
const [STAND, PITCH] = [3, 86];
/** ms in which the last line is read. */
const READ = 500;
/** Of the card, where there is room. */
const HIGH = 740;
/** How high one's own hero stands beside whoever speaks. */
const SHARE = 0.52;
/** Scripts that nobody wishes for. */
const bad = new Set([9, 12, 17]);

/** Somebody odd has something to say, and what the player answers decides how it ends. */
export class ExplorationEventLayer extends BaseLayer<typeof prefab, { run: ExplorationChooseView }> {
  private talk: string[] = [];

  override oninit(): void {
    this.onShow();
  }
  override onShow(): void {
    const { ui } = this;
    const { run } = this.inData;
    const { tbId } = run.stage!;
    const { title, des } = tab.rogueEvent[tbId]!;
    const { seated } = getModel("ExplorationModel");
    ui.title.text = Lang(title);
    ui.who.show(`tex/run/odd/${tbId}`);
    ui.own.visible = seated.length > 0;
    if (seated.length) ui.own.show(heroPicture(seated[0]!));
    ui.treats.visible = ui.gain.visible = false;
    this.talk = [];
    run.offer();
    run.remark(I18N("不是我的牌。"));
    this.hear(tab.rogueTalk[des]!);
    this.open();
  }
  override resize(): void {
    layout();
    const { card, own, window } = this.ui;
    card.node.replace({ h: Math.min(this.node.h - 2, HIGH) });
    layout();
    own.node.replace({ h: Math.round(window.node.h * SHARE) });
  }
  /** The card turns over and grows. */
  private open(): void {
    const { node } = this.ui.card;
    node.scaleX = 0;
    node.scaleY = 0.6;
    tween(node).to(0.3, { scaleX: 1, scaleY: 1 }, "backOut").start();
  }

  /** What was said before is pale, what is said now large; whoever says it hops. */
  private say(words: string): void {
    const { lines, who } = this.ui;
    this.talk.push(words);
    const last = this.talk.length - 1;
    lines.show(this.talk, ({ line }, text, i) => {
      line.text = text;
      line.style = i === last ? "said" : "side";
    });
    lines.scrollTo(last);
    tween(who.node).to(0.1, { y: 16 }, "quadOut").to(0.14, { y: 0 }, "quadIn").start();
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
    const { answers } = this.ui;
    const all = Array.from({ length: talk ? MOST_ANSWERS : 0 }, (_, i) => i + 1).filter((n) => talk![`des${n}`]);
    answers.visible = all.length > 0;
    answers.node.replace({ h: PITCH * Math.min(all.length, STAND) });
    answers.show(
      all,
      ({ answer }, n) => {
        answer.text = Lang(talk![`des${n}`]!);
      },
      { answer: (n) => this.hear(tab.rogueTalk[talk![`select${n}`]!]!) },
    );
    this.resize();
  }
  private finish(id: number): void {
    const { run } = this.inData;
    const [before] = getModel("ExplorationModel").getAllHpNotFullHero(2);
    ask("RogueServer", "SelectEvent", { id }, (reply) => {
      // By then the player may be back at the cards.
      if (this.rootNode.visible) {
        this.showGain(reply.id);
        run.offer({ text: Lang("ROGUE_TEXT_26") }, () => run.exitCurLayer());
      }
      showEvent({ reply, before }, () => {});
    });
  }
  private showGain(script: number): void {
    const { ui } = this;
    const { des, type } = tab.roguescript[script]!;
    const good = !bad.has(type);
    ui.gain.visible = true;
    ui.gain.pic = `tex/ui/pill/${good ? "green" : "red"}`;
    ui.gainText.text = Lang(des);
    ui.treats.visible = good;
    this.inData.run.remark(I18N(good ? "就爱显摆。" : "我早就说过。"));
    this.resize();
  }
}
