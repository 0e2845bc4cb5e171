/*
 * Puts the stages of the model on the cards, lets the player pick one and leads into it. `lay`
 * sets the cards without a turn when the layer starts; later changes go through `deal`, which
 * turns only the cards whose stage differs. Both end in `offer`, which sets the main button of the
 * view to suit the table. Fights start from here and hold back dealing until their rewards are
 * chosen, while other stops are entered on the server and then opened by the view.
 */
import { tab } from "#content/tab";
import { BaseLayer, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { RogueStage } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { dialogWd1_1 } from "#uikit/openPopups";
import { fightStage } from "../fightStage";
import { isFight, isLarge, RogueStageTypeS, SLOTS, storiesPassed } from "../runRules";
import { chooseWhatWaits } from "./choose";
import type prefab from "./ExplorationChooseStageLayer.prefab";
import type { ExplorationChooseView } from "./ExplorationChooseView";
import { doing } from "./stageLook";

/** Seconds between two cards that turn over. */
const BEAT = 0.08;

/** The cards on the table. Whatever changes there turns over; at rest they show what lies there. */
export class ExplorationChooseStageLayer extends BaseLayer<typeof prefab, { run: ExplorationChooseView }> {
  private readonly model = getModel("ExplorationModel");
  /** The card that the player has picked; 0 for none. */
  private picked = 0;
  /** The player is away: nothing turns over before somebody looks. */
  private away = false;

  /**
   * Runs in step with SLOTS: the card at index i shows the stage in slot SLOTS[i], so the order of
   * both must agree.
   */
  private get cards() {
    const { card1, card2, card3, card4 } = this.ui;
    return [card1, card2, card3, card4];
  }
  override oninit(): void {
    const { ui } = this;
    for (const [i, card] of this.cards.entries()) {
      card.onTap(() => this.pick(SLOTS[i]!));
      // The id is read at the tap, because the card changes its stage over time.
      card.ui.skip.onTap(() => ask("RogueServer", "SkipStage", { id: card.id }));
    }
    ui.back.onTap(() => this.inData.run.close());
    this.lay();
    this.registerListenerInView("ExplorationModel", this, () => this.delayCall(0, () => this.deal(), 1, "deal"));
  }
  /** Back from a stop. */
  override onShow(): void {
    // Must come before `deal`, which does nothing while the player is away.
    this.away = false;
    this.deal();
    this.offer();
  }
  override onHide(): void {
    this.away = true;
  }

  private stageAt(slot: number): RogueStage | undefined {
    return this.model.getStages()[slot];
  }
  private get large(): RogueStage | undefined {
    // Only slot 1 is asked for a large stage. While it holds one, the four small cards are kept
    // empty.
    const first = this.stageAt(1);
    return first && isLarge(first.rType) ? first : undefined;
  }
  private get over(): boolean {
    return this.model.isClearance();
  }
  /** As it is now, without a turn. */
  private lay(): void {
    const { ui, large, over } = this;
    this.showOver();
    ui.large.show(over ? undefined : large);
    for (const [i, card] of this.cards.entries()) card.show(over || large ? undefined : this.stageAt(SLOTS[i]!));
    this.offer();
  }
  private showOver(): void {
    this.ui.cleared.visible = this.over;
    this.ui.won.text = I18N("一路打到头！下周见。");
  }
  private deal(): void {
    if (this.away) return;
    const { ui, over } = this;
    // Handed on as a function, because turnTo asks twice: at the start and when the new face comes
    // up.
    const on = (slot: number) => (over || this.large ? undefined : this.stageAt(slot));
    this.showOver();
    let turned = 0;
    for (const [i, card] of this.cards.entries()) {
      const slot = SLOTS[i]!;
      // Nothing counts as 0 on both sides, so an empty card over an empty slot stays still, while
      // one whose stage has gone turns over to nothing.
      if (card.id === (on(slot)?.id ?? 0)) continue;
      if (this.picked === slot) this.picked = 0;
      // Only cards that turn are counted: if the second and the fourth change, they start after 0
      // and 0.08 seconds.
      card.turnTo(() => on(slot), BEAT * turned++);
    }
    const large = () => (over ? undefined : this.large);
    // Waits 0.16 seconds if small cards are turning too, so that they start first.
    if (ui.large.id !== (large()?.id ?? 0)) ui.large.turnTo(large, turned ? 2 * BEAT : 0);
    this.offer();
  }

  // ---- what the player does
  private pick(slot: number): void {
    this.picked = slot;
    for (const [i, card] of this.cards.entries()) card.chosen = SLOTS[i] === slot;
    this.offer();
  }
  /** Only with a card picked there is a button; a large one is picked by itself. */
  private offer(): void {
    const { run } = this.inData;
    const { model } = this;
    // With nothing picked this looks in slot 0, which has to be empty for the button to stay away.
    const stage = this.large ?? this.stageAt(this.picked);
    // The order matters: a finished chapter offers nothing even with everybody out, and a team
    // that is out gets the new start even with a card picked.
    if (this.over) return run.offer();
    if (!model.anybodyUp) return run.offer({ text: I18N("重新出发"), color: "good" }, () => this.startAnew());
    if (!stage) return run.offer();
    const { progress = 0 } = model.getData();
    // `progress` counts the stages done, so 4 done out of 10 reads as the fifth of 10.
    const cost = format(I18N("第{0}/{1}关"), progress + 1, model.chapter?.num ?? 0);
    run.offer({ text: doing(stage.rType), cost }, () => this.go(stage));
  }
  private go(stage: RogueStage): void {
    if (isFight(stage.rType)) return this.checkFormation(() => this.fight(stage));
    ask("RogueServer", "EnterStage", { id: stage.id }, () => {
      // Looked up again by id, so that the stop gets what the model holds after the answer and not
      // the object from before it.
      if (stage.rType !== RogueStageTypeS.Byroad)
        this.inData.run.selectStage(Object.values(this.model.getStages()).find(({ id }) => id === stage.id)!);
    });
  }

  /** Whoever is out can't fight: the player may want to change the team. */
  private checkFormation(fight: () => void): void {
    const { model } = this;
    if (!model.getDieHeroInFormation() || model.fmTipFlag) return fight();
    dialogWd1_1({
      rxdesc: Lang("ROGUE_TEXT_90"),
      lab1: Lang("ROGUE_TEXT_85"),
      lab2: Lang("ROGUE_TEXT_84"),
      callback1: fight,
      callback2: () => gotoFormation(FormationType.Rogue, { customFmLayer: "Formation_Explore2" }),
      tipType: 1,
      setTipFlag: () => model.setFmTipFlag(),
      getTipFlag: () => model.fmTipFlag,
    });
  }
  private fight(stage: RogueStage): void {
    const { model } = this;
    const ends = model.getProgressRewardNums();
    const passed = () => storiesPassed(ends, model.getData().progress ?? 0);
    // Read before the fight, as the progress may have moved by the time it is compared.
    const before = passed();
    // Changes in the model would otherwise turn cards over during the fight and the choosing after
    // it. goOn lifts this and deals what has gathered.
    this.away = true;
    const goOn = () => {
      this.away = false;
      this.deal();
    };
    const showSkip = model.getRogueSkipTalentState(tab.rogueMonster[stage.tbId]!.type);
    fightStage({ ...stage, showSkip }, () => {
      if (this.inData.run.isOver) return;
      chooseWhatWaits(() => {
        // The dialog comes only when the fight ended one of the stories and the chapter still goes
        // on; the cards are then dealt after it closes.
        if (passed() === before || model.isClearance()) goOn();
        else ShowDialog("exploration", "ExplorationEnemyUpDialog", undefined, undefined, goOn);
      });
    });
  }
  /** With nobody left to fight there is no way on, only a new one. */
  private startAnew(): void {
    const reset = () =>
      ask("RogueServer", "ResetStage", {}, ({ rogue }) => {
        // setOff reads from the model what waits and whether the team is prepared, so the new run
        // has to be in there first.
        this.model.setData(rogue!);
        this.inData.run.setOff();
      });
    dialogWd1_1({ rxdesc: Lang("ROGUE_TEXT_46"), callback1: reset });
  }
}
