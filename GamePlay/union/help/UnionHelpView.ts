import { HELPS_GIVEN, WISH_HELPS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N, Lang } from "#main/text";
import { enter } from "#net/ask";
import { send } from "#net/ServerManager";
import type { GuildNeedHelpInfo } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { playerName } from "#uikit/playerName";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { sum } from "../../heroes/power/sum";
import { HelpState, HelpTaskState, helpsOf, isFull, type Wish } from "../helpBoard";
import type prefab from "./UnionHelpView.prefab";

type Cell = CellOf<View<"UnionHelpView">["ui"]["wishes"]>;
/** Kept on this device: when the player was last asked for a wish. */
const ASKED = "UnionHelpView_dailyCheckDate";

/** What the guild's members wish for, and help each other to. */
export class UnionHelpView extends BaseView<typeof prefab> {
  private readonly model = getModel("UnionModel");
  /** The answer is on its way: a full wish is taken once. */
  private isTaking = false;

  override oninit(): void {
    const { ui } = this;
    ui.add.onTap(() => ShowDialog("unionHelp", "UnionHelpChooseDialog"));
    ui.claim.onTap(() => this.take());
    ui.records.onTap(() =>
      enter("GuildServer", "GetHelpHistory", {}, ({ info }) => ShowDialog("unionHelp", "UnionHelpRecordDialog", info)),
    );
    ui.tasks.onTap(() => ShowDialog("unionHelp", "UnionHelpTaskDialog"));
    this.keepDrawn(() => this.draw(), "UnionModel");
    this.askForWish();
  }
  /** Once a day, when there is none. */
  private askForWish(): void {
    const now = getModel("UserModel").getServerTime();
    const last = getLoaclDataWithUId(ASKED);
    if ((typeof last === "number" && DateTool.isSameDay(last, now)) || this.model.getOwnUnionHelp()) return;
    setLoaclDataWithUId(ASKED, now);
    ShowDialog("unionHelp", "UnionHelpChooseDialog");
  }

  private get given(): number {
    return sum(Object.values(this.model.getUnionHelpData()));
  }
  private get canHelp(): boolean {
    return this.given < Setting[HELPS_GIVEN];
  }
  private draw(): void {
    const { ui, model } = this;
    if (!model.checkHasUnion()) return this.close();
    ui.today.text = `${this.given}/${Setting[HELPS_GIVEN]}`;
    const wishes = model.getUnionHelpList().flat();
    const open = wishes.filter(({ userMax }) => userMax === HelpState.Open && this.canHelp);
    // Whoever needs the least comes true next.
    const next = [...open].sort((a, b) => helpsOf(b) - helpsOf(a))[0];
    ui.none.visible = !wishes.length;
    if (!wishes.length) {
      const wish = () => ShowDialog("unionHelp", "UnionHelpChooseDialog");
      ui.none.show(I18N("大家的心愿都实现了，只有鸽子还饿着。"), model.getOwnUnionHelp() ? "" : I18N("许个愿"), wish);
    }
    ui.wishes.show(wishes, (cell, wish) => this.fill(cell, wish, wish === next));
    this.drawOwn(model.getOwnUnionHelp());
    this.drawTask();
  }

  private fill(cell: Cell, wish: Wish, isNext: boolean): void {
    const { userMax, needHelpPlayerId: whose, taskId } = wish;
    const helps = helpsOf(wish);
    const can = this.canHelp && userMax === HelpState.Open;
    cell.light.visible = isNext;
    cell.card.pic = isNext ? "tex/ui/panel/stripDone" : "tex/ui/panel/strip";
    cell.name.text = wish.playerName ? playerName(wish.playerName) : I18N("有人");
    cell.wish.show({ taskId, helps, whose });
    cell.wish.onTap(() => showItem(taskId));
    cell.count.text = `${helps}/${Setting[WISH_HELPS]}`;
    cell.help.visible = userMax !== HelpState.HadEnough;
    cell.full.visible = !cell.help.visible;
    cell.help.color = isNext ? "main" : can ? "good" : "off";
    cell.help.onTap(() => this.help(wish));
    cell.red.show(can);
  }
  private help({ userMax, needHelpPlayerId }: Wish): void {
    if (this.canHelp && userMax === HelpState.NoneForThem) return ShowTips(Lang("UNION_HELP_TEXT_22"));
    if (!this.canHelp || userMax !== HelpState.Open) return ShowTips(I18N("今天的忙都帮完了"));
    claim("GuildServer", "HelpTask", { otherPlayerId: needHelpPlayerId }, undefined, { type: 2 });
  }

  // ---- the player's own
  private drawOwn(wish: GuildNeedHelpInfo | undefined): void {
    const { ui } = this;
    const helps = wish ? helpsOf(wish) : 0;
    const full = !!wish && isFull(wish);
    ui.own.show(wish && { taskId: wish.taskId, helps, whose: wish.time });
    ui.own.onTap(() => (wish ? showItem(wish.taskId) : ShowDialog("unionHelp", "UnionHelpChooseDialog")));
    ui.add.visible = ui.hint.visible = !wish;
    ui.helps.text = wish ? `${helps}/${Setting[WISH_HELPS]}` : "";
    ui.gauge.visible = !!wish && !full;
    ui.gauge.show(helps, Setting[WISH_HELPS], "");
    ui.claim.visible = full;
    if (full) this.take();
  }
  /** It has come true: the guild hears thanks, and the player sees who helped. */
  private take(): void {
    const wish = this.model.getOwnUnionHelp();
    if (this.isTaking || !wish) return;
    this.isTaking = true;
    send("GuildServer", "BeHelpedTaskGetReward", {}, ({ show: [reward], info }) => {
      this.isTaking = false;
      if (!reward) return;
      const { id, count } = reward;
      const otherPlayerId = getModel("UserModel").getUserId() ?? 0;
      getModel("ChatModel").sendUnionHelp({ itemId: id, count, otherPlayerId, comPlete: true });
      ShowDialog("unionHelp", "UnionHelpRewardDialog", { reward: { id, count }, hasHelpInfo: info?.hasHelpInfo ?? {} });
    });
  }

  /** The next task for helpers. */
  private drawTask(): void {
    const { ui, model } = this;
    const [task] = model.getPlayerTask();
    if (!task) return;
    const { title, progressM } = tab.unionHT[task.id]!;
    const done = task.canGet === HelpTaskState.Taken ? progressM : Math.min(task.progs?.progs[0]?.prog ?? 0, progressM);
    ui.task.text = I18N(title);
    ui.progress.color = done >= progressM ? "main" : "good";
    ui.progress.show(done, progressM);
    ui.tasks.red = model.getHelptaskRed();
  }
}

const showItem = (taskId: number | undefined): void => {
  const reward = tab.unionHG[taskId ?? 0]?.reward;
  if (reward) ShowDialog("common", "ItemDetailDialog", { id: reward[0] });
};
