/*
 * Lists the errands from MineDigModel and leads a tap on a row to that errand's next step:
 * collecting it, hurrying it or choosing who goes. The state is worked out anew from server time,
 * and order, look and tap follow from it. A small street shows the heroes who are out, and its
 * motion starts over only when their number changes.
 */
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { OreTask } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { heroPicture } from "#uikit/icons/heroPicture";
import { ErrandState, errandRow, errandState, timeLeft } from "./errandRules";
import type prefab from "./MineEmployeeDialog.prefab";

type Cell = CellOf<View<"MineEmployeeDialog">["ui"]["tasks"]>;
/**
 * Lapsed has no look here, and fill casts the state to these keys, so a task in the list must be
 * done, waiting or running.
 */
const looks = {
  [ErrandState.Done]: { sign: "tex/ui/mark/tick", text: "MINER_MAIN_26", button: "领取", color: "good" },
  [ErrandState.Waiting]: { sign: "tex/ui/icon/hourglass", text: "MINER_MAIN_52", button: "派人", color: "main" },
  [ErrandState.Running]: { sign: "tex/ui/item/shoe", text: "MINER_MAIN_69", button: "催一催", color: "second" },
} as const;
const RUNNERS = 4;

/** Errands: who is home again comes first, then who waits, then who is out. */
export class MineEmployeeDialog extends BaseDialog<typeof prefab, { Id?: number }> {
  private readonly model = getModel("MineDigModel");

  override oninit(): void {
    this.keepDrawn(() => this.refresh(), "MineDigModel");
    this.delayCall(1000, () => this.refresh());
    const asked = this.model.getTaskData()[this.inData.Id ?? 0];
    if (!asked) return;
    this.ui.tasks.scrollTo(this.sorted().indexOf(asked));
    this.prepare(asked);
  }
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }
  private sorted(): OreTask[] {
    // State weighs ten and color is taken off, so the higher color comes first within a state:
    // with color 3, done is -3, waiting 7 and running 17. The groups stay apart as long as colors
    // differ by less than 10.
    const place = (task: OreTask) => 10 * errandState(task, this.now) - errandRow(task).color;
    return this.model.getTaskList().sort((a, b) => place(a) - place(b));
  }
  private refresh(): void {
    const { tasks, nobody } = this.ui;
    const all = this.sorted();
    nobody.visible = !all.length;
    tasks.visible = !!all.length;
    if (!all.length)
      nobody.show(I18N("没人来求帮忙。矿洞的房间里住着人，去问问。"), I18N("去矿洞"), () => this.close());
    tasks.show(all, (cell, task) => this.fill(cell, task), { go: (task) => this.go(task) });
    this.showStreet(all);
  }
  private fill(cell: Cell, task: OreTask): void {
    const { name, need, award } = errandRow(task);
    const state = errandState(task, this.now) as keyof typeof looks;
    const look = looks[state];
    cell.camp.pic = `tex/ui/icon/${tab.camp[need]!.icon}`;
    cell.name.text = I18N(name);
    cell.sign.pic = look.sign;
    // An errand that ended 100 seconds ago has -100 seconds left, which is shown as 0.
    cell.state.text = format(Lang(look.text), DateTool.getTiming(Math.max(timeLeft(task, this.now), 0)));
    cell.awards.show(award);
    cell.go.text = I18N(look.button);
    cell.go.color = look.color;
    cell.go.red = state === ErrandState.Done;
  }
  /** Whoever is out runs, and the cart after them. */
  private showStreet(all: readonly OreTask[]): void {
    const { runners, cart } = this.ui;
    const out = all
      .filter((task) => errandState(task, this.now) === ErrandState.Running)
      .flatMap(({ heroes }) => heroes);
    const shown = out.slice(0, RUNNERS);
    // Has to be read before show changes the cells. With the same number of runners the pictures
    // are renewed but the bounce goes on, instead of starting over at each redraw.
    const isSame = runners.cells.length === shown.length;
    cart.pic = shown.length ? "tex/mine/cart" : "tex/mine/cartSleeps";
    runners.show(shown, ({ who }, id) => {
      who.pic = heroPicture(id);
    });
    if (isSame) return;
    for (const [i, sprite] of [cart, ...runners.cells.map(({ who }) => who)].entries()) {
      const { node } = sprite;
      stopTweens(node);
      // Stopped halfway, a sprite is still tilted, and the steps below only add to its angle.
      node.angle = 0;
      if (!shown.length) continue;
      // The cart has index 0 and starts at once, the runners follow 0.09 seconds apart. The two
      // steps cancel out in height and angle, so the endless repeat does not wander.
      tween(node)
        .delay(0.09 * i)
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.by(0.14, { y: 12, angle: -5 }, "quadOut").by(0.14, { y: -12, angle: 5 }, "quadIn"),
        )
        .start();
    }
  }

  private go(task: OreTask): void {
    const state = errandState(task, this.now);
    if (state === ErrandState.Done) this.collect(task);
    else if (state === ErrandState.Running) ShowDialog("mineDig", "MineEmployeeAdWd", task);
    else this.prepare(task);
  }
  private prepare(task: OreTask): void {
    ShowDialog("mineDig", "MineEmployeeRewardDialog", task);
  }
  private collect({ Id }: OreTask): void {
    // The model drops the task before the reward is shown, so the check in the callback sees the
    // errands that are left, and an empty list closes this dialog too.
    ask("MiningAdventureServer", "FinishTask", { taskId: Id! }, ({ isDouble, show }) => {
      this.model.setFinishedTask(Id!);
      ShowDialog("mineDig", "MineEmployeeGetRewardDialog", { isDouble, rewards: show }, undefined, () => {
        if (!this.model.getTaskList().length) this.close();
      });
    });
  }
}
