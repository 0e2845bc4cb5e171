import { Setting } from "#content/tab";
import type { SystemOpen } from "#content/tables/shell/systemOpen";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { EventManager } from "#main/EventManager";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { send } from "#net/ServerManager";
import type prefab from "./SystemOpenView.prefab";
import { buttonOf, onScreen } from "./tellNews";

type Asked =
  /** What has opened: by stages first, or by days. */
  | { sysOpenLevel: true }
  | { sysOpenDay: true }
  /** One feature of a screen that keeps its own record, and maybe has a button of its own for it. */
  | { systemOpen: SystemOpen; flyNode?: Node };

const SECONDS = 5;
/** ms by which each tap and each moment after it brings the end nearer. */
const STEP = 100;
const TAP_DELAY = 304;

/** Tells of new features, one after the other; each flies to its place on the main screen. */
export class SystemOpenView extends BaseDialog<typeof prefab, Asked> {
  override readonly sound = "sound/unlock";
  override showAnimType: number = ShowAnimType.None;
  private lists: SystemOpen[][] = [];
  private row!: SystemOpen;
  /** Runs when it has arrived. */
  private after!: () => void;
  private seconds = 0;
  private patience = 0;
  private tapsCount = false;

  override oninit(): void {
    const { inData } = this;
    this.swallowLayer!.tap = () => this.tapsCount && this.hurry();
    if ("systemOpen" in inData) this.lists = [[inData.systemOpen]];
    else {
      const model = getModel("SystemOpenModel");
      const [stages, days] = [model.newByStage(onScreen), model.newByDay(onScreen)];
      this.lists = "sysOpenLevel" in inData ? [stages, days] : [days, stages];
      model.setLastStageId();
    }
    this.next();
  }

  private next(shown = 0): void {
    const [list] = this.lists;
    if (!list) return this.close();
    const row = list[shown];
    if (row) return this.show(row, () => this.next(shown + 1));
    this.lists.shift();
    if ("systemOpen" in this.inData || !list.length) return this.next();
    const ids = list.map(({ id }) => id);
    // Both lists can have the same feature.
    this.lists = this.lists.map((rest) => rest.filter(({ id }) => !ids.includes(id)));
    send("PlayerServer", "SaveSystemOpen", { ids }, () => this.next());
  }

  private show(row: SystemOpen, after: () => void): void {
    const { news, picture, icon, name, des } = this.ui;
    this.row = row;
    this.after = after;
    this.patience = Setting[TAP_DELAY] * 1000;
    news.visible = picture.visible = true;
    icon.pic = `tex/ui/${row.icon}`;
    name.text = Lang(row.name);
    des.text = Lang(row.des ?? "");
    picture.node.setPositionXY(picture.node.laidX, picture.node.laidY);
    picture.node.scale = 0.85;
    this.countDown(SECONDS);
    tween(picture.node)
      .to(0.1, { scale: 1 })
      .to(0.1, { scale: 0.6 })
      .to(0.1, { scale: 0.85 })
      .call(() => {
        this.tapsCount = true;
        this.delayCall(1000, () => this.countDown(this.seconds - 1), 0, "countdown");
      })
      .start();
  }
  private countDown(seconds: number): void {
    this.seconds = seconds;
    if (seconds) this.ui.countdown.text = `(${seconds}s)`;
    else this.flyAway();
  }
  /** A tap: it goes soon, with each further tap a little sooner. */
  private hurry(): void {
    this.deleteDelayCallByKey("countdown");
    this.patience -= STEP;
    if (this.patience <= 0) this.flyAway();
    else this.delayCall(STEP, () => this.hurry(), 1, "hurry");
  }

  private flyAway(): void {
    const { news, picture, burst } = this.ui;
    this.tapsCount = false;
    EventManager.emit("E_Check_treasure_guide");
    this.deleteDelayCallByKey("countdown");
    this.deleteDelayCallByKey("hurry");
    const { inData } = this;
    const target = ("systemOpen" in inData && inData.flyNode) || buttonOf(this.row.btn ?? "");
    const world = target?.toWorld() ?? { x: 0, y: 0 };
    const { x, y } = picture.node.parent!.toLocal(world.x, world.y);
    news.visible = false;
    tween(picture.node)
      .to(0.2, { x, y, scale: 0.3 }, "quadIn")
      .delay(0.1)
      .call(() => {
        picture.visible = false;
        burst.visible = true;
        burst.node.setPositionXY(x, y);
        burst.node.scale = 0.3;
        burst.node.opacity = 255;
      })
      .start();
    tween(burst.node).delay(0.3).to(0.3, { scale: 1.6, opacity: 0 }, "quadOut").call(this.after).start();
  }
}
