/*
 * Runs the betting on the current match. Changes in RollWarModel lead to choosePanel, which picks
 * the match or the pause and draws it. A new round first goes through meet, which clears the
 * boards and asks for players and teams; the odds and the bets are drawn anew each time. The
 * round's beginTime ties late answers to their round, and a known winnerId means that betting is
 * over and the match can be watched.
 */
import { BUN_CHIPS } from "#content/items";
import { FIRST_TOKENS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { BaseLayer, ReflashMergeType, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { heroPicture } from "#uikit/icons/heroPicture";
import { itemPicture } from "#uikit/icons/itemLook";
import { oddsOf, shares } from "./bets";
import { watchBet } from "./bets/betting";
import { CLOCK, higher } from "./board/heights";
import { joinCrowd } from "./board/joinCrowd";
import { idsOf } from "./board/showMeeting";
import { countdown, nextStart } from "./countdown";
import { Roll_Battle_Stage } from "./phases";
import type prefab from "./RollWarLayer2.prefab";
import { betSeconds, raceRound } from "./schedule";
import { drawEntries, explain, showBets } from "./ways";

/**
 * The first is the width of the bar along which the bun moves, the same as in the prefab; the
 * second is how far the fighters shift on a higher screen.
 */
const [PULL, BEHIND] = [664, 96];
/**
 * In the order of opposingSides, so index 0 is red; names such as redHero are built from these
 * words.
 */
const sides = ["red", "blue"] as const;

/** The match of this round: both sides' teams, the odds, and two minutes to choose one of them. */
export class RollWarLayer2 extends BaseLayer<typeof prefab> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("RollWarModel");
  /** When the round began whose players stand there. */
  private round = 0;

  override oninit(): void {
    const { ui } = this;
    // Mirrored, so that the blue fighter faces the red one.
    for (const hero of [ui.blueHero, ui.restingBlue]) hero.node.scaleX = -1;
    ui.coins.icon = itemPicture(BUN_CHIPS);
    ui.records.onTap(showBets);
    ui.betRed.onTap(() => this.bet(0));
    ui.betBlue.onTap(() => this.bet(1));
    // The button can be tapped before the match as well and then tells why there is nothing to
    // watch.
    ui.watch.onTap(() => (this.hasBegun ? watchBet() : ShowTips(I18N("战斗尚未开始"))));
    ui.go.text = I18N("我的押注");
    ui.go.onTap(showBets);
    ui.rules.onTap(() => explain(ui.rules));
    drawEntries(ui);
    joinCrowd(this);
    this.resize();
    this.keepDrawn(() => ui.coins.show(getModel("ItemModel").getCountByItemId(BUN_CHIPS)), "ItemModel");
    this.registerListenerInView("RollWarModel", this, (tag) => {
      this.choosePanel();
      // Heard late, after another screen, it tells of a round that is over.
      if (tag === "startBattle" && this.hasBegun && this.rootNode.visible) watchBet();
    });
    this.choosePanel();
    this.delayCall(1000, () => this.tellTime());
  }
  override resize(): void {
    const { ui } = this;
    const up = higher();
    // The clock takes half of the extra height, which keeps it in the middle of the space gained.
    ui.clock.node.replace({ top: CLOCK - up / 2 });
    for (const hero of [ui.redHero, ui.blueHero, ui.versus]) hero.node.replace({ y: up ? -BEHIND : 0 });
  }
  override onShow(): void {
    this.choosePanel();
  }
  /**
   * The winner is known as soon as the match starts, so this also marks the end of betting.
   */
  private get hasBegun(): boolean {
    return !!this.model.getGuess()?.winnerId;
  }

  // ---- what is seen
  private choosePanel(): void {
    // A match that is on but has no guess data yet shows neither panel; the pause would be wrong
    // then.
    const { ui, model } = this;
    const { status } = model.getRollBattleStatus();
    const isOn = status === Roll_Battle_Stage.Score || status === Roll_Battle_Stage.Final;
    const guess = model.getGuess();
    ui.bettingHasStart.visible = isOn && !!guess;
    ui.bettingNotStart.visible = !isOn;
    if (!isOn) this.drawPause();
    else if (guess) {
      // meet empties the boards and sends requests, so it runs once for each round, while the bets
      // may change at any time.
      if (guess.beginTime !== this.round) this.meet();
      this.drawBets();
    }
    this.tellTime();
  }
  private drawPause(): void {
    const { ui } = this;
    ui.restingRed.show("tex/hero/boxer");
    ui.restingBlue.show("tex/hero/dancer");
    ui.headline.text = Lang("ROLL_WAR_MAIN_4");
    ui.need.text = Lang("ROLL_WAR_GUESS_1");
    ui.standing.text = "";
  }
  /** Answers that come when another round has begun belong to nobody. */
  private meet(): void {
    const { ui, model } = this;
    const { beginTime = 0, opposingSides } = model.getGuess()!;
    this.round = beginTime;
    const ids = idsOf(opposingSides);
    // Wraps a draw so that it runs just for its own round: an answer asked for when beginTime was
    // 1000 is dropped once this.round is 1200, or once the layer has closed.
    const ifNow = (draw: () => void) => () => !this._closeFlag && this.round === beginTime && draw();
    // Clears the last round's teams before the new answers come.
    for (const side of sides) ui[side].begin();
    const introduce = () => {
      for (const [i, side] of sides.entries()) ui[side].showPlayer(model.getPlayerInfo(ids[i]));
    };
    model.getPlayersSimpleInfo(ids, ifNow(introduce));
    for (const [i, side] of sides.entries())
      model.getFromation(ids[i]!, (teams) =>
        ifNow(() => {
          ui[side].showTeams(teams);
          // Has to follow showTeams, since the captain is read from the board.
          ui[`${side}Hero`].show(heroPicture(ui[side].captain));
        })(),
      );
  }
  private drawBets(): void {
    const { ui, model } = this;
    const { opposingSides = [], myBetId = 0, winnerId } = model.getGuess()!;
    const buttons = [ui.betRed, ui.betBlue];
    for (const [i, side] of sides.entries()) {
      // No bet is 0, so the first check keeps a side without a real id from passing as the
      // player's choice.
      const isMine = !!myBetId && opposingSides[i]?.id === myBetId;
      ui[side].ui.odds.visible = true;
      ui[side].ui.ofTeam.visible = false;
      ui[side].ui.odds.show(oddsOf(opposingSides[i]));
      ui[side].ui.bet.visible = isMine;
      // The colour is a hint; a tap still reaches bet, which tells why it refuses.
      buttons[i]!.color = isMine || winnerId ? "off" : "main";
    }
    const [left] = shares(opposingSides, Setting[FIRST_TOKENS]);
    ui.support.progress = left;
    // Measured from the middle of the bar: a share of 0.5 gives 0, and 0.6 gives 664 * 0.1 = 66.4
    // to the right.
    ui.bun.node.replace({ x: PULL * (left - 0.5) });
    const red = Math.round(100 * left);
    ui.share1.text = `${red}%`;
    // Taken as the rest, so that both add up to 100; rounding 12.5 and 87.5 apart would give 13
    // and 88.
    ui.share2.text = `${100 - red}%`;
    ui.watch.color = winnerId ? "main" : "off";
  }
  private tellTime(): void {
    const { ui, model } = this;
    const guess = model.getGuess();
    const now = getModel("UserModel").getServerTime();
    if (ui.bettingNotStart.visible) {
      // Without a next start the caption changes and the time stays empty.
      const start = nextStart();
      ui.caption.text = Lang(start ? "ROLL_WAR_GUESS_2" : "ROLL_WAR_GUESS_3");
      ui.time.text = start ? countdown(start) : "";
      return;
    }
    if (!guess) return;
    const { des1 = "", des2 = "" } = tab.rollWarScore[model.round] ?? {};
    ui.title.text = Lang(des2);
    ui.stage.text = Lang(des1);
    const { winnerId, beginTime = 0 } = guess;
    // Both spans count from the start of the round, so the clock jumps to the longer goal when the
    // winner becomes known. With a beginTime of 5000 and 120 seconds to bet, it shows 30 at 5090.
    const end = beginTime + (winnerId ? raceRound() : betSeconds());
    ui.clock.show(end - now, I18N(winnerId ? "距离下一轮" : "押注结束时间"));
  }

  // ---- what can be done
  private bet(side: 0 | 1): void {
    const { model } = this;
    const { myBetId, opposingSides = [], autoTaken } = model.getGuess() ?? {};
    const card = model.getPlayerInfo(opposingSides[side]?.id);
    // One bet a round: this is checked before the start of the match, so a player who has bet
    // hears of that first.
    if (myBetId) return ShowTips(Lang("ROLL_WAR_GUESS_13"));
    if (this.hasBegun) return ShowTips(Lang("ROLL_WAR_GUESS_16"));
    // Without the card the dialog has nobody to show, so the tap does nothing until it has
    // arrived.
    if (!card) return;
    const choose = () => {
      // The power of the teams on the board counts; while that is still 0, the card's own has to
      // do.
      const power = this.ui[sides[side]].power || card.power;
      ShowDialog("rollWar", "BettingDialog", { card, power, odds: oddsOf(opposingSides[side]) });
    };
    // Unless the coins are already taken automatically, that is asked for first, and the dialog
    // opens with the answer.
    if (autoTaken) choose();
    else ask("WarRollServer", "TakeGuessCoinAuto", { autoType: 1 }, choose);
  }
}
