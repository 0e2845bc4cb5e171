/*
 * Runs the screen on which a player picks a dungeon, fights its next tier or sweeps the highest
 * one won. oninit chooses a dungeon and wires the controls, enter switches to a dungeon, and
 * refresh redraws tabs and tiers from the models. The field dungeon is shared by all of these, so
 * it has to be set before anything is drawn. Taps on a row come back through the handlers given to
 * the list, and lead to a battle, a claim or the dialog for more sweeps.
 */
import type { CellOf } from "#engine/list/TableView";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { claim } from "#uikit/claim";
import { gotoFormation } from "#uikit/entries";
import { setPowerNumberShow } from "#uikit/numbers";
import { diamonds, gold } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { adFingerType } from "../../shop/videos/fingers";
import { RelationID, VtuberUtils } from "../../streamers/VtuberUtils";
import { showPassed } from "../showPassed";
import type prefab from "./DungeonView.prefab";
import { type Dungeon, dungeonNames, dungeons, isTierOpen, tierRow, tiersOf, wonTiers } from "./dungeonRules";
import { dropsAt, sweepRewards } from "./eventsAt";
import { fightDungeon } from "./fightDungeon";
import { sweepsOf } from "./sweeps";

/**
 * Derived from the prefab, so a piece renamed in the layout shows up as a type error in fill.
 */
type Cell = CellOf<View<"DungeonView">["ui"]["tiers"]>;

/**
 * Keyed by dungeon, so enter and the rules button need no branches. The aims are stored
 * untranslated and go through I18N on each enter.
 */
const looks = {
  gold: { scene: "tex/dungeon/vault", who: "tex/hero/freezer", aim: "一分钟内打倒招财大冰柜", rule: "RESJB_RULE" },
  performance: {
    scene: "tex/dungeon/inspection",
    who: "tex/hero/catlord",
    aim: "护好检查组喵组长，直到街上没人闹事",
    rule: "RESJX_RULE",
  },
} as const;

