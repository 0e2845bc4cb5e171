/*
 * Shows the duel ladder and leads from it to duels, rewards, logs and the shop. Nearly all that is
 * drawn comes from RollArenaModel: refresh reads it anew and redraws podium, league, prize and
 * button, so nothing here has to be kept in step by hand. The one state held here is the map of
 * player cards, which are fetched on demand and cause another refresh when they arrive. Tap
 * handlers are set once in oninit and read the model at the moment of the tap.
 */
import { DUEL_COINS } from "#content/items";
import { tab } from "#content/tab";
import { screen } from "#engine/screen";
import { BaseView, HintSide, ReflashMergeType, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { enter } from "#net/ask";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import { MarketType } from "#shared/ConstUtils";
import { FormationType } from "#shared/FormationType";
import { claim } from "#uikit/claim";
import { enterShop } from "#uikit/enterShop";
import { gotoFormation } from "#uikit/entries";
import { itemPicture } from "#uikit/icons/itemLook";
import { playerName } from "#uikit/playerName";
import { lookAtDuelist, portraitOf } from "#uikit/players";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { nameOf } from "../arena/playerNames";
import type { WinnerLook } from "../arena/podium/Podium";
import { CrossType, CrossUtils } from "../streets/CrossUtils";
import { streetName } from "../streets/streetName";
import { fightDuel } from "./fightDuel";
import { leagueLook } from "./leagueLook";
import { LADDERS_FOOT } from "./places";
import { SeasonTime } from "./RollArenaModel";
import type prefab from "./RollArenaView.prefab";
import { showDuelBoard } from "./showDuelBoard";
import { tellDuelNews } from "./tellDuelNews";

/** Above the best three stands the season. */
const HEAD = 184;
const BEST = 3;

/** The ladder of duels: who is on top of it, how far the player has come, and the way to the next duel. */
export class RollArenaView extends BaseView<typeof prefab> {
  override readonly music = "music/rush";
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("RollArenaModel");
  /** Those who have been asked who they are, and what they said. */
  private readonly cards = new Map<number, PlayerCard | undefined>();

  override getTopNodeData(): TopNodeData {
    const coins = { type: 1, id: DUEL_COINS } as const;
    return { showNode: [diamonds, coins] };
  }

  override oninit(): void {
    const { ui } = this;
    this.resize();
    ui.rules.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "ROLL_ARENA_RULE" }),
    );
    ui.streets.onTap(() => CrossUtils.gotoCrossGroup(CrossType.RollArena));
    ui.go.onTap(() => this.challenge());
    // The stage is read at the tap and not when the handler is set, so after one reward is taken
    // the same button asks for the next.
    ui.claim.onTap(() => claim("DuelServer", "TakeStageReward", { ids: [this.model.nextReward.stage] }));
    ui.all.onTap(() => ShowDialog("rollArena", "RollArenaRewardStageDialog"));
    this.drawFoot();
    // Refresh draws from all three models: the ladder itself, the day's counter of challenges, and
    // the items that pay for them.
    this.keepDrawn(() => this.refresh(), "RollArenaModel", "RefreshModel", "ItemModel");
    this.delayCall(1000, () => this.tellTime());
    tellDuelNews();
  }
  override resize(): void {
    // The podium gets the height that is left between the panel's side of the screen and the strip
    // for the season.
    this.ui.podium.fit(screen.h - LADDERS_FOOT - HEAD);
  }

  // ---- what is seen
  private refresh(): void {
    const { ui, model } = this;
    ui.podium.show(this.winners());
    const { now } = model.getStageInfo();
    const { cap, from, next, text } = leagueLook(now);
    ui.cap.pic = cap;
    ui.next.text = text;
    // Progress counts within the league: 1095 points in a league from 1060 to 1130 fill 35 of 70.
    // In the top league from and next are equal, which would make the bar's length 0, so it is
    // drawn full with the bare points.
    if (next > from) ui.way.show(now - from, next - from, `${now}/${next}`);
    else ui.way.show(1, 1, String(now));
    const rank = model.getMyRank();
    ui.place.text = rank ? format(I18N("第{0}名"), rank) : I18N("暂无排行");
    this.drawPrize();
    this.drawButton();
    const red = model.getDayRewardRed();
    ui.rewards.show({ name: I18N("奖励"), icon: "tex/ui/icon/gift", disc: "red", red });
    this.tellTime();
  }
  private winners(): (WinnerLook | undefined)[] {
    const best = this.model.getEnterData().ranks.slice(0, BEST);
    // Asks for missing cards first, but does not wait: until they arrive, the map below falls back
    // on the name, street and avatar of the leaderboard entry.
    this.meet(best.map(({ id = 0 }) => id));
    return best.map(({ id: uid = 0, name = "", serverName = "", common, avatarInfo }) => {
      const { power = 0, score = 0, heroId } = common ?? {};
      const card = this.cards.get(uid);
      const who = card ?? { uid, name, serverName };
      // Little room: only the others' streets are news.
      const isNear = streetName(who.serverName) === getModel("UserModel").getServerName();
      return {
        name: isNear ? playerName(who.name) : nameOf(who),
        portrait: portraitOf(card?.avatarInfo ?? avatarInfo, heroId || card?.hero_id),
        power: power || (card?.power ?? 0),
        score: { cap: leagueLook(score).cap, points: score },
        onTap: () => lookAtDuelist(uid),
      };
    });
  }
  /**
   * Fetches the cards of players not yet asked about, then redraws.
   */
  private meet(ids: readonly number[]): void {
    const unknown = ids.filter((id) => !this.cards.has(id));
    if (!unknown.length) return;
    // Marked as asked before the answer is there. Refresh calls winners, which calls meet again;
    // without the mark each redraw in the meantime would send another request, and an id missing
    // from the answer would be asked for without end.
    for (const id of unknown) this.cards.set(id, undefined);
    HttpUtils.getPlayerSimpleList(unknown, ({ data = [] }) => {
      for (const card of data) this.cards.set(card.uid, card);
      // The answer may come after the view was closed, when there is nothing left to draw on.
      if (!this._closeFlag) this.refresh();
    });
  }
  /**
   * The model caps the next stage at the top league, so once all are taken it names a stage that
   * already is, and isTaken becomes true. With 3 rewards taken the next is stage 5, available once
   * the player's maxStage is above 4.
   */
  private drawPrize(): void {
    const { ui, model } = this;
    const { stage, available } = model.nextReward;
    const { score, rr = [] } = tab.rollArenaStage[stage]!;
    const isTaken = model.isGetStageReward(stage);
    ui.prize.text = I18N(isTaken ? "全领完了" : "下一份奖励");
    ui.from.text = LangWithParam("ROLL_ARENA_MAIN_11", [score]);
    ui.prizes.show(rr, { isGetSp: isTaken });
    ui.claim.visible = available;
    // The dot needs a running season, the button does not: between seasons a reward can still be
    // claimed, only without the dot.
    ui.claim.red = model.getStageRed();
    ui.all.visible = !available;
  }
  /**
   * While free challenges are left the offer's price is 0, so enough holds whatever the player
   * owns. The count of paid ones shows only when the free ones are used up and a season runs.
   */
  private drawButton(): void {
    const { ui, model } = this;
    const { free, ofFree, paid, ofPaid, price } = model.offer;
    const [item, cost] = price;
    const enough = getModel("ItemModel").getCountByItemId(item) >= cost;
    ui.left.text = free || !model.runs ? "" : format(I18N("今天还剩{0}/{1}场"), paid, ofPaid);
    if (!model.runs) return ui.go.show({ text: I18N("找对手"), why: I18N("休赛中"), color: "off" });
    ui.go.show(
      free
        ? { text: LangWithParam("ROLL_ARENA_MAIN_8", [free, ofFree]), red: model.getChangeBtnRed() }
        : { text: I18N("找对手"), icon: itemPicture(item), cost, enough, color: "main" },
    );
  }
  private tellTime(): void {
    const { type, time } = this.model.getSeasonTime() ?? {};
    const told = { [SeasonTime.Runs]: "ROLL_ARENA_MAIN_1", [SeasonTime.Between]: "ROLL_ARENA_NEXT" };
    // SeasonTime starts at 1, so a missing season is the only case without a truthy type.
    this.ui.season.text = type ? LangWithParam(told[type], [time]) : Lang("ROLL_ARENA_OPEN_3");
  }
  /**
   * Called once. The rewards entry gets only its tap here; its look is drawn in refresh, because
   * its red dot changes.
   */
  private drawFoot(): void {
    const { logs, rewards, team, ranks, shop } = this.ui;
    logs.show({ name: I18N("战报"), icon: "tex/ui/icon/book", disc: "gold" });
    logs.onTap(() =>
      enter("DuelServer", "GetBattleLog", {}, (data) =>
        ShowDialog("rollArena", "RollArenaLogDialog", { logs: data.logs, fight: () => this.challenge() }),
      ),
    );
    rewards.onTap(() =>
      enter("DuelServer", "GetSelfRank", {}, ({ myRank = 0 }) =>
        ShowDialog("rollArena", "RollArenaRewardDialog", { index: 1, myRank }),
      ),
    );
    team.show({ name: I18N("布阵"), icon: "tex/ui/icon/shield", disc: "blue" });
    team.onTap(() => gotoFormation(FormationType.DuelAttack));
    ranks.show({ name: I18N("排行"), icon: "tex/ui/icon/rank", disc: "purple" });
    ranks.onTap(() => showDuelBoard());
    shop.show({ name: I18N("商店"), icon: "tex/ui/icon/shop", disc: "gold" });
    shop.onTap(() => enterShop(MarketType.RollWar));
  }

  // ---- what can be done
  private challenge(): void {
    // Reached from the button and from the log dialog, so it checks the limit, the price and the
    // season itself instead of relying on how the button looks. The duel starts only from the
    // callback given to the formation screen.
    const { free, paid, price } = this.model.offer;
    const [item, cost] = price;
    if (!free && !paid) return ShowTips(I18N("挑战次数到达上限"));
    if (getModel("ItemModel").getCountByItemId(item) < cost) return ShowTips(I18N("钻石不足！"));
    if (!this.model.runs) return ShowTips(Lang("ROLL_ARENA_OPEN_3"));
    gotoFormation(FormationType.DuelAttack, { isCheckFmData: true }, () => fightDuel());
  }
}
