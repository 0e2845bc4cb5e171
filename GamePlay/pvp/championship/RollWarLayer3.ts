/*
 * Shows the player's own part in the championship: either the current match with past results, or
 * a pause page with a button that leads on. choose() asks the server, stores the answer in
 * RollWarModel and then calls draw(), which picks one of the two pages from the model and the
 * calendar. The counter `asked` ties an answer to its question, so that an older answer draws
 * nothing. tellTime() reads which page is visible, so draw() has to set that first.
 */
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseLayer, ReflashMergeType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { DuelBattleLog } from "#proto/gen/messages";
import { lookAtDuelist } from "#uikit/players";
import { nameOf } from "../arena/playerNames";
import { fillBattleRow } from "../battleRow";
import { duelsRest, enterDuels } from "../duel/duelDoor";
import { seenByPlayer, showDuel } from "../showDuel";
import { BOARD_TOP, CLOCK, higher } from "./board/heights";
import { countdown, nextStart } from "./countdown";
import { Roll_Battle_Stage, waitsForFinal } from "./phases";
import type prefab from "./RollWarLayer3.prefab";
import { betSeconds, raceRound } from "./schedule";
import { standing } from "./standing";
import { watchMyMatch } from "./watchMatch";
import { drawEntries, explain } from "./ways";

type Log = Partial<DuelBattleLog>;
type Cell = CellOf<View<"RollWarLayer3">["ui"]["fights"]>;
const sides = ["red", "blue"] as const;
const FINAL = 13;
const BETS = 1;

