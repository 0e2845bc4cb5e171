/*
 * Runs the party page: score, gifts, lanterns and the tasks of one chosen day, drawn anew when a
 * watched model changes or another day opens. `refresh` settles the open and the chosen day first,
 * because the lanterns and the list depend on them. Drawing the gifts also sets the length of the
 * dragon, which follows the score. A claim is only sent from here; the page changes once the
 * models have.
 */
import { tab } from "#content/tab";
import type { ScoreGift } from "#content/tables/activities/carnivalG";
import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { BaseLayer, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { barFill } from "#uikit/barFill";
import { claim } from "#uikit/claim";
import { openItem } from "#uikit/icons/openItem";
import { itemName } from "#uikit/itemName";
import { showPrize } from "#uikit/showPrize";
import type { ActLayerInitData } from "../pages";
import { countDown } from "../room";
import { needOf } from "../scoreRules";
import { canClaim } from "../tasks/listTasks";
import { showTaskLine } from "../tasks/taskLine";
import type prefab from "./ActCarnivalLayer.prefab";
import { daysOfTasks, partyGifts } from "./partyRules";

/** Where the first gift stands, how far the next one is; the last one is a person, who stands beside them. */
const [FIRST, PITCH, PERSON] = [38, 61, 640];
/** The dragon: where its head begins, and how much further than the score it reaches. */
const [LEAST, NECK] = [46, 10];
/**
 * The body is wider than the length by the first two, but not narrower than the third; the first
 * fin stands at the fourth.
 */
const [TAIL, END, SHORTEST, FIN] = [44, 44, 230, 84];
/**
 * So many pictures of legs take turns along the body.
 */
const CREW = 5;
/** Seconds for a sweet on its way and for the body to grow; where its mouth is. */
const [FLY, GROW] = [0.3, 0.5];
const MOUTH = [60, 10] as const;
/**
 * Scale of the chosen lantern and its number; the others stay at 1.
 */
const CHOSEN = 1.2;

/** Seven days of tasks. What they bring feeds a paper dragon. */
export class ActCarnivalLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("ActivityCarnivalModel");
  /**
   * The day whose tasks are listed, from 1 on; 0 until a refresh has found an open day.
   */
  private day = 0;
  /**
   * Open days as of the last refresh. The timer compares the model with it to notice a new day.
   */
  private open = 0;
  /**
   * The length last aimed at; 0 means the dragon was not drawn yet and appears without growing.
   */
  private length = 0;

  override oninit(): void {
    const { ui, inData } = this;
    const { title, artTitle = title } = tab.activity[inData.actId]!;
    ui.title.text = I18N(artTitle);
    const [star] = partyGifts().slice(-1);
    ui.who.text = itemName(star!.award[0]);
    ui.carl.onTap(() => this.tapGift(star!));
    countDown(this, inData, ui.time);
    this.keepDrawn(() => this.refresh(), "ActivityCarnivalModel", "ItemModel", "BattleModel", "UserModel");
    // Midnight lights the next lantern.
    this.delayCall(1000, () => this.model.openDays(inData.openId) !== this.open && this.refresh());
  }

  private refresh(): void {
    const { ui, model, inData } = this;
    const { openId } = inData;
    const open = model.openDays(openId);
    // The party is over: its tab makes room as soon as it is seen.
    if (open < 1) return;
    // A new count of open days, the first one included, moves the choice to the newest day. Other
    // redraws leave the player's choice alone.
    if (open !== this.open) this.day = this.open = open;
    ui.score.text = model.score;
    this.showGifts();
    this.showLanterns();
    const take = (taskId: number) => claim("CarnivalServer", "GetDailyReward", { openId, taskId });
    ui.tasks.show(model.tasksOf(openId, this.day), ({ task }, one) => showTaskLine(task, one, take));
  }

  private showLanterns(): void {
    const { ui, model, inData, open } = this;
    ui.lanterns.show(
      daysOfTasks().map((_, i) => i + 1),
      ({ paper, day: number, lock, red, soon, when }, day) => {
        const isOpen = day <= open;
        const isChosen = day === this.day;
        paper.pic = isChosen ? "tex/party/now" : isOpen ? "tex/party/open" : "tex/party/shut";
        paper.node.scale = number.node.scale = isChosen ? CHOSEN : 1;
        number.text = day;
        lock.visible = !isOpen;
        // A day that is still shut gets no dot, even if its tasks could already be claimed.
        red.show(isOpen && canClaim(model.tasksOf(inData.openId, day)));
        soon.visible = day === open + 1;
        when.text = I18N("明天");
      },
      { paper: (day) => this.choose(day) },
    );
  }
  /**
   * With 3 days open, day 4 waits 1 and is announced for tomorrow, while day 6 waits 3 and is told
   * with that number. Neither changes the choice.
   */
  private choose(day: number): void {
    const wait = day - this.open;
    if (wait > 0) return ShowTips(wait === 1 ? I18N("明天就点亮") : format(I18N("再过{0}天点亮"), wait));
    if (day === this.day) return;
    this.day = day;
    this.ui.tasks.scrollTo(0);
    this.refresh();
  }

  // ---- the dragon ----
  private showGifts(): void {
    const { ui, model, inData } = this;
    const gifts = partyGifts();
    const due = model.giftsDue(inData.openId);
    // Turns the share of the bar into a count of gifts, with fractions between two of them.
    const fill = barFill(model.score, gifts.map(needOf)) * gifts.length;
    ui.gifts.show(gifts, ({ whole, steamer, award, need }, gift, i) => {
      const isPerson = i === gifts.length - 1;
      const isTaken = model.checkItemHasTaken(inData.openId, gift.id);
      const [itemId, count] = gift.award;
      whole.node.replace({ x: isPerson ? PERSON : FIRST + PITCH * i });
      // The person's award stays hidden until it is due or taken. The other gifts show theirs from
      // the start, under a steamer until the score is reached.
      award.visible = !isPerson || isTaken || due.includes(gift.id);
      steamer.visible = !isPerson && needOf(gift) > model.score;
      const take = due.includes(gift.id) ? () => this.tapGift(gift) : undefined;
      showPrize(award, { itemId, count, isGetSp: isTaken, hideLevel: true, hideNewSp: true }, take);
      // A hero's are wider than so small a cell.
      award.ui.stars.visible = false;
      need.text = needOf(gift);
    });
    // Its body ends where the score is; the last stretch leads to whoever stands there.
    const length = Math.max(FIRST + PITCH * (Math.min(fill, gifts.length - 1) - 1) + NECK, LEAST);
    // A fill of 3 gives 38 + 61 × 2 + 10 = 170, just past the third gift at 160. A fill of 0 would
    // give -13 and is raised to 46.
    const before = this.length;
    this.length = length;
    // A growth still under way must end here, or it would go on setting the old length.
    stopTweens(ui.head.node);
    // An unchanged length is drawn all the same, since the growth just stopped may have left the
    // body halfway.
    if (!before || before === length) return this.stretch(length);
    this.feed();
    tween(ui.head.node)
      .delay(FLY)
      .run(GROW, (t) => this.stretch(before + (length - before) * t), "backOut")
      .start();
  }
  /** A sweet flies from the stall into its mouth. */
  private feed(): void {
    const { candy, head, lanterns } = this.ui;
    // Both ends of the flight lie in other nodes, so their points go through world coordinates
    // into those of the candy's parent.
    const to = (on: Node, x: number, y: number) => {
      const place = on.toWorld(x, y);
      return candy.node.parent!.toLocal(place.x, place.y);
    };
    const from = to(lanterns.node, 0, 40);
    candy.visible = true;
    candy.node.setPositionXY(from.x, from.y);
    // The goal is worked out once, at the start. That holds because the head does not grow away
    // before `FLY` has passed.
    tween(candy.node)
      .to(FLY, { ...to(head.node, ...MOUTH), angle: 300 }, "quadOut")
      .call(() => {
        candy.visible = false;
      })
      .start();
  }
  private stretch(length: number): void {
    const { ui } = this;
    // A length of 170 gives a width of 258 and a left of -44. At 46 the width is held at 230 and
    // left becomes -140, so the surplus lies beyond the left edge.
    const w = Math.max(length + TAIL + END, SHORTEST);
    ui.body.node.replace({ w, left: length + END - w });
    ui.head.node.replace({ left: length - 100 });
    // One pair for each full 76, but at least one: a length of 170 has two, at 152 and 76, counted
    // from the head backwards.
    const legs = Array.from({ length: Math.max(Math.floor(length / 76), 1) }, (_, i) => i);
    ui.legs.show(legs, ({ feet }, _, i) => {
      feet.pic = `tex/party/legs${(i % CREW) + 1}` as "tex/party/legs1";
      feet.node.replace({ x: length - 18 - 76 * i });
    });
    // Fins count from the tail instead and so keep their places while the body grows. A length of
    // 170 has one, at 84; below 128 there is none.
    const fins = Array.from({ length: Math.max(Math.floor((length - FIN) / 44), 0) }, (_, i) => i);
    ui.fins.show(fins, ({ fin }, _, i) => fin.node.replace({ x: FIN + 44 * i }));
  }
  /**
   * The person can be tapped at any time, so whether the gift is due is asked here again; if not,
   * its item is shown instead.
   */
  private tapGift(gift: ScoreGift): void {
    const { openId } = this.inData;
    const [itemId, count] = gift.award;
    if (!this.model.giftsDue(openId).includes(gift.id)) return openItem({ itemId, count, hideNewSp: true });
    claim("CarnivalServer", "GetStageReward", { openId, stageId: gift.id });
  }
}
