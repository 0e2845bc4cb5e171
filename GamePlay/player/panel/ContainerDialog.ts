/*
 * Runs the phone screen: it wires the taps, holds an early battle, follows the models and plays
 * the entrance. What the phone shows comes from refresh, which reads the models and the installed
 * apps from scratch, so neither a model's change nor onTop needs to know what is different. Apps
 * and the task card both go through open, which jumps only to features that may open already.
 */
import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { tween } from "#engine/tween";
import { BaseDialog, ShowAnimType, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { jumpTo } from "#shared/jumps";
import { SystemUtils } from "#shared/SystemUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { redDotOf } from "../../shell/redDots/notices";
import { phoneApps, watched } from "./apps";
import type prefab from "./ContainerDialog.prefab";
import { holdBattle } from "./holdBattle";

/** On lower screens the phone stands on the lower edge. */
const ROOM_BELOW = 1500;
/**
 * In seconds. The phone arrives at 0.25, the courier is up at 0.43, granny at 0.61 and the
 * magician at 0.79. One breath of the cat takes 1.6 in and 1.6 out.
 */
const [RISE, POP, BREATH] = [0.25, 0.18, 1.6];

/** The player's phone: who they are, their tasks, and the ways to everything that is not in the street. */
export class ContainerDialog extends BaseDialog<typeof prefab> {
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { head, rename, copy, tasks } = this.ui;
    head.onTap(() => {
      ShowDialog("personalise", "UserChangeHeadDialog");
    });
    rename.onTap(() => ShowDialog("container", "EditNickNameDialog"));
    copy.onTap(() => void this.copyNumber());
    tasks.onTap(() => this.open("taskDaily"));
    holdBattle(this);
    // The names in watched are spread into the call here, so a feature that adds its app later is
    // followed from the next opening on. The BattleModel counts because the stage reached opens
    // features.
    this.keepDrawn(() => this.refresh(), ...watched, "BattleModel");
    this.resize();
    this.rise();
  }
  override onTop(): void {
    this.refresh();
  }
  /** The light fills the screen: only the phone counts. */
  protected override touchedBeside({ x, y }: Touch): void {
    if (!this.ui.phone.node.hits(x, y)) this.close();
  }
  /**
   * The cat reaches lowest: 132 down, half the phone's height (460) and 146 below its edge make
   * 738 from the middle, just within the 750 that a height of 1500 leaves.
   */
  override resize(): void {
    this.ui.thief.visible = this.ui.cat.visible = screen.h >= ROOM_BELOW;
  }

  private refresh(): void {
    const { ui } = this;
    const user = getModel("UserModel");
    ui.street.text = user.getServerName();
    ui.name.text = user.getUserName();
    ui.number.text = `ID ${user.getUserShortId()}`;
    setHeadPicByAvatarInfo(ui.head, user.getAvatarInfo(), true);
    // Without a worn title item the lookup falls to row 0. When no row is found, the ribbon goes
    // together with its text.
    const title = tab.show[tab.showitem[user.getCurrentTitleId().showId]?.titleID ?? 0];
    ui.ribbon.visible = !!title;
    ui.worn.text = title ? Lang(title.name) : "";
    ui.newLook.show(user.getUnActivateRed());
    this.refreshTasks();
    ui.apps.show(
      phoneApps(),
      ({ tile, name }, app) => {
        // What opens later is grey, and a tap says when.
        tile.pic = SystemUtils.isOpen(app.key) ? app.tile : "tex/ui/btn/sq/off";
        tile.icon = app.icon;
        tile.ui.red.show(redDotOf(app.key));
        name.text = app.name();
      },
      { tile: ({ key }) => this.open(key) },
    );
  }
  private refreshTasks(): void {
    const { effort, lock, opens, day, week, due } = this.ui;
    const model = getModel("TaskModel");
    const [open, , , why = ""] = SystemUtils.checkSystemOpen("taskDaily");
    effort.visible = open;
    lock.visible = !open;
    opens.text = why;
    due.show(open && model.getTaskRed());
    // A bar is full at the points of the last chest. Object.values gives whole-number keys in
    // rising order, so the chest with the highest id has to ask for the most, and the table may
    // not be empty.
    const last = (chests: { [id: string]: { ac: number } | undefined }) => Object.values(chests).at(-1)!.ac;
    day.show(model.dailyData.dayAct, last(tab.taskDailyAward));
    week.show(model.dailyData.weekAct, last(tab.taskWeeklyAward));
  }

  private open(key: string): void {
    if (SystemUtils.mayOpen(key)) jumpTo(key);
  }
  private async copyNumber(): Promise<void> {
    const number = getModel("UserModel").getUserShortId();
    const done = await platform.copy(String(number));
    ShowTips(done ? Lang("UID_COPY_DONE") : format(I18N("这台设备不能复制，请记下：{0}"), number));
  }

  /** The phone comes from below, then the crew looks out of the popcorn. From then on only the cat breathes. */
  private rise(): void {
    const { phone, granny, courier, magician, sleeper } = this.ui;
    const { y } = phone.node;
    phone.node.y = y - screen.h;
    tween(phone.node).to(RISE, { y }, "sineOut").start();
    // The inner y is the resting place from the layout, read before the node is lowered by its own
    // height, so the hop ends exactly there.
    const hop = ({ node }: { node: Node }, wait: number) => {
      const { y } = node;
      node.y = y - node.h;
      tween(node).delay(wait).to(POP, { y }, "backOut").start();
    };
    hop(courier, RISE);
    hop(granny, RISE + POP);
    hop(magician, RISE + 2 * POP);
    tween(sleeper.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.to(BREATH, { scaleY: 1.05 }).to(BREATH, { scaleY: 1 }))
      .start();
  }
}
