/*
 * Shows the fights of the war page by page, below a comparison of both guilds. The data that the
 * dialog opens with counts as the first page; turning a tab asks the server for a new first page,
 * and pulling the list up asks for the next one. All pages gather in `fights`, which is replaced
 * and never changed in place, so a late answer can tell by identity whether the list has moved on.
 * Each row is then worked out from the player's side: who of the two is ours, who won, and what it
 * brought either guild.
 */
import { ReleaseState } from "#engine/list/ReleaseController";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowAnimType, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import type { ClashLog, SC_ClashBattleLog, WarGuild } from "#proto/gen/messages";
import { shortNumber } from "#uikit/numbers";
import { nameHere } from "#uikit/playerName";
import type { BattleResultRecord } from "../../../battle/sim/types";
import { closeWithGuild } from "../../../union/closeWithGuild";
import { pointsOf } from "../posts";
import { isOwn } from "../WarPost";
import { ALL_FIGHTS, LOG_PAGE, showEnemyGuild, showOwnGuild } from "../ways";
import type prefab from "./UnionGvgBattleLogDialog.prefab";

/** What the tabs ask for: all, our attacks, those on us. */
const filters = [ALL_FIGHTS, 0, 1];
type Cell = CellOf<View<"UnionGvgBattleLogDialog">["ui"]["fights"]>;
/**
 * Partial, since the dialog may be opened with no fights or no total; `begin` fills in the gaps.
 */
type Page = Partial<Pick<SC_ClashBattleLog, "log" | "total">>;

/** Every fight of the war, the newest first. */
export class UnionGvgBattleLogDialog extends BaseDialog<typeof prefab, Page> {
  override showAnimType: number = ShowAnimType.None;
  private readonly model = getModel("UnionGvgModel");
  /**
   * Looked up once for the life of the dialog. Whether the attacker is in this map decides which
   * side of a fight is ours.
   */
  private readonly own = this.model.fightersById(this.model.getEnterMe());
  private readonly others = this.model.fightersById(this.model.getEnterEnemy());
  private fights: readonly ClashLog[] = [];
  /**
   * How many fights the server has for the current tab, not how many are loaded.
   */
  private total = 0;
  private tab = 0;

  override oninit(): void {
    const { ui } = this;
    closeWithGuild(this);
    this.drawGuilds();
    ui.ownBadge.onTap(showOwnGuild);
    ui.enemyBadge.onTap(showEnemyGuild);
    ui.tabs.allowed = (tab) => this.turn(tab);
    // Only letting go after a pull asks for more; the other states of the pull do nothing.
    ui.fights.releaseController.on("pullUp", (state) => state === ReleaseState.RELEASE && this.readOn());
    this.begin(this.inData);
  }

  private drawGuilds(): void {
    const { ui, model } = this;
    const own: Partial<WarGuild> = model.getEnterMe().info ?? {};
    const enemy: Partial<WarGuild> = model.getEnterEnemy().info ?? {};
    ui.ownBadge.show(own.avatar, own.flag);
    ui.enemyBadge.show(enemy.avatar, enemy.flag);
    ui.ownName.text = nameHere(own.name ?? "");
    ui.enemyName.text = nameHere(enemy.name ?? "");
    ui.ownPoints.text = shortNumber(own.score ?? 0);
    ui.enemyPoints.text = shortNumber(enemy.score ?? 0);
    const lines = [
      [I18N("打赢的进攻"), own.attackWinTimes, enemy.attackWinTimes],
      [I18N("守住的据点"), own.defendWinTimes, enemy.defendWinTimes],
      [I18N("参战人数"), own.partakeCount, enemy.partakeCount],
    ] as const;
    // Missing counts read as 0. The higher value is highlighted, and on a tie neither is.
    ui.lines.show(lines, (cell, [what, a = 0, b = 0]) => {
      cell.what.text = what;
      cell.own.text = a;
      cell.enemy.text = b;
      cell.own.style = a > b ? "chalkValue" : "chalkOld";
      cell.enemy.style = b > a ? "chalkValue" : "chalkOld";
    });
  }

