/*
 * Draws one leaderboard, its tabs to related boards, the player's own place and the strip with the
 * next goal. oninit takes the board from inData, and draw then takes all it shows from RankModel,
 * so the first page has to lie there before the view opens. Switching tabs reads the other page
 * first and draws once it has arrived. Pulling the list up fetches further places, which are kept
 * in this view's rows and not in the model. Derived boards change single hooks such as related,
 * read, signOf or nameOf and leave the order of these steps alone.
 */
import type { RankReward } from "#content/ranges";
import { tab } from "#content/tab";
import { ReleaseState } from "#engine/list/ReleaseController";
import type { CellOf } from "#engine/list/TableView";
import type { Prefab } from "#engine/prefab";
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { playerName } from "#uikit/playerName";
import { lookAt, lookAtGuild, portraitOf } from "#uikit/players";
import { isWithin, rewardsOf } from "#uikit/rankRewards";
import { PAGE, readBoard, readPage } from "#uikit/readBoard";
import { streetName } from "../../pvp/streets/streetName";
import type { LeaderboardNodes } from "./boardParts";
import { goalText } from "./goalText";
import { Rank_Type } from "./rankTypes";

/** Where the list begins. */
const [BELOW_SUNDAE, BELOW_GOAL] = [734, 850];
type Entry = Partial<RankEntry>;
type Row = CellOf<LeaderboardNodes["rows"]>;

/** One leaderboard: the best three on a sundae, everybody else below. Features with boards of their own derive theirs. */
export abstract class Leaderboard<
  P extends Prefab<any, any>,
  D extends { rankId: number } = { rankId: number },
