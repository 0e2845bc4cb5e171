import type { Floor } from "#content/floors";
import { Setting, tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { SC_Common } from "#proto/gen/messages";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import { hasMet } from "../../battle/screens/notices/met";
import { enemyLook, type SideLook } from "../../battle/screens/pieces/small";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import { mayClimb } from "./fightTower";
import type prefab from "./TowerBattleView.prefab";
import { floorRow, placeOf, TOWER_MAIN } from "./towerRules";

/** Setting: seconds before the rest of a block's last floor can be skipped. */
const SKIP_FROM = 7007;
/** Rows of fbjm: any floor, and the last of a block. */
const [FLOOR, LAST_FLOOR] = [2, 10];

export interface TowerBattleParams extends ModeBattleParams {
  towerId: number;
  floor: Floor;
  /** The last floor of its block, before the box. */
  isComplete: boolean;
  /** The floor in words. */
  titleDesc: string;
  /** Begins the next floor, or the same one again. */
  next: () => void;
}

/** A floor of a tower: the shop holds out against its waves. Floor follows floor on the same field. */
export class TowerBattleView extends ModeBattleView<typeof prefab, TowerBattleParams> {
  override readonly music = "music/night";
  protected override readonly mode = BattleMode.Tower;
  protected override readonly speedKey = "towerBattleSpeed";

  protected override get skipFrom(): number {
    return this.params.isComplete ? 1000 * Setting[SKIP_FROM] : 0;
  }
  protected override buttons() {
    return { rules: this.params.isComplete ? LAST_FLOOR : FLOOR, skip: true };
  }
  protected override title(): string {
    return this.params.titleDesc;
  }
  protected override newcomers() {
    // Floors are many: who has introduced himself once, stays at work.
    return this.params.floor.duc?.filter(([prompt]) => !hasMet(prompt));
  }
  protected override getTowerCampZyId(): number | undefined {
    return tab.towerZ[this.params.towerId]?.zy;
  }

  protected override sideLook(battle: BattleInstance, side: 0 | 1): SideLook {
    if (side === 0) return this.playerLook(battle, side);
    const { cycleId } = battle.GetBattleInfo();
    const { power, duc } = this.params.floor;
    return { ...enemyLook(tab.cycle[cycleId!]!.yx![0]!), power, about: duc?.[0]?.[0] };
  }
  protected override hpOf(battle: BattleInstance, side: 0 | 1): readonly [number, number] {
    return side ? [battle.GetPawnsHP(), battle.GetPawnsMaxHP()] : super.hpOf(battle, side);
  }

  protected override showResult(result: BattleResultRecord, reply: SC_Common): void {
    const { titleDesc, towerId, next: run } = this.params;
    const data = { result, about: titleDesc, back: () => this.close() };
    const model = getModel(towerId === TOWER_MAIN ? "TowerModel" : "TowerCampModel");
    model.setLocalRcord(!result.win);
    model.upateMainRed();
    const may = () => mayClimb(towerId);
    if (!result.win)
      return ShowDialog("battleView", "BattleFailDialog", { ...data, again: { word: I18N("不服，再来"), run, may } });
    ShowDialog("battleView", "BattleWinDialog", {
      ...data,
      rewards: reply.result?.show,
      note: this.outlook(),
      again: this.isNextOpen() ? { word: I18N("再上一层"), run, may } : undefined,
    });
  }
  /** Above a block stands a box first, and above the last one nothing. */
  private isNextOpen(): boolean {
    const { towerId, floor, isComplete } = this.params;
    return !isComplete && !!floorRow(towerId, floor.id + 1);
  }
  private outlook(): string | undefined {
    const { towerId, floor, isComplete } = this.params;
    if (isComplete) return I18N("爆米花桶归您了！");
    if (towerId === TOWER_MAIN) return format(I18N("再上{0}层就能开爆米花桶"), placeOf(floor.id).left);
    const { leftCeng } = getModel("TowerCampModel").getNextStageRewardData(towerId);
    return leftCeng ? format(I18N("再上{0}层就有奖"), leftCeng) : undefined;
  }
}
