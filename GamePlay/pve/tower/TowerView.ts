import type { Floor } from "#content/floors";
import { TOWER_BLOCK, TOWER_TRIES } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { gotoFormation } from "#uikit/entries";
import { IconUtils } from "#uikit/IconUtils";
import { heroPicture } from "#uikit/icons/heroPicture";
import { itemPicture } from "#uikit/icons/itemLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { showBoard } from "#uikit/readBoard";
import { BattleMode } from "../../battle/sim/enums";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { showPassed } from "../showPassed";
import { checkTeam, climbers } from "./campTeam";
import { buyTickets, fightTower, floorName, mayClimb } from "./fightTower";
import type { RoomLook } from "./house/House";
import type { TowerBox } from "./TowerModel";
import type prefab from "./TowerView.prefab";
import { tenantOf } from "./tenants";
import { boardOf } from "./towerRanks";
import { blockOf, firstOf, floorAward, formationOf, isLast, TOWER_MAIN } from "./towerRules";

/** Settings: how often (ms) the main button calls, and the stage from which the other towers show. */
const [CALLS, OTHERS] = [7008, 31102] as const;
/** So many of the team can be seen. */
const SEEN = 3;
const { towerTicket } = ConstUtils.itemTimeID;
/** Walls by tower; the one for everybody is as it was painted. */
const tints: { [towerId: number]: number } = { 1: 0xffdfb8, 2: 0xffc4bc, 3: 0xf3c8ff, 4: 0xbfe6ff, 5: 0xffffff };
const MAIN_TAB = 0;
const BURST = "popcorn bucket";

type Entry = Floor | TowerBox;
/** The floor that a box stands on, or that is one. */
const floorOf = (entry: Entry): number => ("baoxingId" in entry ? entry.baoxingId : entry.id);

/** The way up: the box above a block comes half a floor after its last one. */
const stepOf = (entry: Entry): number => floorOf(entry) + ("baoxingId" in entry ? 0.5 : 0);
const isStep = (from: number, to: number): boolean => to > from && to <= from + 1;

const NOTHING = { next: Number.NaN, team: "" };

/** A tower, floor by floor: the next one has its lights on. */
export class TowerView extends BaseView<typeof prefab, { towerId: number }> {
  override readonly music = "music/night";
  private readonly main = getModel("TowerModel");
  private readonly camps = getModel("TowerCampModel");
  private towerId = TOWER_MAIN;
  /** The next step and the team when the house was last drawn. */
  private drawn = NOTHING;

  override getTopNodeData(): TopNodeData {
    const power = { type: 1, id: "power", formationType: formationOf(this.towerId) } as const;
    const count = () =>
      `${getModel("ItemModel").getRecoverCountByItemId(towerTicket)}/${tab.itemTime[towerTicket]!.cc}`;
    const tickets = { type: 3, id: towerTicket, callBack: buyTickets, numFunc: count } as const;
    return { showNode: this.isMain ? [power, diamonds, tickets] : [power, diamonds] };
  }
  private get isMain(): boolean {
    return this.towerId === TOWER_MAIN;
  }