  // ---- pages
  /** The tab changes with the answer. */
  private turn(tab: number): boolean {
    // Fights are counted from 1, so this is the first page. Until the answer comes, the old tab
    // and its list stay as they are, and after closing the answer is dropped before it touches the
    // screen.
    ask("ClashServer", "GetBattleLog", { begin: 1, count: LOG_PAGE, typ: filters[tab]! }, (page) => {
      if (this._closeFlag) return;
      this.tab = tab;
      this.ui.tabs.choose(tab);
      this.begin(page);
    });
    // Refuses the switch for now; `tabs.choose` makes it once the page is there.
    return false;
  }
  /**
   * Starts a list afresh, both on opening and after a change of tab, and goes back to its top.
   */
  private begin({ log = [], total = 0 }: Page): void {
    this.fights = log;
    this.total = total;
    this.draw();
    this.ui.fights.scrollTo(0);
  }
  private readOn(): void {
    const { fights, tab } = this;
    // Everything is loaded already, which also holds for an empty list with a total of 0.
    if (fights.length >= this.total) return;
    // With 20 fights loaded, this asks from the 21st on. If two pulls ask for the same page, the
    // first answer replaces `fights`, and the second no longer matches and is dropped, so no fight
    // is listed twice.
    ask("ClashServer", "GetBattleLog", { begin: fights.length + 1, count: LOG_PAGE, typ: filters[tab]! }, ({ log }) => {
      // Meanwhile the player may look at another tab.
      if (this._closeFlag || this.fights !== fights) return;
      this.fights = [...fights, ...log];
      this.draw();
    });
  }

  private draw(): void {
    const { ui } = this;
    if (this.fights.length) ui.empty.visible = false;
    else ui.empty.show(I18N("还没打起来。第一拳留给您。"), I18N("战斗"), () => this.close());
    ui.fights.show(this.fights, (cell, fight) => this.fill(cell, fight), {
      count: ({ battleId }) =>
        HttpUtils.getBattleReplay(battleId, ({ battleReplay }) =>
          ShowDialog("common", "CommonBattleCountDialog", battleReplay.result as BattleResultRecord),
        ),
    });
  }
  private fill(cell: Cell, { attacker, defender, winner }: ClashLog): void {
    const { model } = this;
    const [me, enemy] = [model.getEnterMe(), model.getEnterEnemy()];
    // A missing attacker is looked up as id 0.
    const attacks = this.own.has(attacker?.playerId ?? 0);
    // Ours is put on the left whether it attacked or defended; the arrow of attack shows only in
    // the role icon.
    const [ownId = 0, enemyId = 0] = attacks
      ? [attacker?.playerId, defender?.playerId]
      : [defender?.playerId, attacker?.playerId];
    const won = winner === ownId;
    const [ownPost, enemyPost] = [model.postOf(me, ownId), model.postOf(enemy, enemyId)];
    // `pointsOf` wants the attacker's post first and whether the attacker won, hence `!won` when
    // we defended. If we held our post, it gets false and returns `failScore1` for the attacker
    // and `winScore2` for the defender; the next line then gives us `winScore2`.
    const points = attacks ? pointsOf(ownPost, enemyPost, won) : pointsOf(enemyPost, ownPost, !won);
    const [ours, theirs] = attacks ? [points.attacker, points.defender] : [points.defender, points.attacker];
    cell.order.pic = isOwn(ownId) ? "tex/war/ownOrder" : "tex/war/order";
    cell.edge.pic = won ? "tex/war/gain" : "tex/war/loss";
    cell.role.pic = attacks ? "tex/ui/icon/fight" : "tex/ui/icon/shield";
    // A fighter that the guild's data lacks is shown by id alone, so the row still appears.
    cell.own.show({ fighter: this.own.get(ownId) ?? { id: ownId }, post: ownPost, won, points: ours, good: ours > 0 });
    cell.enemy.show({
      fighter: this.others.get(enemyId) ?? { id: enemyId },
      post: enemyPost,
      won: !won,
      points: theirs,
      good: !won,
    });
  }
}
