import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import type { SC_GuildBoss } from "#proto/gen/messages";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import type { SideLook } from "../../battle/screens/pieces/small";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import { lifeOf } from "./chain";
import { shareText } from "./shareText";
import type prefab from "./UBossBattleView.prefab";

/** ms of battle time. */
const SKIP_FROM = 5000;
/** The buff that it gets with every wound. */
const RAGE = 1003;

export interface UBossBattleParams extends ModeBattleParams<Partial<SC_GuildBoss>> {
  /** Begins the next fight. */
  next: () => void;
}

/** A fight against the guild's boss: what counts is how much of its life it takes. */
export class UBossBattleView extends ModeBattleView<typeof prefab, UBossBattleParams> {
  protected override readonly mode = BattleMode.UBoss;
  protected override readonly speedKey = "UBossBattleSpeed";
  protected override get skipFrom(): number {
    return SKIP_FROM;
  }
  protected override buttons() {
    return { skip: true };
  }

  protected override sideLook(battle: BattleInstance, side: 0 | 1): SideLook {
    return side ? bossLook(battle.GetBattleInfo().stageID!) : this.playerLook(battle, side);
  }
  /** Every fight counts as won, and yet the boss has lost only what it has lost. */
  protected override updateProgress(battle: BattleInstance): void {
    const { own, enemy } = this.screen;
    own.hp = this.hpOf(battle, 0);
    const boss = battle.GetMainPawn();
    if (!boss) return;
    const { most, before } = wounds(battle);
    const hp = Math.max(boss.hp, 0);
    enemy.hp = [hp, most, shareText(hp, most)];
    const { rage, rageCount, toll } = this.ui;
    const stacks = boss.buffs?.get(RAGE)?.count ?? 0;
    rage.visible = stacks > 0;
    rageCount.text = `×${stacks}`;
    toll.text = `−${shareText(before - hp, most)}`;
  }

  protected override showResult(result: BattleResultRecord, { result: granted }: Partial<SC_GuildBoss>): void {
    const battle = this.battleInstance!;
    const { most, before, limit } = wounds(battle);
    const damage = granted ? Math.min(result.stat?.[0]?.dhp ?? 0, limit) : 0;
    const { name, face, figure } = bossLook(battle.GetBattleInfo().stageID!);
    ShowDialog("union", "UBossBattleWinDialog", {
      result,
      about: I18N("商会首领"),
      toll: { name, face, figure, most, before, damage },
      capped: damage >= limit,
      rewards: granted && (granted.show ?? []),
      back: () => this.close(),
      again: { word: I18N("再来一场"), run: this.params.next },
    });
  }
}

/**
 * All of its hit points, those that it had when the fight began, and how many one fight may take. The server's record tells
 * them: once a fight is skipped its field is empty, and the answer to its end still on the way.
 */
function wounds(battle: BattleInstance) {
  const { stageID, fighters } = battle.GetBattleInfo();
  const most = lifeOf(stageID!);
  const { guildBossDhp = 0, guildBossUpHp: limit = most } = fighters[1] ?? {};
  return { most, before: most - guildBossDhp, limit };
}

function bossLook(stageId: number) {
  const { name, lh, duc } = tab.ghboss[stageId]!;
  const pictures = { face: `tex/ui/heroIcon/${lh}`, figure: `tex/hero/${lh}` };
  return { name, ...pictures, about: duc?.[0]?.[0] } satisfies SideLook & { figure: string };
}
