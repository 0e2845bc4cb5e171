/*
 * Shows the player's season in the arena: the row of leagues with a prize each, today's fights
 * with three gifts along a bar, and the button to the next fight. refresh reads the model and the
 * tables and redraws the whole panel through the three private methods. It keeps one thing between
 * two runs, the stage it last scrolled to. Tapping a prize that is ready sends a claim to the
 * server. The class never calls refresh itself, so whoever holds the piece must do so when the
 * data changes.
 */
import { BUN } from "#content/items";
import { ARENA_TICKET } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { CellOf } from "#engine/list/TableView";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { Price } from "#shared/itemRules";
import { barFill } from "#uikit/barFill";
import { claim } from "#uikit/claim";
import { itemPicture } from "#uikit/icons/itemLook";
import type { ItemCell } from "#uikit/pieces/cells";
import { showPrize } from "#uikit/showPrize";
import { ArenaRState } from "../ArenaModel";
import { marks, type streetKids } from "./parts";

/**
 * The first half of a row's score when its second half is a place in the ranking; otherwise that
 * half is taken as points.
 */
const PLACE = 2;
/** Everybody begins a season with so many points, in the first league. */
const FIRST = "1000";
type Cell = CellOf<Names<typeof streetKids>["leagues"]>;

/**
 * The tap is handed over while the prize is available; in any other state the cell gets undefined,
 * so nothing can be claimed twice from here.
 */
const fillPrize = (cell: ItemCell, [itemId, count]: Price, state: ArenaRState, take: () => void): void =>
  showPrize(
    cell,
    { itemId, count, isGetSp: state === ArenaRState.Received },
    state === ArenaRState.Available ? take : undefined,
    "chosen",
  );

export class StreetPanel extends Piece<Names<typeof streetKids>> {
  private readonly model = getModel("ArenaModel");
  /**
   * Starts at 0, so the first refresh with a real stage scrolls the list.
   */
  private shownStage = 0;

  refresh(): void {
    const { ui, model } = this;
    const stages = Object.keys(tab.arenaStage).map(Number);
    ui.leagues.show(stages, (cell, stage) => this.draw(cell, stage));
    const { stage = 0, battleTimes = 0 } = model.getData();
    // Scrolls when the stage has changed, so a refresh after a claim leaves the list where the
    // player moved it. Stage 5 scrolls to 2; stages up to 3 give 0.
    if (stage !== this.shownStage) ui.leagues.scrollTo(Math.max(stage - 3, 0));
    this.shownStage = stage;
    ui.today.text = format(I18N("今天{0}场"), battleTimes);
    const rewards = Object.values(tab.arenaDayReward).map((row) => row!);
    const wanted = rewards.map(({ num }) => num);
    ui.day.show(barFill(battleTimes, wanted, marks), 1, "");
    // The panel has just three gifts, so the table must not hold more rows than that.
    for (const [i, row] of rewards.entries()) this.fillGift(i as 0 | 1 | 2, row.id);
    this.drawButton();
  }

  private draw({ own, cap, way, from, prize }: Cell, stage: number): void {
    const { model } = this;
    const row = tab.arenaStage[stage]!;
    const [kind, value] = row.score;
    const { stage: now = 0, score = 0, peakScore = 0 } = model.getData();
    const isOwn = stage === now;
    own.visible = way.visible = isOwn;
    from.visible = !isOwn;
    cap.pic = `tex/ui/arena/${row.icon}s`;
    from.text = kind === PLACE ? format(I18N("前{0}"), value) : stage === 1 ? FIRST : value;
    const next = tab.arenaStage[stage + 1]?.score;
    // The bar covers the way from this league to the next one: from 1200 to 1400, a score of 1250
    // shows 50 of 200 and the text 1250/1400. Where places count, or no league follows, the bar is
    // full and shows the bare number.
    if (isOwn && kind !== PLACE && next && next[0] !== PLACE)
      way.show(score - value, next[1] - value, `${score}/${next[1]}`);
    else if (isOwn) way.show(1, 1, String(kind === PLACE ? peakScore : score));
    const take = () => claim("ArenaServer", "TakeStageReward", { ids: [stage] });
    fillPrize(prize, row.rd[0]!, model.getStageRewardState(stage), take);
  }
  private fillGift(i: 0 | 1 | 2, id: number): void {
    const n = (i + 1) as 1 | 2 | 3;
    const { num, reward } = tab.arenaDayReward[id]!;
    this.ui[`fights${n}`].text = num;
    const state = this.model.getWinRewardState(id);
    const take = () => claim("ArenaServer", "TakeDayReward", { ids: [id] }, undefined, { type: 2 });
    fillPrize(this.ui[`gift${n}`], reward[0]!, state, take);
  }

  private drawButton(): void {
    const { go } = this.ui;
    const { model } = this;
    // Free fights are offered first; at 0 the button shows the tickets in the bag instead.
    const free = model.freeFights;
    const runs = getModel("UserModel").getServerTime() < model.seasonEndTime;
    go.text = free
      ? format(I18N("免费（{0}/{1}）"), free, model.getChallegeFreeMaxTimes())
      : `${I18N("挑战")} ×${getModel("ItemModel").getCountByItemId(Setting[ARENA_TICKET])}`;
    go.icon = free ? "tex/ui/icon/fight" : itemPicture(BUN);
    // Tickets alone raise no red dot, and neither do free fights once the season is over.
    go.red = free > 0 && runs;
  }
}
