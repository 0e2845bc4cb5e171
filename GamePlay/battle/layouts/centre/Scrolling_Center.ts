import { BattleSetting, tab } from "#content/tab";
import type { BattleAgent, BattleKiller } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import { BattleAgentType, BattleAttackPriority, BattleMoveType } from "../../sim/enums";
import { PawnFindEnemy2Lut, PawnFindEnemy3Lut } from "../../sim/pawnFindEnemy";
import type { BattleInfo } from "../../sim/types";
import { nearestBuilding } from "../castle/autoTarget";
import { CastleLayout } from "../castle/CastleLayout";
import { walk } from "../castle/pawns";
import { firstLiving } from "../common/attacks";
import { heroDies, leave, pawnDies } from "../common/deaths";
import { updateBuildings } from "./buildings";
import { swayChest } from "./chest";
import { type PawnGroup, updateGroups } from "./groups";
import { updateGully } from "./gully";
import { spawnNextWave } from "./waves";

/** The middle of the field, where the castle stands and pawns walk to. */
const CENTRE_X = 19;
const CENTRE_Y = 30;
/** Makes the main gun of a fast battle shoot faster. */
const SPEED_BUFF = 1002;
/** Its ground never carries anybody, and is seen to run only from SceneBeginMove on. */
const FIRST_STAGE = 70101;

/** The castle in the middle of the field; pawns and buildings come from all around. */
export abstract class Scrolling_Center extends CastleLayout {
  /** Battle speed as last set, and at the end of the last tick. */
  speed: number | undefined = undefined;
  private lastSpeed: number | undefined = undefined;
  /** By cell: whom pawns attack first, as agent ids. */
  pawn_find_enemy_lut = PawnFindEnemy3Lut;

  readonly pawnGroups = new Map<number, PawnGroup>();
  /** A group that has closed in does so again at this share of its threshold. */
  pawnGroupThreshold = 0;
  /** Pawns that others take the place of. */
  readonly pawnReplayMap = new Map<number, number>();
  /** 2: a wave waits for a field without pawns. */
  levelNextType = 0;

  /** ms at which the gully comes, none without one; its place and how steep it lies. */
  gullyAppearTick: number | undefined = undefined;
  gullyAppear = false;
  gullyPos_x = 0;
  gullyPos_y = 0;
  gullyPos_k = 0;

  /** The first stage's ground runs for the eye alone: no record tells when the guide started it. */
  private seemsToRun = false;

  override Init(info: BattleInfo): void {
    super.Init(info);
    this.pawn_find_enemy_lut = this.bunkerArtIndex1 === 2 ? PawnFindEnemy2Lut : PawnFindEnemy3Lut;
    this.speed = this.lastSpeed = undefined;
    this.gullyAppearTick = tab.stage[info.stageID!]?.gully;
    this.gullyAppear = false;
    this.gullyPos_x = 28;
    this.gullyPos_y = 53;
    this.seemsToRun = false;
    if (info.stageID === FIRST_STAGE) this.sceneSpeedSetX = this.sceneSpeedSetY = this.sceneSpeedLevel = 0;
  }

  override SceneBeginMove(): void {
    if (this.battleInfo.stageID !== FIRST_STAGE) {
      super.SceneBeginMove();
      return;
    }
    this.seemsToRun = true;
    this.sceneSpeedLevel = 100;
  }

  override get groundX(): number {
    return this.seemsToRun ? BattleSetting.BG_RUN_SPEED_X : this.sceneSpeedX;
  }
  override get groundY(): number {
    return this.seemsToRun ? BattleSetting.BG_RUN_SPEED_Y : this.sceneSpeedY;
  }

  override Clear(): void {
    super.Clear();
    this.pawnGroups.clear();
    this.pawnReplayMap.clear();
  }

  override InitPawnSpawner(): void {
    this.pawnGroupThreshold = 0.01 * BattleSetting.PER_4WARD;
    this.stageWave = 0;
  }

  /** A pawn or building of the waves has come. */
  OnSpawn(_agent: BattleAgent): void {}

  override SpawnPawn(tick: number): void {
    spawnNextWave(this, tick);
  }

  checkPawnReplay(id: number): number {
    return this.pawnReplayMap.get(id) ?? id;
  }

  override UpdateGroups(): void {
    updateGroups(this);
  }

  override PawnFindTarget(pawn: BattleAgent): BattleAgent | undefined {
    if (pawn.atkPriority === BattleAttackPriority.CannonFirst && this.cannon && this.cannon.hp > 0) return this.cannon;
    const boss = pawn.atkPriority === BattleAttackPriority.MainlineBoss;
    const order = boss ? BattleSetting.MAINLINE_BOSS_AIM_ORDER : this.pawn_find_enemy_lut.lut[pawn.x | 0]![pawn.y | 0]!;
    return firstLiving(this.heros, order);
  }

  /** The pawn or building that has come nearest; any pawn only once no more are to come. */
  HeroFindTarget(hero: BattleAgent): BattleAgent | undefined {
    const near = nearestBuilding(this, hero, hero.nearPawnDis2) ?? hero.nearPawn ?? this.nearestPawn;
    return near ?? (this.spawnPawnInfo.size ? undefined : this.pawns.values().next().value);
  }

  MovePawn(pawn: BattleAgent, tick: number): void {
    if (pawn.moveType === BattleMoveType.Atm) swayChest(this, pawn, tick);
    else walk(this, pawn, CENTRE_X, CENTRE_Y);
  }

  override UpdateBunker(tick: number): void {
    updateBuildings(this, tick);
    super.UpdateBunker(tick);
    updateGully(this, tick);
  }

  OnRoleDie(agent: BattleAgent, killer?: BattleKiller): void {
    if (agent.type === BattleAgentType.Hero) heroDies(this, agent, killer);
    else if (agent.type === BattleAgentType.Pawn) {
      pawnDies(this, agent, killer);
      this.agentsCamp[2].delete(agent.id);
      this.pawnGroups.get(agent.groupID!)?.members.delete(agent.id);
    } else {
      agent.hp = 0;
      leave(this, agent, killer);
      this.buildings.delete(agent.id);
    }
  }

  /** Works from the next tick on, so that only the speed at which a tick runs counts. */
  override SetSpeedUpBattle(speed: number): void {
    this.speed = Math.max(speed, 1);
  }

  override Update(tick: number): boolean {
    if (this.speed !== this.lastSpeed) {
      this.speedOperate.set(this.tick, this.speed!);
      this.strengthenGun(this.speed! >= 2);
      this.lastSpeed = this.speed;
    }
    return super.Update(tick);
  }

  private strengthenGun(fast: boolean): void {
    if (!this.cannon || fast === !!this.cannon.buffs?.has(SPEED_BUFF)) return;
    if (fast) this.CreateBuff(undefined, this.cannon, SPEED_BUFF);
    else this.RemoveBuffByID(this.cannon, SPEED_BUFF);
  }

  /** A replay runs at the recorded speeds. */
  override BeginUpdate(): void {
    this.takeSpeed(0);
  }

  override ReplayUpdate(tick: number): boolean {
    const ended = this.Update(tick);
    this.takeSpeed(tick);
    return ended;
  }

  private takeSpeed(tick: number): void {
    const speed = this.speedOperate.get(tick);
    if (speed === undefined) return;
    this.SetSpeedUpBattle(speed);
    this.TickFrame = BattleConst.SpeedTickFrame[speed] ?? 34;
  }
}
