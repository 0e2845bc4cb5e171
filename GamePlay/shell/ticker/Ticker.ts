import { CHAT_NEWS_SECONDS } from "#content/settings";
import { Setting } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { Gains } from "./gains";
import type { tickerKids } from "./parts";

/** Who comes first, and how they look. */
const kinds = { done: "green", newcomer: "red", call: "purple", pace: "green" } as const;
const order = Object.keys(kinds);
export interface News {
  kind: keyof typeof kinds;
  /** On the slip, in a word. */
  title: string;
  text: string;
  /** Where it came from. */
  open(): void;
}
/** Seconds for which they stand. */
const [GAIN, NEWS] = [2.5, 4];
const [SLIDE, QUICK] = [18, 0.15];

/** Tells one thing after the other. Whoever shows it refreshes it with each change of the chat, and every second. */
export class Ticker extends Piece<Names<typeof tickerKids>> {
  private shown = "";
  private since = 0;
  private readonly gains = new Gains();
  private waiting: News[] = [];
  /** What a tap does while something is told; nothing is told without it. */
  private leads: (() => void) | undefined;

  override ready(): void {
    const chat = getModel("ChatModel");
    this.onTap(() => (this.leads ?? (() => chat.show(chat.getCurrentChatChannel())))());
  }
  /** Something other than the chat. */
  get tells(): boolean {
    return !!this.leads;
  }

  won(rewards: readonly { id: number; count: number }[]): void {
    this.gains.add(rewards);
    if (!this.leads) this.next();
  }
  tell(news: News): void {
    this.waiting.push(news);
    this.waiting.sort((a, b) => order.indexOf(a.kind) - order.indexOf(b.kind));
    if (!this.leads) this.next();
  }
  /** What was still to be said is old by now. */
  forget(): void {
    this.waiting = [];
  }
  private next(): void {
    if (this.gains.waits) return this.say("green", I18N("进账"), this.gains.take(), GAIN);
    const news = this.waiting.shift();
    if (news) return this.say(kinds[news.kind], news.title, news.text, NEWS, news.open);
    this.leads = undefined;
    this.since = 0;
    this.refresh();
  }
  private say(color: "red" | "purple" | "green", title: string, text: string, seconds: number, open = () => {}): void {
    this.leads = open;
    this.write(color, title, text);
    stopTweens(this);
    tween(this)
      .delay(seconds)
      .call(() => this.next())
      .start();
  }

  refresh(): void {
    const chat = getModel("ChatModel");
    this.ui.unread.show(chat.isThere() && chat.getChatEntranceRed());
    const now = getModel("UserModel").getServerTime();
    if (this.leads || now < this.since + Setting[CHAT_NEWS_SECONDS]) return;
    const {
      content = I18N("街坊们在聊什么？"),
      channelName = I18N("聊天"),
      picName = "blue" as const,
    } = chat.getCurrentChatEntranceData() ?? {};
    if (content !== this.shown) this.since = now;
    this.write(picName, channelName, content);
  }
  private write(color: "red" | "purple" | "green" | "blue", title: string, text: string): void {
    const { line, slip, channel, words, news } = this.ui;
    const isNew = text !== this.shown;
    this.shown = text;
    slip.pic = `tex/ui/pill/${color}`;
    channel.text = title;
    words.visible = !this.leads;
    news.visible = !!this.leads;
    (this.leads ? news : words).text = text;
    if (!isNew) return;
    const { node } = line;
    stopTweens(node);
    node.y = node.laidY - SLIDE;
    node.opacity = 0;
    tween(node).to(QUICK, { y: node.laidY, opacity: 255 }, "quadOut").start();
  }
}
