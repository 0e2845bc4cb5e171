import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { SC_Common } from "#proto/gen/messages";
import type { BattleInstance } from "../battle/flow/BattleInstance";
import { type ModeBattleParams, ModeBattleView } from "../battle/screens/ModeBattleView";
import type { SideLook } from "../battle/screens/pieces/small";
import type { Statistics } from "../battle/screens/statistics/CommonBattleCountDialog";
import { BattleMode } from "../battle/sim/enums";
import type { BattleResultRecord } from "../battle/sim/types";
import type prefab from "./ExplorationBattleView.prefab";
import { isLarge } from "./runRules";

/** The row of systemOpen whose name titles these battles. */
const TITLE = 141;

export interface ExplorationBattleParams extends ModeBattleParams {
  /** Whoever knows this kind of enemy may skip the fight. */
  showSkip?: boolean;
}

/** An encounter of the adventure. Who is hurt in it stays so. */
export class ExplorationBattleView extends ModeBattleView<typeof prefab, ExplorationBattleParams> {
  override readonly music = "music/night";
  protected override readonly mode = BattleMode.Rogue;
  protected override readonly speedKey = "explorationBattleSpeed";

  private get place() {
    return tab.rogueMonster[this.params.battleData.stageId!]!;
  }
  protected override buttons() {
    return { skip: this.params.showSkip };
  }
  protected override title(): string {
    return Lang(tab.systemOpen[TITLE]!.name);
  }
  protected override newcomers() {
    return this.place.duc;
  }
  protected override sideLook(battle: BattleInstance, side: 0 | 1): SideLook {
    const look = this.playerLook(battle, side);
    if (!side) return { ...look, power: getModel("ExplorationModel").getAllPower() || look.power };
    const { name, icon, duc } = this.place;
    return { name: Lang(name), face: `tex/ui/heroIcon/${icon}`, power: look.power, about: duc?.[0]?.[0] };
  }

  protected override showResult(result: BattleResultRecord, reply: SC_Common): void {
    const data = { result: this.named(result), about: Lang(this.place.name), back: () => this.close() };
    if (!result.win) return ShowDialog("battleView", "BattleFailDialog", { ...data, enemy: this.place.icon });
    ShowDialog("battleView", "BattleWinDialog", {
      ...data,
      rewards: reply.result?.show,
      crew: result.stat![0]!.hero.map(({ id, hp }) => ({ id, hp: hp / 100 })),
      note: nextPlace(),
    });
  }
  /** Statistics, too, show the other side as the place it runs. */
  private named(result: BattleResultRecord): Statistics {
    const { name, icon } = this.place;
    const [own, enemy] = result.stat ?? [];
    if (!own || !enemy) return result;
    const fighters = [{}, { avatarEx: icon }];
    return { ...result, stat: [own, { ...enemy, playerName: Lang(name) }], battleInfo: { fighters } };
  }
}

/** Whom the victory has led to, when there is only one way on. */
function nextPlace(): string | undefined {
  const [next] = Object.values(getModel("ExplorationModel").getStages());
  const place = next && isLarge(next.rType) ? tab.rogueMonster[next.tbId] : undefined;
  return place && format(I18N("路通了，下一家：{0}"), Lang(place.name));
}
