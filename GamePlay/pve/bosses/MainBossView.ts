/*
 * Draws a scrolling street of bosses, a line of prizes, the hourly income and a jar that fills
 * with tips. `oninit` wires the taps and hands `refresh` over to be redrawn with `MainBossModel`
 * and `BattleModel`; `fillBoss` then works out for a chapter whether its boss is beaten, next or
 * still waiting, and dresses the cell to match. The jar has a timer of its own as well, since its
 * content follows the clock. Two fields remember the last drawing: `at` stops the street from
 * scrolling again within one chapter, and `tips` tells whether a new tip has to fall.
 */
import { tab } from "#content/tab";
import type { MainBossChapter } from "#content/tables/stages/mainBossChapter";
import { layout } from "#engine/layout";
import type { CellOf } from "#engine/list/TableView";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import { BaseView, HintSide, ShowDialog, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { itemPicture } from "#uikit/icons/itemLook";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { shortNumber, written } from "#uikit/numbers";
import { showRewardView } from "#uikit/rewards";
import { diamonds, gold } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { earnings } from "../incomeRules";
import { bossBonus, jarSize } from "./bossRules";
import type prefab from "./MainBossView.prefab";
import { BEND, PRIZES } from "./parts";

type Ui = View<"MainBossView">["ui"];
type Boss = CellOf<Ui["bosses"]>;

const HOUR = 3600;
/** Of the road before the first boss. */
const LEAST = 16;
/** Each side of the road by turns. */
const [NEAR, FAR] = [-4, 18];
/** Who comes later keeps the feet behind the sign, and the card as well. */
const BEHIND = 70;

/** Boss Street: who is beaten, who is next, and the jar into which the beaten pay. */
export class MainBossView extends BaseView<typeof prefab> {
  override readonly music = "music/rush";
  private readonly model = getModel("MainBossModel");
  /** The chapter to which the street was last scrolled. */
  private at = 0;
  /**
   * Infinity makes the first comparison in `refreshJar` fail, so tips that already lay there when
   * the screen opened don't drop in.
   */
  private tips = Infinity;

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [gold, diamonds],
    };
  }

  override oninit(): void {
    const { ui, model } = this;
    ui.close.onTap(() => this.close());
    ui.fight.onTap(() => this.openChapter(model.getCurChapterData().id));
    ui.jar.onTap(() => this.emptyJar());
    // Time alone changes the count and the countdown, without any change in a model.
    this.delayCall(1000, () => this.refreshJar());
    this.keepDrawn(() => this.refresh(), "MainBossModel", "BattleModel");
    model.lookAround();
  }

  private refresh(): void {
    const { ui, model } = this;
    const current = model.getCurChapterData();
    const seen = Object.values(tab.mainBossChapter).filter((row) => row!.id <= current.show) as MainBossChapter[];
    // Integer keys come out ascending, so the reversal puts the farthest chapter on top. It
    // happens in place: the index that `jump` gets below is counted in this reversed order too.
    ui.bosses.show(seen.reverse(), (cell, chapter) => this.fillBoss(cell, chapter, current.id), {
      card: ({ id }) => this.openChapter(id),
      place: ({ id }) => this.openChapter(id),
      claim: ({ id }) => claim("MainBossServer", "TakeChapterReward", { ids: [id] }),
    });
    this.showPrizes();
    this.showIncome();
    this.refreshJar();
    ui.fight.text = model.next ? I18N("开打！") : I18N("整条街都服了");
    ui.fight.color = model.mayFight ? "main" : "off";
    ui.fight.red = model.checkStageRedPoint();
    // Claiming a prize or another redraw within the same chapter must leave the street where the
    // player has scrolled it.
    if (this.at === current.id) return;
    this.at = current.id;
    this.delayCall(1, () => this.jump(seen.findIndex(({ id }) => id === current.id)), 1, "jump");
  }
  /** Below the line with the prizes. Where the street begins it goes on until two bosses have all the room. */
  private jump(boss: number): void {
    const { street, end } = this.ui;
    // A street 1500 high gets an end of 1500 - 190 - 720 = 590; one of 900 would get -10 and takes
    // 16 instead. The layout has to follow at once, so that the scrolling below reckons with the
    // new height.
    end.node.replace({ h: Math.max(street.node.h - PRIZES - 2 * BEND, LEAST) });
    layout();
    street.scrollTo(BEND * boss);
  }

  // ---- the street ----
  private fillBoss(cell: Boss, chapter: MainBossChapter, current: number): void {
    const { model } = this;
    const { id, name, pic, bubble, stageNum, award } = chapter;
    // After the last boss the current chapter stays the last one, but `model.next` is empty: it
    // then counts as beaten and no longer as next.
    const isNext = id === current && !!model.next;
    const isBeaten = id <= model.getCurUnLockChapter();
    const isDue = model.isDue(id);
    const waits = !isNext && !isBeaten;
    const odd = id % 2 === 1;
    cell.road.pic = `tex/bosses/street${odd ? 1 : 2}`;
    // The opposite side is cleared along with it, so that a cell filled before for a chapter of
    // the other parity keeps no old anchor.
    cell.place.node.replace(odd ? { left: undefined, right: NEAR } : { left: NEAR, right: undefined });
    cell.card.node.replace(odd ? { left: FAR, right: undefined } : { left: undefined, right: FAR });
    cell.spot.visible = isNext;
    cell.tub.visible = isBeaten;
    cell.steam.visible = waits;
    const size = isNext ? 330 : 220;
    cell.who.node.replace({ w: size, h: size, bottom: isBeaten ? 76 : waits ? BEHIND : 26 });
    cell.who.show(`tex/hero/${pic}`);
    cell.who.node.opacity = waits ? 150 : 255;
    cell.speech.visible = isNext;
    cell.speech.node.replace({ left: odd ? -30 : 20 });
    cell.says.text = bubble;

    const open = model.hasPassed(chapter);
    // Out of the way of the line with the prizes, while the next boss stands below it.
    cell.card.node.replace({ y: waits ? 70 : 0 });
    cell.card.pic = waits ? "tex/bosses/grayCard" : "tex/ui/panel/card";
    cell.number.text = id;
    cell.name.text = name;
    cell.progress.visible = isNext;
    cell.progress.show(model.beatenOf(id), stageNum);
    // The prizes stay in sight until they are claimed: first as a promise, then beside the button.
    cell.rewards.visible = isNext || isDue;
    if (cell.rewards.visible) cell.rewards.show(award);
    // The share of a single chapter, the same on each card. `rate1` is in thousandths, so 20 reads
    // as +2%.
    const { rate1, exrt2 } = bossBonus(1);
    cell.gains.visible = !waits;
    cell.gold.text = `+${written(rate1 / 10)}%`;
    cell.medals.text = format(I18N("+{0}/小时"), exrt2);
    cell.claim.visible = isDue;
    cell.claim.red = isDue;
    cell.closed.visible = waits || (isNext && !open);
    // A later chapter names the boss before it. Otherwise the main line is what holds it back, and
    // as `isOpenAt` wants a stage beyond `condition`, the one after it is named.
    cell.why.text =
      id > current
        ? format(I18N("先打赢{0}"), tab.mainBossChapter[id - 1]!.name)
        : format(I18N("第{0}关"), tab.stage[chapter.condition + 1]!.ib);
  }
  private openChapter(id: number): void {
    // Card, figure and the fight button all end here; chapters beyond the current one stay shut.
    if (id > this.model.getCurChapterData().id) return;
    ShowDialog("mainBoss", "MainBossChapterDialog", { id });
  }

  private showPrizes(): void {
    const { ui, model } = this;
    const beaten = model.getCurUnLockChapter();
    const chapters = model.getRwChapterData();
    ui.prizes.show(
      chapters,
      (cell, { id, item }) => {
        const done = id <= beaten;
        cell.flag.pic = `tex/bosses/pennant${done ? "Done" : ""}`;
        cell.prize.pic = itemPicture(item);
        cell.chapter.text = done ? "" : id;
        cell.reached.visible = done;
      },
      { flag: ({ item }) => globalShowItemDetailHint({ itemId: item }) },
    );
    // With nobody beaten this would be -1.
    ui.prizes.scrollTo(Math.max(beaten - 1, 0));
  }
  private showIncome(): void {
    const { ui, model } = this;
    const row = getModel("AfkModel").getAfkCfgByStageId(getModel("BattleModel").getStageId())!;
    // Within this method `gold` is the amount and hides the imported entry of the top bar.
    const [[, gold], [, medals]] = earnings(row, HOUR);
    const { rate1, exrt2 } = model.getAfkAddEffect();
    ui.goldRate.text = format(I18N("{0}/小时"), shortNumber(gold));
    ui.goldMore.text = rate1 ? `+${written(rate1 / 10)}%` : "";
    ui.medalsRate.text = format(I18N("{0}/小时"), shortNumber(medals));
    ui.medalsMore.text = exrt2 ? format(I18N("+{0}/小时"), exrt2) : "";
  }

  // ---- the jar ----
  private refreshJar(): void {
    const { ui, model } = this;
    const { tips, next } = model.jar();
    const size = jarSize();
    const { item } = tab.mainBossAuto[model.tip.id ?? 0] ?? {};
    ui.count.text = `${tips}/${size}`;
    ui.full.show(tips >= size || model.mustChoose);
    // The order matters: a running countdown comes first, then the full jar, then the missing
    // choice. What remains is that nobody has been beaten yet.
    ui.nextTip.text = next
      ? format(I18N("{0}后又有小费"), DateTool.getTiming(next))
      : tips >= size
        ? I18N("满啦，点一下罐子")
        : model.mustChoose
          ? I18N("点一下罐子，选选收什么")
          : I18N("打赢一位首领，就有小费");
    const pic = item && itemPicture(item);
    // Cells count from the top, tips from the bottom: with 5 tips in a jar of 12, cells 7 to 11
    // are filled.
    const places = Array.from({ length: size }, (_, i) => i >= size - tips);
    ui.tips.show(places, (cell, filled) => {
      cell.tip.visible = filled;
      if (filled && pic) cell.tip.pic = pic;
    });
    // The topmost filled cell holds the newest tip. It can be taken once the cells are shown, and
    // the old count must still be there to compare. If several came at once, one falls.
    if (tips > this.tips) this.drop(ui.tips.cells[size - tips]!.tip.node);
    this.tips = tips;
  }
  /** Plop. */
  private drop(tip: Node): void {
    tip.y = 150;
    tween(tip).to(0.3, { y: 0 }, "quadIn").start();
  }
  private emptyJar(): void {
    const { model, ui } = this;
    // Without a chosen kind there is nothing to collect, so the tap leads to the choice.
    if (!model.tip.id) return ShowDialog("mainBoss", "MainBossPieceDialog");
    ask("MainBossServer", "TakeAfkReward", {}, ({ show }) => {
      if (show.length) showRewardView({ rewardData: show });
      else ShowHintView("mainBoss", "MainBossHint", ui.jar.node, HintSide.Above, {});
    });
  }
}
