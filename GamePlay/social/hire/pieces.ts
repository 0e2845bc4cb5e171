// A place at the stand, and the cup that everybody fills. Makes both known to prefabs.
import { Piece, registerKinds } from "#engine/build";
import { playClip } from "#engine/clip";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import type { PlayerCard } from "#net/HttpUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { portraitOf } from "#uikit/players";
import type { counterKids, cupKids } from "./parts";

interface Look {
  /** What stands on the counter. */
  text: string;
  chosen: boolean;
  /** Nobody: it is free, or closed. */
  who?: PlayerCard;
  closed?: boolean;
  /** Whoever works there has earned nothing for a while. */
  asleep?: boolean;
}
class Counter extends Piece<Names<ReturnType<typeof counterKids>>> {
  show({ text, chosen, who, closed = false, asleep = false }: Look): void {
    const { ui } = this;
    ui.text.text = text;
    ui.ring.visible = chosen;
    ui.who.visible = !!who;
    if (who) ui.who.pic = portraitOf(who.avatarInfo, who.hero_id);
    // Whoever has a picture of their own shows it, too.
    ui.head.visible = !!who?.avatarUrl;
    if (who?.avatarUrl) setHeadPicByAvatarInfo(ui.head, who.avatarInfo);
    ui.free.visible = !who && !closed;
    ui.lock.visible = closed;
    ui.snore.visible = ui.alarm.visible = asleep;
  }
  /** The scene is smaller on small screens; its words are not. */
  set words(scale: number) {
    this.ui.pill.node.scale = scale;
  }
}

const FULL = 396;
/** Something can be seen as soon as there is something, and it never runs over. */
const [LEAST, MOST] = [0.12, 0.86];
class Cup extends Piece<Names<typeof cupKids>> {
  private level = 0;

  /** 0 to 1; `sipped`: somebody else drinks from it, too. */
  show(part: number, sipped: boolean): void {
    this.ui.drop.visible = sipped;
    const next = part > 0 ? LEAST + (MOST - LEAST) * Math.min(part, 1) : 0;
    if (next === this.level) return;
    const from = this.level;
    this.level = next;
    tween(this.ui.level.node)
      .run(0.4, (t) => this.ui.level.node.replace({ h: FULL * (from + (next - from) * t) }))
      .start();
  }
  tip(): void {
    playClip(this.node, "tip");
  }
}

const pieces = { Counter, Cup };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