/** The player's own way through the championship: this round's match, and all before. */
export class RollWarLayer3 extends BaseLayer<typeof prefab, { changeView: (tab: number) => void }> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("RollWarModel");
  /** Answers to earlier questions are late. */
  private asked = 0;

  override oninit(): void {
    const { ui } = this;
    ui.blueHero.node.scaleX = -1;
    ui.redHero.show("tex/hero/boxer");
    ui.blueHero.show("tex/hero/dancer");
    ui.watch.onTap(() => (this.hasBegun ? this.watch() : ShowTips(I18N("战斗尚未开始"))));
    ui.rules.onTap(() => explain(ui.rules));
    drawEntries(ui);
    this.resize();
    this.registerListenerInView("RollWarModel", this, (tag) => {
      // Bets and cheers change nothing on this page, so their tags are skipped, as is a call
      // without a tag. A hidden layer skips the rest too, and onShow() asks again.
      if (!tag || tag === "guess" || tag === "notifyLike" || !this.rootNode.visible) return;
      // Heard late, after another screen, it tells of a round that is over.
      this.choose(tag === "startBattle" ? () => this.hasBegun && this.watch() : undefined);
    });
    this.choose();
    this.delayCall(1000, () => this.tellTime());
  }
  override resize(): void {
    this.ui.clock.node.replace({ top: CLOCK - higher() / 2 });
    this.ui.board.node.replace({ top: BOARD_TOP - higher() / 2 });
  }
  override onShow(): void {
    this.choose();
  }
  /**
   * winnerId is 0 while bets are open and arrives with the push that begins the battle, so a known
   * winner means that there is a battle to watch.
   */
  private get hasBegun(): boolean {
    return !!this.model.getGuess()?.winnerId;
  }
  private watch(): void {
    watchMyMatch(() => this.choose());
  }

  // ---- what is seen
  private choose(then?: () => void): void {
    const { model } = this;
    // Each call makes earlier questions stale: if question 4 is answered after question 5 was put,
    // its answer still goes into the model, but 4 !== 5 stops the drawing and its `then`.
    const question = ++this.asked;
    const draw = () => {
      if (this._closeFlag || question !== this.asked) return;
      this.draw();
      then?.();
    };
    // With stage None just the rank is fetched: setMyRank() keeps the rest of the stored battle
    // info, whereas setMyBattleInfo() replaces it whole.
    if (model.getRollBattleStatus().status === Roll_Battle_Stage.None)
      ask("DuelServer", "GetCrossSelfRank", {}, ({ myRank }) => {
        model.setMyRank(myRank);
        draw();
      });
    else
      ask("WarRollServer", "GetMyBattleInfo", {}, ({ info }) => {
        model.setMyBattleInfo(info);
        draw();
      });
  }
  private draw(): void {
    const { ui, model } = this;
    const { status } = model.getRollBattleStatus();
    const plays = status !== Roll_Battle_Stage.None && model.ifInRace();
    ui.race.visible = plays;
    ui.pause.visible = !plays;
    if (plays) this.drawRace();
    else this.drawPause();
    this.tellTime();
  }
  private drawPause(): void {
    const { ui } = this;
    const { title, caption, need, rank, toDuels } = standing();
    ui.headline.text = title;
    ui.caption.text = caption;
    ui.need.text = need;
    ui.standing.text = rank;
    ui.go.text = Lang(toDuels ? "ROLL_WAR_ME_5" : "ROLL_WAR_ME_13");
    const rests = toDuels && duelsRest();
    ui.go.color = rests ? "off" : "main";
    if (rests) ui.go.onTap(() => ShowTips(I18N("休赛中")));
    else ui.go.onTap(() => (toDuels ? enterDuels() : this.inData.changeView(BETS)));
  }
  private drawRace(): void {
    const { ui, model, asked } = this;
    const { opposingSideIds: ids = [], logs = [] } = model.getMyBattleInfo() ?? {};
    // `asked` is taken once at the start of this draw, so answers that come after a newer choose()
    // or after closing are dropped.
    const ifNow = (show: () => void) => () => !this._closeFlag && asked === this.asked && show();
    const opponents = logs.map((log) => seenByPlayer(log).opponent);
    const people = () => {
      for (const [i, side] of sides.entries()) ui[side].showPlayer(model.getPlayerInfo(ids[i]));
      // The copy matters: reverse() works in place and would turn the model's own list round at
      // each draw.
      this.drawLogs([...logs].reverse());
    };
    for (const [i, side] of sides.entries()) {
      ui[side].begin();
      // Known teams are handed over at once, within this call, so begin() has to run first.
      if (ids[i]) model.getFromation(ids[i]!, (teams) => ifNow(() => ui[side].showTeams(teams))());
    }
    model.getPlayersSimpleInfo([...ids, ...opponents], ifNow(people));
    ui.watch.color = this.hasBegun ? "main" : "off";
  }
  private drawLogs(logs: readonly Log[]): void {
    const { ui } = this;
    if (logs.length) ui.none.visible = false;
    else ui.none.show(I18N("还没打过，铃铛都无聊了。"));
    ui.fights.show(logs, (cell, log) => this.fill(cell, log), {
      head: (log) => lookAtDuelist(seenByPlayer(log).opponent),
      report: showDuel,
    });
  }
  private fill(cell: Cell, log: Log): void {
    const { opponent, points, win } = seenByPlayer(log);
    const card = this.model.getPlayerInfo(opponent);
    // A win of 12 reads "+12"; otherwise the number is printed as seenByPlayer() gives it.
    const change = win ? `+${points}` : String(points);
    fillBattleRow(cell, { card, name: card && nameOf(card), win, change, better: win });
  }
  private tellTime(): void {
    const { ui, model } = this;
    const times = model.getRollWarTimes();
    const stage = model.getRollBattleStatus();
    if (ui.pause.visible) {
      const ends = { [Roll_Battle_Stage.Score]: times?.scoreEndT, [Roll_Battle_Stage.Final]: times?.killEndT };
      // Score and Final count down to their own end. Another status, or an end that is missing,
      // falls back to nextStart().
      const end = (ends as { [status: number]: number | undefined })[stage.status] ?? nextStart();
      ui.time.text = end ? countdown(end) : "";
      return;
    }
    const { winnerId, beginTime = 0 } = model.getGuess() ?? {};
    const waits = waitsForFinal(model.getMyRank(), stage);
    const { des1 = "", des2 = "" } = tab.rollWarScore[waits ? FINAL : model.round] ?? {};
    ui.title.text = Lang(des2);
    ui.stage.text = Lang(des1);
    // With beginTime 1000, betSeconds() 60 and raceRound() 300, say, the clock runs to 1060 while
    // bets are open, to 1300 once a winner is known, and to 1360 while waiting for the final.
    const end = beginTime + (waits ? raceRound() + betSeconds() : winnerId ? raceRound() : betSeconds());
    const until = winnerId && !waits ? "距离下一轮" : "战斗开始时间";
    ui.clock.show(end - getModel("UserModel").getServerTime(), I18N(until));
  }
}
