/*
 * Runs a dungeon fight on the common battle screen, in one of two kinds: bringing down a single
 * customer, or keeping a guest alive against a crowd. The dungeon's mode decides between them, and
 * `protects` passes that on to the texts, the looks, the health bars and the ending. A victory
 * first plays its celebration and then opens the dialog with the rewards and the way to the next
 * tier; a defeat goes straight to its dialog and offers the same tier again.
 */
import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { SC_Common } from "#proto/gen/messages";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { CAMPS } from "../../battle/screens/battleScreen";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import { enemyLook, type SideLook } from "../../battle/screens/pieces/small";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import type prefab from "./DungeonBattleView.prefab";
import { type Dungeon, dungeons, isTierOpen, nextTier, tierRow } from "./dungeonRules";

export interface DungeonBattleParams extends ModeBattleParams {
  dungeon: Dungeon;
  tier: number;
  /** Begins the next tier, or the same one again. */
  next: () => void;
}

/** A tier of a dungeon: a rich customer against the clock, or a guest to protect. */
export class DungeonBattleView extends ModeBattleView<typeof prefab, DungeonBattleParams> {
  override readonly music = "music/night";
  protected override readonly speedKey = "dungeonBattleSpeed";
  protected override get mode(): BattleMode {
    return dungeons[this.inData.dungeon].mode;
  }
  protected override get autoKey(): string {
    // Each mode remembers its own automatic play, whereas the speed is shared by all dungeons.
    return `dungeonBattleAuto${this.mode}`;
  }
  private get protects(): boolean {
    return this.mode === BattleMode.DungeonKpi;
  }
  private get row() {
    return tierRow(this.params.dungeon, this.params.tier);
  }

  protected override title(): string {
    return this.row.mc;
  }
  protected override newcomers() {
    return this.row.duc;
  }
  protected override onBattleStart(): void {
    this.screen.tips.visible = true;
    // The team stands lower here.
    if (this.protects) this.screen.ownCamps.node.replace({ bottom: CAMPS.belowSkills });
    this.screen.tipText.text = I18N(this.protects ? "别让检查组组长少一根毛" : "一分钟内拿下大主顾");
  }

  protected override sideLook(battle: BattleInstance, side: 0 | 1): SideLook {
    const { duc, power } = this.row;
    const about = duc?.[0]?.[0];
    const player = this.playerLook(battle, 0);
    // Against the customer, the left side is the player and the right one the customer. `about`
    // goes to whoever the fight is about, so here it lands on the right.
    if (!this.protects) return side ? { ...enemyLook(tab.stageResjb[this.params.tier]!.gw1), power, about } : player;
    const { xl, wave } = tab.stageResjx[this.params.tier]!;
    // The crowd borrows the face of the first enemy in its first wave, but goes by a common name.
    if (side) return { ...enemyLook(tab.stageInfo[wave[0]!]!.npc![0]![0]), name: I18N("一大群"), power };
    const { name, art } = tab.heroBase[xl]!;
    // On the left the guest takes the player's place, with their own name and face but the
    // player's power.
    return { name, face: `tex/ui/heroIcon/${tab.heroArt[art]!.art}`, power: player.power, about };
  }
  protected override hpOf(battle: BattleInstance, side: 0 | 1): readonly [number, number] {
    const { hp = 0, maxhp = 1 } = battle.GetMainPawn() ?? {};
    // The one whom it is about has a bar of their own.
    if (this.protects !== !!side) return [hp, maxhp];
    return side ? [battle.GetPawnsHP(), battle.GetPawnsMaxHP()] : super.hpOf(battle, side);
  }

  protected override showResult(result: BattleResultRecord, reply: SC_Common): void {
    if (!result.win) return this.showDefeat(result);
    const joy = this.protects ? this.ui.passed : this.ui.rain;
    joy.visible = true;
    playClip(joy.node, "fall", () => {
      joy.visible = false;
      // The view may have been closed while the clip was playing; then no dialog may open over
      // what came after it.
      if (!this._closeFlag) this.showVictory(result, reply);
    });
  }
  private showDefeat(result: BattleResultRecord): void {
    ShowDialog("battleView", "BattleFailDialog", {
      result,
      about: this.row.mc,
      enemy: this.protects ? "sock" : "freezer",
      back: () => this.close(),
      again: { word: I18N("不服，再来"), run: this.params.next },
    });
  }
  private showVictory(result: BattleResultRecord, reply: SC_Common): void {
    const { dungeon, next } = this.params;
    // Looks for the next tier from what has been passed, not from the tier just played. Undefined
    // means that none is left.
    const tier = nextTier(dungeon, getModel("StageModel").passed(dungeon));
    const open = tier !== undefined && isTierOpen(dungeon, tier, getModel("BattleModel").getStageId());
    const waits =
      tier === undefined ? I18N("全都打通啦！") : format(I18N("第{0}关后开下一层"), tierRow(dungeon, tier).gq);
    // The way onward appears if the main line already opens that tier; otherwise the note says
    // which stage it waits for, or that all are done.
    ShowDialog("battleView", "BattleWinDialog", {
      result,
      about: this.row.mc,
      rewards: reply.result?.show,
      note: open ? I18N("以后点一下，奖励就来") : waits,
      back: () => this.close(),
      again: open ? { word: I18N("下一关"), run: next } : undefined,
    });
  }
}