  override oninit(): void {
    const { ui, camps } = this;
    this.towerId = this.inData.towerId;
    ui.tabs.choose(this.isMain ? MAIN_TAB : 1);
    ui.tabs.allowed = (i) => this.mayChoose(i);
    ui.tabs.changed = (i) => this.choose(i === MAIN_TAB ? TOWER_MAIN : camps.getCurOpenCampTowerId()!);
    ui.ranks.onTap(() => showBoard(boardOf(this.towerId)));
    ui.records.onTap(() => showPassed(BattleMode.Tower, floorOf(this.entries()[0]!)));
    const rule = () => (this.isMain ? "TOWER_RULE" : `ZYPT_RULE${this.towerId}`);
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: rule() }));
    ui.power.onTap(() => this.isMain && ShowDialog("tower", "TowerZhenRongDialog"));
    ui.goal.onTap(() => ShowDialog("tower", "TowerStageRewardDialog", { towerId: this.towerId }));
    ui.team.onTap(() => this.arrangeTeam());
    ui.go.onTap(() => this.go());
    this.keepDrawn(() => this.refresh(), "TowerModel", "ItemModel", "BattleModel", "FormationModel");
    this.registerListenerInView("TowerCampModel", this, () => {
      if (!camps.checkCampTowerOpen()[0] || !camps.backToTowerTypeView()) this.refresh();
    });
    this.tellRefill();
    this.delayCall(1000, () => this.tellRefill());
    this.delayCall(Setting[CALLS], () => this.callOut());
  }

  // ---- which tower
  /** At midnight the camps' towers take turns. */
  private stillOpen(): boolean {
    return this.isMain || !this.camps.backToTowerTypeView(this.towerId);
  }
  private mayChoose(tab: number): boolean {
    const [open, , , , clickText = ""] = this.camps.checkCampTowerOpen();
    if (tab !== MAIN_TAB && !open) ShowTips(clickText);
    return (tab === MAIN_TAB || open) && !this.camps.backToTowerTypeView();
  }
  private choose(towerId: number): void {
    this.towerId = towerId;
    this.drawn = NOTHING;
    this.refreshTopNode();
    this.refresh();
    this.tellRefill();
  }
  private entries(): readonly Entry[] {
    return this.isMain ? this.main.getTowerData() : this.camps.getCampTowerData();
  }

  // ---- what is seen
  private refresh(): void {
    const entries = this.entries();
    this.drawTabs();
    this.drawHouse(entries);
    this.drawNext(entries[0]);
    this.drawGoal();
  }
  private drawTabs(): void {
    const { tabs } = this.ui;
    const { main, camps } = this;
    const [open] = camps.checkCampTowerOpen();
    const today = tab.towerZ[camps.getCurOpenCampTowerId() ?? 0];
    tabs.visible = getModel("BattleModel").getStageId() >= Setting[OTHERS];
    tabs.rename(MAIN_TAB, Lang(camps.getMainTowerDataByTowerZ()!.bt));
    tabs.rename(1, open && today ? format(I18N("今天：{0}"), Lang(today.mc)) : Lang("ZYPT_10"));
    tabs.lock(1, !open);
    tabs.red(MAIN_TAB, main.getTowerRed());
    tabs.red(1, camps.getCampTowerRed());
  }

  private drawHouse(entries: readonly Entry[]): void {
    const { house, lift, records } = this.ui;
    lift.visible = this.isMain && entries.length > 0;
    lift.show(Setting[TOWER_BLOCK], Setting[TOWER_BLOCK] - entries.length);
    records.visible = !!entries[0] && !entries[0].type;
    const next = entries[0] ? stepOf(entries[0]) : 0;
    const team = climbers(this.towerId).slice(0, SEEN).map(heroPicture);
    const before = this.drawn;
    // Whoever looks at the floors above keeps looking at them.
    if (next === before.next && String(team) === before.team) return;
    this.drawn = { next, team: String(team) };
    const rooms = entries.map((entry) => this.roomOf(entry));
    house.show({ rooms, team, tint: tints[this.towerId]! }, isStep(before.next, next));
  }
  private roomOf(entry: Entry): RoomLook {
    if (entry.type) return { floor: entry.name, box: entry.reward };
    const floor = entry as Floor;
    const number = this.isMain ? floor.name : floor.id - firstOf(this.towerId) + 1;
    return { floor: number, boss: isLast(this.towerId, floor.id), tenant: tenantOf(this.towerId, floor) };
  }

  /** Where the player is, what is enough for it, and what it brings. */
  private drawNext(next: Entry | undefined): void {
    const { place, power, enough, who, note, go, reward1, reward2 } = this.ui;
    place.text = next ? this.nameOf(next) : I18N("到顶了！");
    const floor = next && !next.type ? (next as Floor) : undefined;
    power.visible = !!floor;
    enough.text = setPowerNumberShow(floor?.power ?? 0);
    who.visible = this.isMain;
    note.visible = !floor;
    note.text = next ? I18N("爆米花桶满了，快打开") : I18N("楼上还在装修，先歇歇脚");
    const rewards = floor ? floorAward(this.towerId, floor.id) : (next?.reward ?? []);
    for (const [i, cell] of [reward1, reward2].entries()) {
      const [itemId, count] = rewards[i] ?? [];
      cell.visible = !!itemId;
      if (itemId) IconUtils.updateItem(cell, { itemId, count, click: 4 });
    }
    go.node.visible = !!next;
    if (!next) return;
    const tries = this.camps.getTowerCampChallengeTime();
    const red = this.isMain ? this.main.getTowerRed() : this.camps.getCampTowerBtnRed();
    if (!floor) go.show({ text: Lang("TOWER_10"), color: "good", red });
    else {
      const price = this.isMain
        ? { icon: itemPicture(towerTicket), cost: "1" }
        : ({
            icon: "tex/ui/icon/fight",
            cost: `${tries}/${Setting[TOWER_TRIES]}`,
            color: tries ? "main" : "off",
          } as const);
      go.show({ text: Lang("ZYPT_16"), ...price, red });
    }
  }
  private nameOf(next: Entry): string {
    if (!next.type) return floorName(this.towerId, floorOf(next));
    const block = this.isMain ? this.main.getTowerLou(floorOf(next)) : blockOf(this.towerId, floorOf(next));
    return LangWithParam("TOWER_5", [block]);
  }
  /** Camps: the next prize for floors. */
  private drawGoal(): void {
    const { goal } = this.ui;
    const { leftCeng, jl } = this.camps.getNextStageRewardData(this.towerId);
    const due = this.camps.getStageRewardRed();
    goal.visible = !this.isMain && (due || !!leftCeng);
    if (!goal.visible) return;
    const icon = jl ? itemPicture(jl[0]![0]) : "tex/ui/icon/gift";
    goal.show({ icon, name: due ? Lang("ZYPT_13") : format(I18N("还差{0}层"), leftCeng), disc: "gold", red: due });
  }
  private tellRefill(): void {
    const left = getModel("ItemModel").getNowAutoRecoverLeftTimeByItemId(towerTicket);
    this.ui.refill.visible = this.isMain && !!left;
    this.ui.refillTime.text = DateTool.getTiming(Math.max(left ?? 0, 0));
  }
  private callOut(): void {
    const { go } = this.ui;
    if (go.node.visible && this.getonTopF() && (this.isMain || this.camps.getTowerCampChallengeTime()))
      playClip(go.node.parent!, "call");
  }

  // ---- what can be done
  private arrangeTeam(): void {
    if (this.stillOpen()) gotoFormation(formationOf(this.towerId), { towerId: this.towerId });
  }
  private go(): void {
    if (!this.stillOpen()) return;
    const { towerId } = this;
    if (this.entries()[0]!.type) return this.openBox();
    const fight = () => mayClimb(towerId) && fightTower(towerId);
    if (this.isMain) fight();
    else checkTeam(towerId, () => this.arrangeTeam(), fight);
  }
  private openBox(): void {
    this.lock(BURST);
    this.ui.house.burst(() => {
      this.unlock(BURST);
      this.takeBox();
    });
  }
  private takeBox(): void {
    const { towerId } = this;
    if (!this.isMain) return claim("TowerServer", "TakeCampStageReward", { id: towerId });
    claim("TowerServer", "StageReward", {}, undefined, {
      callBack: () => ShowDialog("tower", "TowerTaskDialog", { towerId }),
    });
  }
}