/** Both dungeons: tiers to win, and the highest one to sweep. */
export class DungeonView extends BaseView<typeof prefab, { dungeon?: Dungeon } | undefined> {
  override readonly music = "music/night";
  private readonly model = getModel("StageModel");
  private dungeon: Dungeon = "gold";
  /** How many tiers were won when the list was last put in place. */
  private shownWon = -1;

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [{ type: 1, id: "power", formationType: dungeons[this.dungeon].formation }, gold, diamonds],
    };
  }

  override oninit(): void {
    const { tabs, rules, team, straight } = this.ui;
    const { inData, model } = this;
    // Has to be read before enter, which marks the chosen dungeon as seen and so puts its dot out.
    const lit = dungeonNames.filter((name) => model.getRedBySystemId(name));
    // The first open one wins: the dungeon asked for, then the last with a dot, then the usual
    // order. With nothing asked for and both dots lit, that is "performance". If none is open, it
    // falls back to "gold".
    this.dungeon =
      [inData?.dungeon, lit.at(-1), ...dungeonNames].find((name) => name && SystemUtils.isOpen(name)) ?? "gold";
    tabs.choose(dungeonNames.indexOf(this.dungeon));
    tabs.allowed = (i) => SystemUtils.mayOpen(dungeonNames[i]!);
    // Assigned after the first choice; the first drawing comes from the explicit call of enter
    // below, when the rest is wired.
    tabs.changed = (i) => this.enter(dungeonNames[i]!);
    rules.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7", rules.node, HintSide.Below, { desc: looks[this.dungeon].rule }),
    );
    team.onTap(() => gotoFormation(dungeons[this.dungeon].formation));
    straight.text = I18N("直接开打，不看阵容");
    straight.onTap(() => {
      straight.on = !straight.on;
      model.goStraight(this.dungeon, straight.on);
    });
    this.enter(this.dungeon);
    this.keepDrawn(() => this.refresh(), "StageModel", "RefreshModel", "BattleModel", "ActivityModel", "UserModel");
    VtuberUtils.getVtuberPrivilegeReward(RelationID.ZiYuanBen);
    // The cinema has sent the player here for one more sweep.
    if (getModel("AdvertiseModel").adFingerType === adFingerType.Dungeon) this.offerSweeps();
  }

  /**
   * The order matters. shownWon becomes -1, which no count of victories equals, so refresh scrolls
   * even if both dungeons have equally many tiers won. changeEnterView comes before refresh, so
   * the dot is already out when the tabs are drawn.
   */
  private enter(dungeon: Dungeon): void {
    this.dungeon = dungeon;
    this.shownWon = -1;
    const { scene, who, aim } = looks[dungeon];
    this.ui.scene.pic = scene;
    this.ui.who.pic = who;
    this.ui.aim.text = I18N(aim);
    this.ui.title.text = SystemUtils.nameOf(SystemUtils.getSystemCfg(dungeon)!.id);
    this.ui.straight.on = this.model.goesStraight(dungeon);
    this.model.changeEnterView(dungeon);
    this.refresh();
  }

  private refresh(): void {
    const { ui, model, dungeon } = this;
    for (const [i, name] of dungeonNames.entries()) {
      ui.tabs.red(i, model.getRedBySystemId(name));
      ui.tabs.lock(i, !SystemUtils.isOpen(name));
      ui[`${name}Extra`].visible = dropsAt(name).length > 0;
    }
    const won = wonTiers(dungeon, model.passed(dungeon));
    // The row of the current tier says in kj how many tiers to list, counted from the first. The
    // list is therefore a prefix of tiersOf, and its index can be compared with won.
    const tiers = tiersOf(dungeon).slice(0, tierRow(dungeon, model.current(dungeon)).kj);
    ui.tiers.show(tiers, (cell, tier, i) => this.fill(cell, tier, i, won), {
      record: (tier) => showPassed(dungeons[dungeon].mode, tier),
      fight: () => this.fight(),
      sweep: () => this.sweep(),
    });
    // Other redraws leave the player's scroll position alone. With 3 tiers won it goes to index 2,
    // the tier to sweep; with none won, to 0.
    if (won === this.shownWon) return;
    this.shownWon = won;
    ui.tiers.scrollTo(Math.max(won - 1, 0));
  }

  /**
   * Sets every flag both ways, so nothing depends on what the cell showed before. With won = 2,
   * index 0 is done, index 1 can be swept, index 2 can be fought if the main line has opened it,
   * and index 3 shows why it has to wait.
   */
  private fill(cell: Cell, tier: number, i: number, won: number): void {
    const { dungeon } = this;
    const row = tierRow(dungeon, tier);
    const isWon = i < won;
    const open = isTierOpen(dungeon, tier, getModel("BattleModel").getStageId());
    const last = i === won - 1;
    const next = i === won && open;
    cell.card.pic = `tex/ui/panel/${next ? "lord" : "card"}`;
    cell.color.pic = `tex/ui/cell/${row.ys}S`;
    cell.number.text = i + 1;
    cell.power.text = setPowerNumberShow(row.power);
    cell.enough.text = I18N("就够");
    cell.first.visible = !isWon;
    // sweepRewards returns the rewards together with the function that badges them, hence the
    // spread. The other rows show rewards once won and reward before that.
    if (last) cell.rewards.show(...sweepRewards(dungeon, row.rewards));
    else cell.rewards.show(isWon ? row.rewards : row.reward);
    cell.fight.visible = next;
    cell.sweep.visible = last;
    if (last) this.fillSweep(cell);
    cell.done.visible = isWon && !last;
    cell.note.visible = !isWon && !next;
    cell.lock.visible = !open;
    // A tier opens when the stage's ib is greater than gq, so the first stage that opens it is gq
    // + 1: with gq at 20, the text names 21.
    cell.why.text = open ? I18N("先打上一层") : format(I18N("第{0}关"), row.gq + 1);
  }
  /**
   * Tries left come first, then the chance to get more, then tomorrow. With uses 0 and one ad
   * left, it offers another try in the main colour.
   */
  private fillSweep({ sweep }: Cell): void {
    const { uses, ads, purchases } = sweepsOf(this.dungeon);
    const more = ads.left + purchases.left > 0;
    sweep.show({
      text: I18N("扫荡"),
      why: uses > 0 ? format(I18N("还有{0}次"), uses) : more ? I18N("再加一次") : I18N("明天再来"),
      color: uses > 0 ? "good" : more ? "main" : "off",
      red: uses > 0,
    });
  }

  /**
   * The dungeon is held in a constant, so start fights the one that was tapped even if the field
   * has changed by the time the formation screen calls it.
   */
  private fight(): void {
    const { dungeon } = this;
    const start = () => fightDungeon(dungeon);
    if (this.model.goesStraight(dungeon)) return start();
    gotoFormation(dungeons[dungeon].formation, { showChangeBtn: true }, start);
  }
  /** Once a day for nothing, then for more tries. */
  private sweep(): void {
    const { uses, ads, purchases } = sweepsOf(this.dungeon);
    if (uses > 0) claim("StageServer", this.dungeon === "gold" ? "CoinSweep" : "KpiSweep", {});
    else if (ads.left + purchases.left > 0) this.offerSweeps();
    else ShowTips(Lang("BUY_NOTIMES"));
  }
  private offerSweeps(): void {
    const { counter: reflashId, talent: talentType } = dungeons[this.dungeon];
    ShowDialog("globalPrefab", "Wd2_7", { reflashId, talentType });
  }
}
