/*
 * Runs the research screen: the player chooses a group in the tree, begins its next level, waits
 * or shortens the wait, and hears of the end. Levels and times belong to the model; the view keeps
 * the chosen group and whether something was running when it last looked. `refresh` redraws tree
 * and panel, while `tick` watches the time and, once it has run out, asks the server and goes on
 * to `celebrate`. The begun group is also stored locally, so that an end that came while the
 * screen was closed can still be named.
 */
import { Setting, tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { fitShow } from "#uikit/fitShow";
import { itemPicture } from "#uikit/icons/itemLook";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { Hurry } from "../Hurry";
import { hasCard, MINE_CARD_PAGE, offersCard } from "../mineCard";
import { HEARD_OF } from "./MineScienceModel";
import type prefab from "./MineScienceView.prefab";
import { topOf } from "./scienceRules";
import { pipeAt, plateAt } from "./treePlaces";

/**
 * The panel's single cell is built from the same `platePart`, so `fill` serves both.
 */
type Plate = CellOf<View<"MineScienceView">["ui"]["plates"]>;
/** The group whose research the player began last. */
export const BEGUN = "showUpScienceSuccessId";
const VIDEO = 21;
/**
 * `drawn` has to equal the tree's height in the prefab: places are given from the top and turned
 * into places from the middle by 1180 / 2 - y.
 */
const TREE = { drawn: 1180, largest: 1.04 };
const DROPS = 5;

/**
 * Reads the map row by row. An id is 100 times the group plus a level, so 10302 belongs to group
 * 103.
 */
const groups = () =>
  Object.values(tab.minerScienceMap).flatMap((row, i, rows) => {
    const ids = row!.group.map(([science]) => Math.floor(science / 100));
    // Counts earlier rows with as many plates, which lets `plateAt` vary them: the first pair
    // hangs at 210 and 510, the second at 230 and 490.
    const nth = rows.slice(0, i).filter((other) => other!.group.length === ids.length).length;
    return ids.map((group, j) => ({ group, at: plateAt(i, ids.length, j, nth) }));
  });

/** The wise broccoli: one thing at a time is researched in its crown. */
export class MineScienceView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  private readonly model = getModel("MineDigModel");
  private chosen = 0;
  private hurry!: Hurry;
  private readonly pipes = new Map<number, Sprite>();
  /**
   * Going from true to false is how `tick` notices an end.
   */
  private wasRunning = false;

  override getTopNodeData(): TopNodeData {
    // The setting's first entry is skipped; the others are item ids shown beside the diamonds.
    const [, ...finds] = Setting[4717];
    return { showNode: [diamonds, ...finds.map((id) => ({ type: 1 as const, id }))] };
  }

  override oninit(): void {
    const { ui, model } = this;
    const isNews = model.checkShowUpScienceSuccess();
    // Clears only the id of what was researched. The end time stays, and is needed below to mark
    // the news as heard.
    if (isNews) model.setScienceFinished();
    const begun: number = getLoaclDataWithUId(BEGUN) || 0;
    // Without a stored group, the first one that isn't complete is chosen.
    this.chosen = begun || model.getScienceNowGroupId();
    // A research that ended earlier leaves this false, so that `tick` doesn't announce it a second
    // time beside the news below.
    this.wasRunning = model.getNeedTime() > 0;
    for (const [group, [x, y]] of Object.entries(pipeAt)) this.pipes.set(Number(group), this.newPipe(x, y));
    this.hurry = new Hurry(ui, {
      ad: VIDEO,
      left: () => model.getNeedTime(),
      service: "SpeedUpResearch",
      request: {},
      // A wait cut down to nothing is noticed at once, without waiting for the timer.
      done: () => this.tick(),
    });
    ui.all.onTap(() => ShowDialog("mineDig", "MineScienceAllAttrDetail"));
    ui.upgrade.onTap(() => this.begin());
    ui.card.onTap(() => SystemUtils.systemJump(MINE_CARD_PAGE));
    // Pipes and `hurry` have to exist by now, because `refresh` draws both.
    this.keepDrawn(() => this.refresh(), "MineDigModel", "ItemModel", "MonthModel", "UserModel");
    this.resize();
    this.rain();
    this.delayCall(1000, () => this.tick());
    if (isNews && begun) this.celebrate();
    // Nobody knows any more what it was that another device began.
    else if (isNews) setLoaclDataWithUId(HEARD_OF, model.getResearchEndTime());
  }
  /** What is being researched may have begun on another device. */
  private follow(): void {
    const { model } = this;
    const running = model.getNeedTime() > 0 ? model.getScienceNowResearchId() : 0;
    // When nothing runs, the player's own choice stands.
    if (!running || running === this.chosen) return;
    this.chosen = running;
    setLoaclDataWithUId(BEGUN, running);
  }
  private newPipe(x: number, y: number): Sprite {
    const node = this.ui.pipes.node.add(new Node("pipe"));
    node.setPositionXY(x - 360, TREE.drawn / 2 - y);
    return new Sprite(node);
  }
  override resize(): void {
    fitShow(this.node, this.ui.stage.node, this.ui.tree.node, TREE);
  }

  // ---- the tree ----
  private refresh(): void {
    const { ui, model } = this;
    const all = groups();
    // Comes before the plates are drawn, so that the mark of the chosen one is on the right plate.
    this.follow();
    ui.plates.show(all, (cell, { group }) => this.fill(cell, group, group === this.chosen), {
      whole: ({ group }) => this.choose(group),
    });
    // The cells exist only after `show`, so they are moved afterwards. A lone plate in the top row
    // is at 360, 212 - 90 = 122, which makes 0, 468 from the middle.
    for (const [i, { at }] of all.entries()) {
      const { node } = ui.plates.cells[i]!.plate;
      node.parent!.replace({ x: at[0] - 360, y: TREE.drawn / 2 - at[1] });
    }
    for (const [group, pipe] of this.pipes)
      pipe.pic = `tex/science/pipe/${group}${model.getLevelByGroupId(group) >= topOf(group) ? "Lit" : ""}`;
    this.showPanel();
  }
  private fill(cell: Plate, group: number, isChosen: boolean): void {
    const { model } = this;
    const [level, top] = [model.getLevelByGroupId(group), topOf(group)];
    const row = model.scienceAt(group);
    // Asks about the row where the group stands now: group 103 at level 3 has the id 10303.
    const isLocked = !model.getScieneStateByGropId(100 * group + level);
    const isFull = level >= top;
    cell.chosen.visible = isChosen;
    cell.plate.pic = `tex/science/plate${isLocked ? "Locked" : ""}`;
    cell.rim.pic = `tex/science/rim${isFull ? "Full" : ""}`;
    cell.rim.setFill("radial", 0, level / top);
    // Locked goes before full, and full before the row's own `qu`.
    cell.face.pic = `tex/science/face${isLocked ? "Locked" : isFull ? "Full" : row.qu}`;
    cell.icon.pic = `tex/science/${row.icon}`;
    cell.icon.node.opacity = isLocked ? 110 : 255;
    cell.count.text = `${level}/${top}`;
    cell.red.show(model.canResearch(group));
  }
  private choose(group: number): void {
    // While something runs, `chosen` has to stay on it: the cloud hangs there, and `celebrate`
    // names that group as finished.
    if (this.model.getNeedTime() > 0) return ShowTips(Lang("MINER_MAIN_64"));
    AudioManager.playSound("sound/tab");
    // Otherwise the next opening would go back to the group begun earlier.
    setLoaclDataWithUId(BEGUN, "");
    this.chosen = group;
    this.refresh();
  }

  // ---- the panel ----
  private showPanel(): void {
    const { ui, model, chosen } = this;
    const row = model.scienceAt(chosen);
    const level = model.getLevelByGroupId(chosen);
    const isOpen = model.getScieneStateByGropId(100 * chosen + level);
    const isRunning = model.getNeedTime() > 0;
    // Undefined at the top level, since no row follows; then there is neither an upgrade nor a
    // next effect.
    const following = tab.minerScience[100 * chosen + level + 1];
    const canGrow = isOpen && !!following && !isRunning;
    ui.shown.show([chosen], (cell) => this.fill(cell, chosen, false));
    ui.name.text = format(I18N("{0} {1}级"), I18N(row.name), level);
    // A locked group shows what its top level gives, as a promise of what is to come.
    ui.now.text = I18N(isOpen ? row.des : tab.minerScience[100 * chosen + topOf(chosen)]!.des);
    ui.next.visible = ui.arrow.visible = isOpen && !!following;
    ui.next.text = I18N(following?.des ?? "");
    ui.upgrade.visible = canGrow;
    ui.hurry.visible = isRunning;
    ui.why.visible = !canGrow && !isRunning;
    // Seen only when nothing runs and no step can begin, so an open group here has to be at its
    // top.
    ui.why.text = I18N(isOpen ? "已满级" : "先研究满上面的");
    ui.clock.visible = ui.time.visible = canGrow || isRunning;
    // Counts down what is left while running; otherwise it tells how long the next step would
    // take.
    ui.time.text = DateTool.getTiming(isRunning ? model.getNeedTime() : model.getResearchTime(chosen));
    // Faster there for whoever has the mine card; all others are led to it.
    ui.card.visible = canGrow && !!row.pL && (hasCard() || offersCard());
    ui.card.node.opacity = hasCard() ? 255 : 120;
    if (row.cost) this.showCost(...row.cost);
    if (isRunning) this.hurry.refresh();
    this.showCloud(isRunning);
  }
  private showCost(item: number, count: number): void {
    const held = getModel("ItemModel").getCountByItemId(item);
    this.ui.upgrade.show({
      text: Lang("MINER_MAIN_42"),
      icon: itemPicture(item),
      cost: `${held}/${count}`,
      enough: held >= count,
    });
  }
  /** It hangs over what is being researched, and sleeps when nothing is. */
  private showCloud(isRunning: boolean): void {
    const { cloud } = this.ui;
    const at = groups().find(({ group }) => group === this.chosen)?.at ?? [360, 0];
    cloud.pic = `tex/science/cloud${isRunning ? "" : "Sleeps"}`;
    // Larger y is higher up. Awake, the cloud is 92 above the middle of the plate; asleep, it
    // rests at the tree's upper left.
    cloud.node.replace(
      isRunning ? { x: at[0] - 354, y: TREE.drawn / 2 - at[1] + 92 } : { x: -262, y: TREE.drawn / 2 - 40 },
    );
    for (const drop of cloud.node.kids) drop.visible = isRunning;
  }
  private rain(): void {
    const { cloud } = this.ui;
    for (let i = 0; i < DROPS; i++) {
      const node = cloud.node.add(new Node("drop"));
      new Sprite(node, { t: "sprite", pic: "tex/science/drop" });
      const x = -52 + 26 * i;
      node.setPositionXY(x, -40);
      // The drops don't start in order: i * 3 % 5 gives 0, 3, 1, 4, 2, hence delays of 0, 0.51,
      // 0.17, 0.68 and 0.34. Each then falls from -40 to -104, fades and begins again.
      tween(node)
        .delay(0.17 * ((i * 3) % DROPS))
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.set({ y: -40, opacity: 255 }).to(0.55, { y: -104 }, "quadIn").to(0.15, { opacity: 0 }).delay(0.2),
        )
        .start();
    }
    // The drops are new, so they have yet to be shown or hidden to suit the cloud.
    this.showCloud(this.model.getNeedTime() > 0);
  }

  // ---- research ----
  private begin(): void {
    const { cost } = this.model.scienceAt(this.chosen);
    if (!cost || getModel("ItemModel").getCountByItemId(cost[0]) < cost[1]) return ShowTips(I18N("材料不足"));
    // Nothing is stored or redrawn until the server has answered.
    ask("MiningAdventureServer", "UpgradeScience", { scGroupId: this.chosen }, () => {
      setLoaclDataWithUId(BEGUN, this.chosen);
      AudioManager.playSound("sound/heal");
      // Set here too, so that even a research that ends before the next `tick` is noticed.
      this.wasRunning = true;
      this.refresh();
    });
  }
  private tick(): void {
    const isRunning = this.model.getNeedTime() > 0;
    // Only the time has changed, so the tree needn't be drawn again.
    if (isRunning) this.showPanel();
    else if (this.wasRunning) ask("MiningAdventureServer", "RefreshScience", {}, () => this.celebrate());
    // Set without waiting for the answer, so that the end is asked about once and not again at the
    // next `tick`.
    this.wasRunning = isRunning;
  }
  /** It has ended: the plate hops, and the player reads what it is good for. */
  private celebrate(): void {
    this.model.setScienceFinished();
    this.refresh();
    const i = groups().findIndex(({ group }) => group === this.chosen);
    // Looked up after `refresh`, which has just shown the cells.
    const node = this.ui.plates.cells[i]?.icon.node;
    if (node) {
      // A hop that was cut short could leave the icon too large, so it starts again from 1.
      stopTweens(node);
      node.scale = 1;
      tween(node).to(0.15, { scale: 1.5 }, "quadOut").to(0.25, { scale: 1 }, "backOut").start();
    }
    ShowDialog("mineDig", "MineScienceUpSucess", { id: this.chosen }, undefined, () => this.refresh());
  }
}
