/*
 * Shows one school at a time and lets the player turn to its neighbours, open desks and send
 * teachers. refresh redraws everything from CampModel for the school at currIdx. An action that
 * may change teachers first takes a look, sends its request, and hands that look to changed, which
 * compares it with a new one. changed fills news, redraws, and if the school's gains rose plays
 * cheer before the dialog with the figures. Buying a desk goes through buy and open instead,
 * without that comparison.
 */
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { HeroesUtils } from "#shared/HeroesUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { showPowerChange } from "#uikit/rewards";
import { payWithItems } from "#uikit/spend";
import { diamonds, gold, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";
import type prefab from "./CampInfo.prefab";
import type { CampAttrSnapshot, CampBonusInfo, CampGridInfo, School } from "./CampModel";
import { belongsTo, CampLockCode } from "./campRules";
import { gained, groupIcon, groupName, learnerPicture, percent, stageNumber, teacherPicture, wallOf } from "./looks";
import { BENCHES } from "./parts";

type Ui = View<"CampInfo">["ui"];
/**
 * The desk id travels with the model's answer, so drawing, lock texts and taps need no index.
 */
type Row = CampGridInfo & { desk: number };
type Chair = CellOf<Ui["far"]>;

/**
 * Keys of the formation grid, in the order in which the team is seated.
 */
const SEATS = [1, 2, 3, 4, 5, 6];
/** Where the floor begins, and what the buttons below it take. */
const [FLOOR, FOOT] = [868, 172];
/** Below this height the board has no room for the pigeon's lines. */
const LOW = { screen: 1480, shift: 80 };
/**
 * The low board is 80 shorter (282 - 202), the same as LOW.shift, so the room moves up by just
 * what the board gives away. Keep the three in step.
 */
const [BOARD, LOW_BOARD] = [282, 202];
/**
 * Seconds from the start of the cheer to the dialog. The teachers' jump takes 0.35, so it is over
 * by then, while the arrows are still showing.
 */
const CHEERS = 0.9;

/** Before and after somebody came to teach. */
interface Change {
  camp: CampAttrSnapshot;
  teachers: CampBonusInfo;
}

/** A school, seen from the last row: four desks, and the team before them. */
export class CampInfo extends BaseView<typeof prefab, { campId: number; campList: readonly School[] }> {
  private readonly model = getModel("CampModel");
  /**
   * An index into campList, and also into the model's list of open schools when getChangeReds is
   * asked. campList therefore has to be that list, in the same order, as CampMainView passes it.
   */
  private currIdx = 0;
  /** Who has just come. */
  private news = new Set<number>();

  override getTopNodeData(): TopNodeData {
    return { showNode: [power, gold, diamonds] };
  }
  override oninit(): void {
    const { ui } = this;
    const { campId, campList } = this.inData;
    // A campId that is not in the list gives -1, which becomes the first school.
    this.currIdx = Math.max(
      campList.findIndex(({ id }) => id === campId),
      0,
    );
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    ui.fill.onTap(() => this.fillDesks());
    ui.rules.onTap(() => {
      const group = groupName(this.school);
      const desc = format(Lang("CAMP_12"), group, group);
      ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc });
    });
    this.resize();
    this.refresh();
  }
  override onTop(): void {
    this.refresh();
  }
  override resize(): void {
    const { ui, node } = this;
    const isLow = node.h < LOW.screen;
    const shift = isLow ? LOW.shift : 0;
    ui.room.node.replace({ top: -shift });
    ui.board.node.replace({ h: isLow ? LOW_BOARD : BOARD });
    ui.says.visible = ui.pigeon.visible = !isLow;
    // Room between the floor and the buttons, over the benches' full height, enlarged at most to
    // 1.1. A height of 1480 leaves 1480 - 172 - 868 = 440; at 1400 the shift gives 80 back and the
    // result is 440 again.
    const scale = Math.min((node.h - FOOT - FLOOR + shift) / BENCHES, 1.1);
    ui.class.node.scale = scale;
    // Scaling about the middle moves the top edge by half the change in height. Taking that off
    // keeps the benches' top at FLOOR: at a scale of 0.9, top is 5% of BENCHES higher.
    ui.class.node.replace({ top: FLOOR - ((1 - scale) * BENCHES) / 2 });
  }
  /**
   * Needs a campList with at least one school and currIdx inside it.
   */
  private get school(): School {
    return this.inData.campList[this.currIdx]!;
  }
  private turn(by: number): void {
    AudioManager.playSound("sound/tab");
    // No bounds are checked here: refresh hides the arrow that would lead past either end.
    this.currIdx += by;
    // refresh never empties news, so without this the burst would show again on turning back to
    // the school.
    this.news.clear();
    this.refresh();
  }

  private refresh(): void {
    const { ui, model, school } = this;
    const reds = model.getChangeReds(this.currIdx);
    ui.title.text = Lang(school.title);
    ui.icon.pic = groupIcon(school);
    ui.wall.tint = wallOf(school.id);
    ui.left.visible = this.currIdx > 0;
    ui.right.visible = this.currIdx < this.inData.campList.length - 1;
    ui.left.red = reds.left;
    ui.right.red = reds.right;
    ui.fill.red = model.getCampRedById(school.id);
    this.showBoard();
    this.showDesks();
    this.showClass();
  }
  private showBoard(): void {
    const { ui, model, school } = this;
    // Both totals already contain what the desks add alone; the hint under each names that part
    // and is not to be added to it.
    const { armyAttr, baseAttr } = model.getSnapshot(school.id);
    const { baseExt, armyXet } = model.getCampGirdAttr(school.id);
    ui.everybody.text = Lang("CAMP_5");
    ui.group.text = groupName(school);
    ui.base.text = gained(baseAttr);
    ui.total.text = gained(armyAttr);
    ui.baseDesks.text = format(Lang("CAMP_8"), percent(baseExt));
    ui.totalDesks.text = format(Lang("CAMP_8"), percent(armyXet));
  }

  // ---- desks ----
  private showDesks(): void {
    const { ui, model, school } = this;
    // Teachers and desks are drawn from the same rows in the order of school.info. open relies on
    // this when it looks up a chair by position.
    const rows: Row[] = school.info.map((desk) => ({ desk, ...model.getGridInfo(school.id, desk) }));
    const isNew = ({ heroId }: Row) => !!heroId && this.news.has(heroId);
    ui.teachers.show(rows, (cell, row) => {
      cell.who.pic = row.heroId ? teacherPicture(row.heroId) : "";
      cell.chair.visible = !row.unlock;
      // Also the mark by which cheer finds who has to jump.
      cell.burst.visible = isNew(row);
    });
    ui.desks.show(rows, (cell, row) => this.showDesk(cell, row, isNew(row)), { whole: (row) => this.tapDesk(row) });
  }
  private showDesk(cell: CellOf<Ui["desks"]>, row: Row, isNew: boolean): void {
    const { heroId, unlock, lockCode } = row;
    const { con3 } = tab.campInfo[row.desk]!;
    const isSold = lockCode === CampLockCode.Buy;
    cell.desk.pic = `tex/camps/desk${unlock ? (isNew ? "New" : "") : "Closed"}`;
    cell.glow.visible = isNew;
    cell.red.show(row.red);
    cell.add.visible = unlock && !heroId;
    cell.lock.visible = !unlock;
    // A desk that can be bought shows its price in place of a reason.
    cell.why.visible = !unlock && !isSold;
    cell.why.text = this.lockText(row);
    cell.cost.visible = isSold;
    if (isSold) cell.cost.show({ icon: itemPicture(con3![0]), count: con3![1] });
    cell.gain.visible = !unlock || !!heroId;
    cell.gain.style = unlock ? "gain" : "sideValue";
    // An open desk shows what its teacher brings everybody, a closed one what the desk itself will
    // add.
    cell.gain.text = gained(unlock ? row.baseAddNum : row.extAddNum);
    cell.job.visible = cell.name.visible = cell.stars.visible = !!heroId;
    // The job, name and stars may still hold an earlier hero's values, but the line above has
    // hidden them.
    if (!heroId) return;
    cell.job.pic = HeroesUtils.getHeroJobPath(tab.heroBase[heroId]!.lb1);
    cell.name.text = HeroesUtils.nameOf(heroId);
    cell.name.style = HeroesUtils.nameStyle(heroId);
    cell.stars.show(getModel("HeroesModel").getDataById(heroId)!.star);
  }
  /**
   * Gives an empty text for an open desk and for one that is for sale.
   */
  private lockText({ desk, lockCode }: Row): string {
    const { con0 = 0, con1 = 0, con2 = 0 } = tab.campInfo[desk]!;
    if (lockCode === CampLockCode.Handbook) return format(Lang("CAMP_30"), con0);
    if (lockCode === CampLockCode.Vip) return format(I18N("贵宾{0}级"), con2);
    return lockCode === CampLockCode.Stage ? format(Lang("CAMP_1"), stageNumber(con1)) : "";
  }
  private tapDesk(row: Row): void {
    const { desk, heroId, unlock, lockCode } = row;
    const { id } = this.school;
    if (!unlock) {
      if (lockCode === CampLockCode.Buy) return this.buy(desk);
      AudioManager.playSound("sound/refuse");
      return ShowTips(this.lockText(row));
    }
    // Heroes who already teach are in this list too, so it is empty only if the player has nobody
    // who belongs to the school.
    if (!this.model.getSelectList(id, heroId).length) return ShowTips(Lang("CAMP_29"));
    // Taken before the dialog opens: when cb runs, the model is expected to hold the new state and
    // the old figures could no longer be read.
    const before = this.look();
    ShowDialog("camp", "CampHeroSelectDialog", { campId: id, heroId, gridId: desk, cb: () => this.changed(before) });
  }
  private buy(desk: number): void {
    const { id } = this.school;
    payWithItems(tab.campInfo[desk]!.con3!, Lang("CAMP_16"), () =>
      ask("ArmyServer", "Unlock", { id, gridId: desk }, () => this.open(desk)),
    );
  }
  /** The chair jumps off the desk. */
  private open(desk: number): void {
    // Cells follow the order of school.info, so the desk's position there finds its chair.
    const { chair } = this.ui.teachers.cells[this.school.info.indexOf(desk)]!;
    AudioManager.playSound("sound/unlock");
    // Held until the delayed call below, so the matching unlock must use the same name.
    this.lock("open");
    tween(chair.node)
      .together(
        (t) => t.by(0.25, { y: 70 }, "quadOut").by(0.35, { y: -170 }, "quadIn"),
        (t) => t.to(0.6, { angle: -120, opacity: 0 }, "quadIn"),
      )
      .set({ angle: 0, opacity: 255 })
      .start();
    // The jump lasts 0.25 + 0.35 = 0.6 seconds; 650 milliseconds let it finish before the redraw
    // hides the chair.
    this.delayCall(
      650,
      () => {
        this.unlock("open");
        // The jump ends at y -100 from its start (70 - 170), and the tween's last step resets only
        // angle and opacity, so the position is left to this line.
        chair.node.replace({});
        this.refresh();
        showPowerChange();
      },
      1,
    );
  }
  private fillDesks(): void {
    const before = this.look();
    ask("ArmyServer", "Quick", { id: this.school.id }, () => this.changed(before));
  }

  // ---- what a change brings ----
  private look(): Change & { heroes: readonly (number | null)[] } {
    // Heroes are listed in desk order, with null for a desk without a teacher.
    const { id, info } = this.school;
    return {
      camp: this.model.getSnapshot(id),
      teachers: this.model.getBonusInfo(),
      heroes: info.map((desk) => this.model.getGridInfo(id, desk).heroId),
    };
  }
  private changed(before: ReturnType<CampInfo["look"]>): void {
    const after = this.look();
    // Only heroes who were at none of this school's desks count as new. From [12, null, 7] to [12,
    // 9, 7] gives 9; changing desks within the school gives nobody, while coming from another
    // school counts.
    this.news = new Set(after.heroes.flatMap((hero) => (hero && !before.heroes.includes(hero) ? hero : [])));
    this.refresh();
    // Sending a teacher home or swapping in an equal one raises neither figure, so the cheer and
    // the dialog are left out.
    const hasRisen = after.camp.armyAttr > before.camp.armyAttr || after.camp.baseAttr > before.camp.baseAttr;
    if (!hasRisen) return showPowerChange();
    AudioManager.playSound("sound/starUp");
    // Has to follow refresh, which sets the bursts that cheer reads.
    this.cheer();
    this.lock("cheer");
    const data = {
      campId: this.school.id,
      oldData: before.camp,
      newData: after.camp,
      oldArmyData: before.teachers,
      newArmyData: after.teachers,
    };
    this.delayCall(
      1000 * CHEERS,
      () => {
        this.unlock("cheer");
        ShowDialog("camp", "CampAttrChangeDialog", data);
      },
      1,
    );
  }
  /** Teachers jump up behind their desks, and an arrow rises over every bench. */
  private cheer(): void {
    const { ui } = this;
    for (const { burst, who } of ui.teachers.cells) {
      if (!burst.visible) continue;
      for (const { node } of [burst, who]) {
        // A cheer may begin while the last one still runs; two tweens would pull the same node to
        // different scales.
        stopTweens(node);
        node.scale = 0.4;
        tween(node).to(0.2, { scale: 1.2 }, "quadOut").to(0.15, { scale: 1 }).start();
      }
    }
    for (const [row, { cells }] of [ui.far, ui.near].entries())
      for (const { risen } of cells) {
        stopTweens(risen.node);
        risen.visible = true;
        risen.node.opacity = 0;
        // The far row (0) starts after 0.2 seconds, the near row (1) after 0.35, so the arrows
        // rise in a wave.
        tween(risen.node)
          .delay(0.2 + 0.15 * row)
          .to(0.1, { opacity: 255 })
          .delay(1.5)
          .to(0.3, { opacity: 0 })
          .start();
      }
  }

  // ---- the team ----
  private showClass(): void {
    const { ui, school, model } = this;
    const { armyAttr, baseAttr } = model.getSnapshot(school.id);
    const grid = getModel("FormationModel").getGridDataByFormationType() ?? {};
    // Empty seats are dropped, so the team moves up: heroes only in seats 2 and 5 take the first
    // two chairs, and the rest are filled with 0.
    const heroes = SEATS.flatMap((seat) => grid[seat]?.heroId || []);
    const seats = SEATS.map((_, i) => heroes[i] ?? 0);
    const fill = (cell: Chair, hero: number) => {
      const isOwn = !!hero && belongsTo(school, tab.heroBase[hero]!);
      cell.who.pic = hero ? learnerPicture(hero) : "";
      cell.chair.pic = `tex/camps/chair${isOwn ? "Own" : ""}`;
      // The own group's figure already includes what everybody gets, so one of the two is shown,
      // never their sum.
      cell.note.text = hero ? gained(isOwn ? armyAttr : baseAttr) : "";
    };
    ui.far.show(seats.slice(0, 3), fill);
    ui.near.show(seats.slice(3), fill);
  }
}
