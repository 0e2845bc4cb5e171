/*
 * Shows who works for the player, whom the player works for and what has been earned, and leads on
 * to hiring, dismissing, breaking free and collecting. `bring` draws at once with the cards at
 * hand, asks for the cards of all concerned and draws again when they arrive. Everything drawn
 * about helpers goes through `helperAt`, which joins the model's order of employees with those
 * cards. The chosen `place` links the counters, the panel and the pointer, so `choose` refreshes
 * all three.
 */
import { tab } from "#content/tab";
import { screen } from "#engine/screen";
import { escapeText } from "#engine/text";
import { BaseLayer, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { ask, enter } from "#net/ask";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import { claim } from "#uikit/claim";
import { setPowerNumberShow } from "#uikit/numbers";
import { dialogWd1_1 } from "#uikit/openPopups";
import { playerName } from "#uikit/playerName";
import { lookAt, portraitOf, withGone } from "#uikit/players";
import { seenText, stageText } from "../people";
import { challenge } from "./challenge";
import type prefab from "./EmployLayer.prefab";
import { FOOT, PANEL } from "./EmployLayer.prefab";
import { findPeople } from "./findPeople";
import { HireBattle } from "./HireBattle";
import { hourlyPay, longestShift } from "./hireRules";
import { middles, STAND } from "./parts";

const [NEWEST, ALL] = [50, 2];
const WEEK = 7 * 86_400;
/** From the upper edge to the scene, and how far its foot stands above the panel. */
const [HEAD, ABOVE] = [104, 16];
/** On small screens the panel's lines stand closer. */
const [LOW, CLOSER] = [1440, 40];

/** The stand of everybody who has been hired: they fill a cup, and the employer sips from it. */
export class EmployLayer extends BaseLayer<typeof prefab, object> {
  private readonly model = getModel("EmployModel");
  /** The chosen place, from 1. */
  private place = 1;
  /**
   * The cards of the last answer, employer included. They are read through `withGone`, since
   * somebody may be missing from them.
   */
  private cards: readonly PlayerCard[] = [];

  override oninit(): void {
    const { ui } = this;
    ui.breakFree.onTap(() => this.breakFree());
    ui.employer.onTap(() => lookAt(this.model.getData().employerId));
    ui.dismiss.onTap(() => this.dismiss());
    ui.find.onTap(() => findPeople(lastDoor((params) => ShowDialog("friend", "EmployDialog", params))));
    ui.take.onTap(() => this.collect());
    ui.records.onTap(() => this.showRecords());
    ui.tips.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7_Rsmall", ui.tips.node, HintSide.Above, { desc: "HIRE_MAIN_15" }),
    );
    for (const [i, counter] of this.counters.entries()) counter.onTap(() => this.choose(i + 1));
    this.keepDrawn(() => this.bring(), "EmployModel");
    this.resize();
  }
  private get counters() {
    const { place1, place2, place3, place4, place5 } = this.ui;
    return [place1, place2, place3, place4, place5];
  }
  /** The scene takes what is left above the panel. */
  override resize(): void {
    const { ui } = this;
    const panel = PANEL - (screen.h < LOW ? CLOSER : 0);
    // What is left between the top and the panel: a screen of 1440 gives 1440 - 170 - 470 - 16 -
    // 104 = 680. One of 1300 has the lower panel of 430 and gives 580.
    const room = screen.h - FOOT - panel - ABOVE - HEAD;
    // The scene shrinks to fit but is not enlarged beyond its drawn size.
    const scale = Math.min(room / STAND.h, 1);
    ui.scene.node.scale = scale;
    // Scaling happens around the middle, which would leave half of the lost height free at the
    // top, so the scene moves up by that much. A stand 600 high at 0.8 loses 120 and moves up 60.
    ui.scene.node.replace({ top: HEAD - (STAND.h * (1 - scale)) / 2 });
    // Undoes the shrinking for the words, so they stay readable: at a scale of 0.8 they get 1.25.
    for (const counter of this.counters) counter.words = 1 / scale;
    ui.panel.node.replace({ h: panel });
    ui.floor.node.replace({ h: FOOT + panel + ABOVE + 14 });
    ui.tip.node.replace({ bottom: FOOT + panel - 6 });
    // The pointer depends on the scale just set, so it comes last.
    this.point();
  }

  // ---- people
  private get uids(): readonly number[] {
    return this.model.getEmployeeArr();
  }
  private bring(): void {
    this.draw();
    const { employerId } = this.model.getData();
    // The employer's card comes with the same request as the helpers'. With neither there is
    // nothing to ask for.
    const wanted = employerId ? [...this.uids, employerId] : this.uids;
    if (!wanted.length) return;
    const known = ({ data = [] }: { data?: PlayerCard[] }) => {
      if (this._closeFlag) return;
      // The answer replaces all cards, and one without data empties them.
      this.cards = data;
      this.draw();
    };
    HttpUtils.getCrossPlayerInfo(wanted, known, undefined, false);
  }
  /** Places are fixed: whoever has no card any more stands there all the same. */
  private helperAt(place: number): PlayerCard | undefined {
    // Places count from 1 and the array from 0. A place beyond the number of helpers gives
    // undefined, which the callers take as empty.
    return withGone(this.uids, this.cards)[place - 1];
  }

  private draw(): void {
    const { ui, model } = this;
    const { employerId } = model.getData();
    this.drawBoss();
    for (const [i, counter] of this.counters.entries()) this.drawPlace(i + 1, counter);
    this.drawChosen();
    const { score } = model.getCanGetScore();
    const share = model.getShare();
    // Earned, the employer's part and what remains: a score of 500 with a share of 100 shows 500,
    // −100 and 400.
    const sums = [
      { what: "HIRE_MAIN_17", sum: score, style: "value", wait: model.checkIsTanhao() },
      { what: employerId || share ? "HIRE_MAIN_18" : "HIRE_MAIN_20", sum: -share, style: "lack" },
      { what: "HIRE_MAIN_19", sum: score - share, style: "gain" },
    ] as const;
    ui.sums.show(
      sums,
      (cell, { what, sum, style, ...more }) => {
        cell.what.text = Lang(what);
        // The minus is set by hand in front of the positive amount, so the number is formatted
        // alike either way.
        cell.sum.text = sum < 0 ? `−${setPowerNumberShow(-sum)}` : setPowerNumberShow(sum);
        cell.sum.style = sum ? style : "value";
        // Only the first row has `wait`, so the warning stays hidden in the others.
        cell.wait.visible = "wait" in more && more.wait;
      },
      { wait: () => this.explainWaiting() },
    );
    ui.take.red = score > 0;
    ui.take.color = score > 0 ? "main" : "off";
    ui.records.red = (model.getData().noReadNum ?? 0) > 0;
    ui.cup.show(score / this.most(), share > 0);
  }
  /** What the cup would hold if all had worked their whole shift. */
  private most(): number {
    const all = this.uids.map((_, i) => hourlyPay(this.helperAt(i + 1)?.stage ?? 0));
    // Hourly pay times seconds, hence the 3600. Two helpers at 100 and 60 with a shift of 7200
    // seconds make 320, and a score of 80 fills a quarter of the cup. With nobody hired the 1
    // keeps the division in `draw` from being by zero.
    return (all.reduce((sum, pay) => sum + pay, 0) * longestShift()) / 3600 || 1;
  }
  private explainWaiting(): void {
    ShowHintView("globalPrefab", "Wd5_8_small", this.ui.sums.cells[0]?.wait.node, HintSide.Above, {
      desc: "HIRE_MAIN_66",
    });
  }

  // ---- the employer
  private drawBoss(): void {
    const { ui, model } = this;
    const { employerId = 0, historyTotalCut = 0 } = model.getData();
    const works = employerId > 0;
    for (const part of [ui.boss, ui.taken, ui.breakFree, ui.employer, ui.straw]) part.visible = works;
    ui.shut.visible = ui.alone.visible = !works;
    if (!works) return;
    // The first drawing may come before the employer's card has arrived, and `withGone` gives
    // something to show until then.
    const [card] = withGone([employerId], this.cards);
    ui.bossName.text = playerName(card!.name);
    ui.bossPower.text = setPowerNumberShow(card!.power);
    ui.share.text = setPowerNumberShow(historyTotalCut);
    ui.employer.pic = portraitOf(card!.avatarInfo, card!.hero_id);
  }
  private breakFree(): void {
    const { employerId } = this.model.getData();
    // Nobody else is involved in this fight, so the employer's id is given twice.
    if (employerId) challenge(employerId, employerId, HireBattle.Free);
  }

  // ---- those who work here
  private drawPlace(place: number, counter: (typeof this.counters)[number]): void {
    const who = this.helperAt(place);
    // Only an empty place can look closed. Whoever already stands there is shown even if the place
    // is not open.
    const closed = !who && !this.model.checkIsOpenById(place).isOpen;
    counter.show({
      who,
      closed,
      chosen: place === this.place,
      text: who ? seenText(who, WEEK) : closed ? this.lockText(place) : I18N("空位"),
      asleep: !!who && this.isAsleep(who.uid),
    });
  }
  private isAsleep(uid: number): boolean {
    const { takeDonateTime = 0 } = this.model.getEmployeeInfoById(uid) ?? {};
    // Asleep means longer than a full shift since `takeDonateTime`, and exactly a full shift is
    // still awake. Without a known time it counts from 0.
    return getModel("UserModel").getServerTime() - takeDonateTime > longestShift();
  }
  private lockText(place: number): string {
    return I18N(tab.hireSlot[place]!.text);
  }
  private choose(place: number): void {
    const { isOpen, tips } = this.model.checkIsOpenById(place);
    // A locked place answers with its tip and leaves the choice as it was, unless a helper stands
    // there.
    if (!this.helperAt(place) && !isOpen) return ShowTips(I18N(tips));
    this.place = place;
    this.draw();
    this.point();
  }
  /** The panel speaks of the chosen place. */
  private point(): void {
    const { tip, scene } = this.ui;
    // The scene shrinks towards its middle, so each counter's distance from there shrinks too. On
    // a stand 720 wide at 0.8, a counter at 120 is seen at 360 - 240 * 0.8 = 168.
    const x = STAND.w / 2 + (middles[this.place - 1]! - STAND.w / 2) * scene.node.scale;
    tip.node.replace({ left: x - tip.node.w / 2 });
  }
  private drawChosen(): void {
    const { ui, model } = this;
    const who = this.helperAt(this.place);
    ui.helper.visible = !!who;
    ui.nobody.visible = !who;
    if (!who) return;
    const { historyTotalDonate = 0, historyTotalCut = 0 } = model.getEmployeeInfoById(who.uid) ?? {};
    ui.name.text = playerName(who.name);
    ui.stage.text = stageText(who.stage);
    ui.pay.text = `${setPowerNumberShow(hourlyPay(who.stage))}/h`;
    // What the helper has brought in altogether: 300 donated and 100 cut show as 400.
    ui.earned.text = `${Lang("HIRE_MAIN_14")} ${setPowerNumberShow(historyTotalDonate + historyTotalCut)}`;
  }
  private dismiss(): void {
    const who = this.helperAt(this.place);
    if (!who) return;
    dialogWd1_1({
      rxdesc: LangWithParam("HIRE_MAIN_60", [escapeText(playerName(who.name))]),
      lab1: Lang("CURRENCY_TEXT_5"),
      lab2: Lang("CURRENCY_TEXT_4"),
      // `who` was fixed when the dialog opened, so the person named in the question is the one
      // dismissed even if another place is chosen meanwhile.
      callback1: () => ask("EmployServer", "Dismiss", { uid: who.uid }),
    });
  }

  // ---- the cup, and what happened
  private collect(): void {
    claim("EmployServer", "TakeReward", { uid: 0 }, () => this.ui.cup.tip());
  }
  private showRecords(): void {
    enter("EmployServer", "GetRecord", { count: NEWEST, rType: ALL }, ({ records }) => {
      // Marked as read only once the records have arrived.
      this.model.markRead();
      this.ui.records.red = false;
      ShowHintView("globalPrefab", "Wd7_3", undefined, HintSide.Below, { data: { records } });
    });
  }
}
