/*
 * Lists people who can be hired and starts the fight for one of them. The opening params, the
 * tabs, the refresh button and the search by name all end in `show`, which merges the players'
 * details into `info` before the rows are drawn from it. A tap on a row goes on to `fight`, which
 * hands `challenge` a callback that closes this dialog.
 */
import type { CellOf } from "#engine/list/TableView";
import { tween } from "#engine/tween";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import type { EmployRelation } from "#proto/gen/messages";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { homeOf, isHere, seenText, stageText } from "../people";
import { challenge } from "./challenge";
import type prefab from "./EmployDialog.prefab";
import { type EmployListParams, findByName, findPeople } from "./findPeople";
import { HireBattle } from "./HireBattle";
import { fightsADay, hourlyPay } from "./hireRules";

type Cell = CellOf<View<"EmployDialog">["ui"]["people"]>;
const WEEK = 7 * 86_400;
/** The first rows slide in one after the other, in seconds. */
const [SLIDE, SLIDING, FROM] = [0.1, 6, 674];

/** Whom the player could hire; whoever wins against them, or against their employer, has them. */
export class EmployDialog extends BaseDialog<typeof prefab, EmployListParams> {
  private readonly model = getModel("EmployModel");
  /**
   * Details by player id, for workers and employers alike. They gather over all lists shown while
   * the dialog is open.
   */
  private info: EmployListParams["info"] = {};

  override oninit(): void {
    const { ui } = this;
    ui.kinds.changed = () => this.look();
    ui.refresh.onTap(() => {
      // `refreshCD` is compared with the server's clock, so it is a moment and not a length of
      // time. Missing, it counts as 0 and nobody waits.
      const waits = (this.model.getData().refreshCD ?? 0) > getModel("UserModel").getServerTime();
      if (waits) ShowTips(Lang("HIRE_MAIN_56"));
      else this.look();
    });
    ui.search.onTap(() => {
      const name = ui.wanted.text.trim();
      if (!name) ShowTips(Lang("HIRE_MAIN_55"));
      else if (name === getModel("UserModel").getUserName()) ShowTips(Lang("HIRE_MAIN_63"));
      else findByName(name, (list) => this.show(list, I18N("今天没有叫这个名字的人找工作。")));
    });
    this.keepDrawn(() => this.drawLeft(), "EmployModel");
    this.show(this.inData);
  }
  private look(): void {
    findPeople((list) => this.show(list), this.ui.kinds.chosen + 1);
  }
  private get left(): number {
    // More fights than the daily number still give 0, and a missing count means none fought yet.
    return Math.max(fightsADay() - (this.model.getData().battleTimes ?? 0), 0);
  }
  private drawLeft(): void {
    const text = this.left ? "HIRE_MAIN_48" : "HIRE_MAIN_47";
    this.ui.left.text = LangWithParam(text, [this.left, fightsADay()]);
  }

  private show({ info, arr }: EmployListParams, nobody = I18N("今天这里没人找工作。")): void {
    // An answer may arrive after the dialog was closed, and then there is nothing left to draw on.
    if (this._closeFlag) return;
    const { ui } = this;
    // This has to come before the rows are shown, since `fill` expects every listed id in here.
    // For an id already known the newer details win.
    this.info = { ...this.info, ...info };
    ui.people.show(arr, (cell, who) => this.fill(cell, who), {
      hire: (who) => this.hire(who),
      // Whoever works for somebody has to be won over.
      head: (who) => (who.employerId ? this.hire(who) : this.fight(who.id, who.id, HireBattle.Hire)),
    });
    ui.people.scrollTo(0);
    if (arr.length) ui.none.visible = false;
    else ui.none.show(nobody, I18N("再找找"), () => this.look());
    this.lock("people slide in");
    for (const [i, { node }] of ui.people.cells.slice(0, SLIDING).entries()) {
      const { x } = node;
      // Each row starts 674 to the left of its own place and is moved back to the `x` remembered
      // above.
      node.x = x - FROM;
      tween(node)
        .delay(SLIDE * i)
        .to(SLIDE, { x })
        .start();
    }
    // The lock ends with the last slide: three rows take 1000 * 0.1 * 3 = 300 ms, and six or more
    // take 600. An empty list unlocks too, with a delay of 0. The name must match the one given to
    // `lock`.
    this.delayCall(1000 * SLIDE * Math.min(arr.length, SLIDING), () => this.unlock("people slide in"), 1);
  }
  private fill(cell: Cell, { id, employerId }: EmployRelation): void {
    const who = this.info[id]!;
    const employer = this.info[employerId];
    // The power shown belongs to whoever has to be beaten: for a worker of 300 with an employer of
    // 900 it is 900.
    const { power } = employer ?? who;
    setHeadPicByAvatarInfo(cell.head, who.avatarInfo, true, true);
    cell.seen.pic = isHere(who) ? "tex/ui/pill/green" : "tex/ui/pill/night";
    cell.when.text = seenText(who, WEEK);
    cell.name.text = playerName(who.name);
    cell.home.text = `${homeOf(who)} · ${stageText(who.stage)}`;
    cell.pay.text = `${setPowerNumberShow(hourlyPay(who.stage))}/h`;
    cell.boss.text = `${Lang("HIRE_MAIN_3")}: ${employer ? playerName(employer.name) : I18N("无")}`;
    cell.rival.visible = !!employer;
    cell.rival.text = employer ? format(I18N("打赢{0}"), playerName(employer.name)) : "";
    cell.power.text = setPowerNumberShow(power);
    // Equal power still counts as "gain".
    cell.power.style = power > getModel("UserModel").getServerPower() ? "lack" : "gain";
    // This only greys the button. A tap still reaches `hire`, which tells the reason.
    const known = this.model.isMyEmployee(id) || this.model.isMyEmployer(id);
    cell.hire.text = employer ? I18N("抢过来") : I18N("请来帮忙");
    cell.hire.color = known ? "off" : employer ? "second" : "main";
  }

  // ---- the way to the fight
  private hire({ id, employerId }: EmployRelation): void {
    const { model } = this;
    // When several reasons apply, just one is told. For somebody with an employer the tie to the
    // player comes before the spent fights, for somebody free it is the other way round.
    const known = model.isMyEmployee(id) ? "HIRE_MAIN_64" : model.isMyEmployer(id) ? "HIRE_MAIN_65" : "";
    const spent = this.left ? "" : "HIRE_MAIN_53";
    // Whoever works for somebody is asked about first.
    const why = employerId ? known || spent : spent || known;
    if (why) return ShowTips(Lang(why));
    // Poaching is fought against the employer while the prize is the worker. Somebody free is both
    // at once, so the id is given twice.
    if (employerId) this.fight(employerId, id, HireBattle.Poach);
    else this.fight(id, id, HireBattle.Hire);
  }
  private fight(rival: number, worker: number, about: HireBattle): void {
    challenge(rival, worker, about, () => this.close());
  }
}
