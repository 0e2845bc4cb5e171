import { tab } from "#content/tab";
import type { GuildBossStage } from "#content/tables/stages/ghboss";
import type { BattleAgent } from "../../sim/BattleAgent";
import type { BattleInfo } from "../../sim/types";
import { startAuto } from "../common/lineUp";
import { pendingHp, planWaves, spawnDueWaves } from "../common/waves";
import { Fixed_Bottom } from "../fixed-bottom/Fixed_Bottom";
import { createDefenders } from "../fixed-bottom/lineUp";

const RAGE_BUFF = 1003;

/** The guild's boss keeps its wounds from fight to fight. Each fight may deal so much; what it deals is its result. */
export class BattleLogic_UBoss_Creater extends Fixed_Bottom {
  mainPawn: BattleAgent | undefined = undefined;
  /** Its hit points when its rage last grew, and how many it must lose for the next stack. */
  recordBossHp = 0;
  addBuffHp = 0;

  override Init(info: BattleInfo): void {
    super.Init(info);
    startAuto(this, false);
  }

  override Clear(): void {
    super.Clear();
    this.mainPawn = undefined;
  }

  CreateHeros(): void {
    createDefenders(this, 13);
  }

  override InitPawnSpawner(): void {
    const stage = this.stageD as GuildBossStage;
    this.InitPatch(stage);
    this.stageLevel = stage.lv;
    planWaves(this, stage.wave);

    const { guildBossDhp = 0, guildBossUpHp } = this.battleInfo.fighters[1] ?? {};
    const [kind] = tab.stageInfo[stage.boss[0]!]!.npc![0]!;
    const boss = this.CreatePawnAlpha(kind, stage.lv - 1, 0, 20, 39);
    boss.bossMaxHp = boss.maxhp = stage.xt * stage.w;
    boss.bossMaxDhp = guildBossUpHp ?? boss.bossMaxHp;
    boss.hp = Math.floor(boss.bossMaxHp - guildBossDhp);
    if (this.replayShow) this.addPawns.push(boss);
    this.mainPawn = boss;
    this.recordBossHp = boss.hp;
    this.addBuffHp = boss.bossMaxHp * stage.sj * 0.0001;
    this.pawnMaxHp = this.pawnHp = Math.floor(pendingHp(this) + boss.bossMaxHp);
  }

  override SpawnPawn(tick: number): void {
    spawnDueWaves(this, tick);
  }

  override Update(tick: number): boolean {
    this.UpdateBoss();
    return super.Update(tick);
  }

  /** The boss rages the more, the more it has lost. */
  private UpdateBoss(): void {
    const boss = this.mainPawn!;
    const lost = this.recordBossHp - boss.hp;
    if (this.addBuffHp <= 0 || lost < this.addBuffHp) return;
    this.recordBossHp = boss.hp;
    this.CreateBuff(undefined, boss, RAGE_BUFF, Math.floor(lost / this.addBuffHp));
  }

  /** Damage of this fight, at most what it may deal. */
  GetBossDhp(): number {
    const boss = this.mainPawn!;
    return Math.min(Math.max(this.dealt(boss), 0), boss.bossMaxDhp);
  }

  private dealt(boss: BattleAgent): number {
    return boss.bossMaxHp - boss.hp - (this.battleInfo.fighters[1]?.guildBossDhp ?? 0);
  }

  CheckBattleEnd(): boolean {
    const cleared = !this.pawns.size && !this.spawnPawnInfo.size;
    const done = this.dealt(this.mainPawn!) >= this.mainPawn!.bossMaxDhp;
    return this.isSurrender || this.battleTime < this.tick || !this.heros.size || cleared || done;
  }

  /** Every fight against it counts. */
  CheckBattleWinner(): boolean {
    return true;
  }

  override OnBattleEnd(): void {
    super.OnBattleEnd();
    this.battleResult!.stat![0]!.dhp = this.GetBossDhp();
  }

  GetMainPawn(): BattleAgent | undefined {
    return this.mainPawn;
  }
}