> extends BaseView<P, D> {
  override readonly music = "music/counter";
  protected readonly model = getModel("RankModel");
  /**
   * It is 0 until oninit sets it, and row looks itself up by it, so no hook that reads row may run
   * earlier.
   */
  protected rankId = 0;
  /** Boards to switch to. */
  private boards: number[] = [];
  /**
   * Entries, or bare numbers for free places. The array is replaced and not changed in place,
   * because readOn tells by its identity whether an answer still belongs to what is on screen.
   */
  private rows: (Entry | number)[] = [];

  private get row() {
    return tab.rankList[this.rankId]!;
  }
  /**
   * The cast switches off type checking: the prefab of a derived board must contain the names in
   * LeaderboardNodes, or drawing fails at run time.
   */
  protected get nodes(): LeaderboardNodes {
    return this.ui as never;
  }

  // ---- what a feature says of its boards
  /** Those to switch between. */
  protected related(): number[] {
    const { door, page, zb, fs } = this.row;
    return door ? this.model.getRankList(page).map(({ id }) => id) : this.model.getZibangList(zb, fs);
  }
  /** The first page, kept in the model. */
  protected read(id: number, then: () => void): void {
    // An override has to put the page into the model before it calls `then`, since draw reads it
    // from there.
    readBoard(id, then);
  }
  /** From place `begin` on. */
  protected readFurther(begin: number, count: number, told: (page: Partial<RankPage>) => void): void {
    readPage(this.rankId, begin, count, told);
  }
  /** Places that nobody has taken yet are listed, too. */
  protected readonly listsFree: boolean = true;
  /** It ranks guilds: they wear badges, and a tap opens their hall. */
  protected get ofGuilds(): boolean {
    return false;
  }
  /** A picture beside the score, if any, and a word below the name. */
  protected signOf(_entry: Entry): string {
    return this.row.desicon ? "tex/ui/icon/power" : "";
  }
  protected noteOf(_entry: Entry): string {
    return "";
  }

  override oninit(): void {
    const { nodes: ui } = this;
    // This comes before related(), which finds the table row through rankId.
    this.rankId = this.inData.rankId;
    this.boards = this.related();
    ui.rows.releaseController.on("pullUp", (state) => state === ReleaseState.RELEASE && this.readOn());
    ui.goal.onTap(() => this.openGoals());
    this.draw();
    ui.tabs.scrollTo(this.boards.indexOf(this.rankId));
  }

  // ---- what is seen
  private draw(): void {
    const { nodes: ui, model, rankId } = this;
    // filter makes a new array on each draw, which also cuts off answers still on their way for
    // the earlier rows.
    this.rows = model.getRankItemList(rankId).filter((row) => this.listsFree || typeof row !== "number");
    ui.title.text = Lang(this.row.name);
    this.drawBest(model.getRankTop3Info(rankId));
    this.drawRows();
    ui.rows.scrollTo(0);
    this.drawOwn(model.getMyRankInfo(rankId));
    this.drawTabs();
    this.drawGoal();
    // The strip has just been drawn from what the model held; it is drawn again when the server's
    // answer is in. drawGoal goes by the rankId of that moment, so a late answer cannot put
    // another board's goal here.
    if (this.row.taskOpen) model.getFirstRewardInfo(rankId, () => this.drawGoal());
  }
  /** Back from the list of goals. */
  override onTop(): void {
    this.drawGoal();
  }
  private drawBest(best: readonly Entry[]): void {
    const { scoop1, scoop2, scoop3, plate1, plate2, plate3 } = this.nodes;
    const plates = [plate1, plate2, plate3];
    for (const [i, scoop] of [scoop1, scoop2, scoop3].entries()) {
      const entry = best[i];
      const tap = () => this.look(entry!);
      if (entry && this.ofGuilds) scoop.showGuild(entry.avatar, entry.flag, tap);
      else if (entry) scoop.show(portraitOf(entry.avatarInfo, entry.common?.heroId), tap);
      else scoop.show();
      plates[i]!.show(entry ? this.nameOf(entry) : I18N("虚位以待"), entry ? this.scoreOf(entry) : Lang("RANK_1"));
    }
  }
  /** What waits to be taken, or else what the next one who gets somewhere first will treat everybody to. The last treat stays. */
  protected drawGoal(): void {
    const { nodes: ui, model, rankId } = this;
    const goals = model.getRewardData(rankId);
    // With goal 1 taken, goal 2 reached and goal 3 open this picks goal 2. Once all are taken,
    // at(-1) gives the last of them, and no goals at all hide the strip.
    const next = goals.find(({ info }) => !info?.hasTaken) ?? goals.at(-1);
    this.showGoal(!!this.row.taskOpen && !!next);
    if (!next) return;
    const { cfg, info } = next;
    ui.aim.text = goalText(cfg);
    ui.about.text = info ? format(I18N("{0}请客啦！"), playerName(info.name ?? "")) : I18N("第一名请全街的客");
    ui.treats.show(model.getRankTaskRed(rankId));
    this.drawPrizes(cfg.reward, info?.hasTaken);
  }
  /** On a ladder it is what the player's place is worth, or else the first one. */
  protected drawPlacePrize(table: { [id: number]: RankReward | undefined }, when: string): void {
    const { aim, about, treats } = this.nodes;
    const rows = rewardsOf(table);
    const rank = this.model.getMyRankInfo(this.rankId)?.rank ?? 0;
    // Without a place the rank counts as 0; if no range holds it, the first row stands in. A range
    // of [4, 10] reads "4-10", one of [1, 1] just "1".
    const row = rows.find((reward) => isWithin(reward, rank)) ?? rows[0];
    this.showGoal(!!row);
    if (!row) return;
    const [first, last] = row.range;
    aim.text = LangWithParam("ROLL_ARENA_PRIZE", [first === last ? first : `${first}-${last}`]);
    about.text = Lang(when);
    treats.show(false);
    this.drawPrizes(row.reward);
  }
  private drawPrizes(reward: RankReward["reward"], isGetSp = false): void {
    this.nodes.prizes.show(reward, ({ prize }, [itemId, count]) =>
      IconUtils.updateItem(prize, { itemId, count, click: 4, isGetSp }),
    );
  }
  protected showGoal(on: boolean): void {
    this.nodes.goal.visible = on;
    // The strip reaches from 726 to 834, so the list starts at 850 below it, or moves up to 734
    // when the strip is hidden.
    this.nodes.panel.node.replace({ top: on ? BELOW_GOAL : BELOW_SUNDAE });
  }
  protected openGoals(): void {
    this.model.openTaskView(this.rankId);
  }
  private drawRows(): void {
    const look = (entry: Entry | number) => typeof entry !== "number" && this.look(entry);
    const taps = { head: look, badge: look };
    // The model fills up to ten rows with free places, so the notice comes up only for boards that
    // turn listsFree off and have nobody below the best three.
    if (this.rows.length) this.nodes.none.visible = false;
    else this.nodes.none.show(Lang("RANK_2"));
    this.nodes.rows.show(this.rows, (cell, entry) => this.fill(cell, entry), taps);
  }
  private fill(cell: Row, entry: Entry | number): void {
    // An entry without a name is treated like a free place, though its rank is still shown. The
    // nodes are set in both cases, so a cell that is filled again shows nothing of its former
    // entry.
    const somebody = typeof entry !== "number" && !!entry.name;
    cell.place.text = typeof entry === "number" ? entry : (entry.rank ?? "");
    cell.head.visible = somebody && !this.ofGuilds;
    if (somebody && this.ofGuilds) cell.badge.show(entry.avatar, entry.flag);
    else cell.badge.visible = false;
    cell.name.text = somebody ? this.nameOf(entry) : I18N("暂无");
    cell.name.style = somebody ? "heading" : "side";
    cell.note.text = somebody ? this.noteOf(entry) : "";
    cell.note.visible = !!cell.note.text;
    cell.sign.pic = somebody ? this.signOf(entry) : "";
    cell.sign.visible = !!cell.sign.pic;
    cell.score.text = somebody ? this.scoreOf(entry) : "";
    if (somebody) IconUtils.setHeadPicByAvatarInfo(cell.head, entry.avatarInfo);
  }
  private drawOwn(me: Entry | undefined): void {
    const { ownPlace, ownHead, ownBadge, ownName, ownSign, ownScore } = this.nodes;
    const user = getModel("UserModel");
    const { name: guild = "", avatar, flag } = getModel("UnionModel").getUnionGuildData();
    // Without a guild the player stands there alone.
    const asGuild = this.ofGuilds && !!guild;
    // `||` on purpose: a rank of 0 and a missing one both mean that the player is not on the
    // board.
    ownPlace.text = me?.rank || I18N("未上榜");
    ownPlace.style = me?.rank ? "levelOnCard" : "tinyScene";
    ownName.text = me ? this.nameOf(me) : playerName(asGuild ? guild : user.getUserName());
    ownScore.text = me?.rank ? this.scoreOf(me) : Lang("RANK_1");
    ownSign.pic = me?.rank ? this.signOf(me) : "";
    ownSign.visible = !!ownSign.pic;
    IconUtils.setHeadPicByAvatarInfo(ownHead, user.getAvatarInfo(), true);
    ownHead.visible = !asGuild;
    if (asGuild) ownBadge.show(avatar, flag);
    else ownBadge.visible = false;
  }
  private drawTabs(): void {
    this.nodes.tabs.show(
      this.boards,
      ({ tile, word }, id) => {
        const on = id === this.rankId;
        tile.pic = on ? "tex/ui/tab/subOn" : "tex/ui/tab/sub";
        word.style = on ? "subTabOn" : "tab";
        word.text = Lang(tab.rankList[id]!.name1);
      },
      { tile: (id) => this.change(id) },
    );
  }
  /**
   * Only on the topArena board does the street go before the name, as in "[street] name", and only
   * if the entry brings a serverName.
   */
  protected nameOf({ name = "", serverName }: Entry): string {
    const own = playerName(name);
    return this.rankId === Rank_Type.topArena && serverName ? `[${streetName(serverName)}] ${own}` : own;
  }
  protected scoreOf(entry: Entry): string {
    return this.model.getScoreDes(entry, this.rankId);
  }

  private look({ id }: Entry): void {
    if (this.ofGuilds) lookAtGuild(id);
    else lookAt(id, this.row.teamU);
  }

  // ---- other boards, and more of this one
  private change(id: number): void {
    if (id === this.rankId) return;
    const [open, why = ""] = this.model.checkRankIsOpen(id);
    if (!open) return ShowTips(why);
    // rankId changes only when the page is there. Until then the old board stays whole, and its
    // tabs, goals and further places keep working.
    this.read(id, () => {
      this.rankId = id;
      this.draw();
    });
  }
  private readOn(): void {
    const { rankId, rows, model } = this;
    // A number at the end means that the server had too few entries to fill the list, so there is
    // nothing further to ask for.
    if (typeof rows.at(-1) === "number") return;
    const { displayNum } = this.row;
    // The best three are not among the rows but count as places. With 47 rows, 3 on top and a
    // displayNum of 100, held is 50: the next request begins at place 51 and asks for 50 at most.
    const held = rows.length + model.getRankTop3Info(rankId).length;
    if (held >= displayNum) return ShowTips(format(I18N("排行榜当前只展示{0}名"), displayNum));
    this.readFurther(held + 1, Math.min(PAGE, displayNum - held), ({ ranks = [] }) => {
      // Meanwhile the player may look at another board.
      if (this.rows !== rows || !ranks.length) return;
      this.rows = [...rows, ...ranks];
      this.drawRows();
    });
  }
}
