import type { Music } from "#content/sounds/music";
import { tab } from "#content/tab";
import { error } from "#engine/log";
import type { Node } from "#engine/Node";
import type { Prefab } from "#engine/prefab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import type { AvatarInfo } from "#proto/gen/messages";
import { campInBattle } from "#shared/campInBattle";
import { DateTool } from "#shared/DateTool";
import { playerName } from "#uikit/playerName";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { ServerBattleInfo } from "../fighters/server";
import { BattleInstance } from "../flow/BattleInstance";
import { BattleConst } from "../sim/BattleConst";
import { BattleEvent, type BattleMode } from "../sim/enums";
import type { BattleResultRecord } from "../sim/types";
import { type BattleScreenNodes, CAMPS } from "./battleScreen";
import type { SideLook } from "./pieces/small";

/** ms of battle time between two looks at the bars. */
const BARS = 200;
const MINUTES_AND_SECONDS = 4;
/** Seconds at the end that are heard. */
const LAST = 10;

/**
 * A screen for one battle after the other. The screens of the modes say which mode it is, begin battles, and hear of
 * their ends; all else is the same for all.
 */
export abstract class BattleView<P extends Prefab<any, any>, D = void> extends BaseView<P, D> {
  override readonly music: Music = "music/rush";
  battleInstance: BattleInstance | undefined;
  autoBattle = false;
  isSurrender = false;
  /** Where the player's choice of the speed is kept; without one the speed stays at 2. */
  protected readonly speedKey: string | undefined;
  /** Where their choice between automatic battle and their own hands is kept; without one the battle's rules decide. */
  protected get autoKey(): string | undefined {
    return undefined;
  }
  /** The player aims the main gun. */
  protected readonly aims: boolean = true;
  /** ms of battle time after which the player may skip the rest. */
  protected get skipFrom(): number {
    return 0;
  }
  private skipSeconds = 0;
  private canTouchAutoBtn = true;
  private barsTick = 0;
  /** Of both line-ups as they came: whoever falls is missing from the battle's own sum. */
  private lineUpHp: readonly [own: number, enemy: number] = [0, 0];
  private secondsLeft = -1;

  protected abstract readonly mode: BattleMode;
  protected abstract onBattleEnd(win: boolean, result?: BattleResultRecord): void;
  protected onBattleStart(): void {}

  protected get screen(): BattleScreenNodes {
    return this.ui as unknown as BattleScreenNodes;
  }

  // ---- life ----
  /** Before anything loads: what the battle needs loads along with the screen. */
  override setEnterData(): void {
    try {
      this.createBattle();
    } catch (e) {
      error(this.className, e);
    }
  }
  private createBattle(): void {
    const battle = BattleInstance.Create(this.mode);
    this.battleInstance = battle;
    const resources: string[] = [...this.preloadResList];
    battle.PreLoadRes(resources);
    this.preloadResList = resources;
    battle.onBroken = () => this.leave(I18N("战斗出了点问题，先回店里吧"));
    // Each round of a match has its own line-ups.
    battle.SetBattleCallback(BattleEvent.BEGIN, () => {
      this.barsTick = 0;
      this.lineUpHp = [battle.GetHerosMaxHP(), battle.GetEnemyHerosMaxHP()];
      this.updateSkillState();
      this.refreshPlayerNode(battle);
    });
    battle.SetBattleCallback(BattleEvent.END, (win, result) => {
      ViewManager.Instance().CloseAllHintView();
      this.onBattleEnd(win, result);
    });
    this.atEnd(() => {
      battle.destroy();
      this.battleInstance = undefined;
      getModel("BattleModel").setBeginMainBattle(true);
    }, "battle");
  }

  override oninit(): void {
    const battle = this.battleInstance;
    if (!battle) return this.leave(I18N("这场战斗打不了"));
    const { field, skills, speed, auto, skip, surrender, ownCamps, enemyCamps } = this.screen;
    field.show(battle, this.aims);
    // Any tap: on whatever it lands, a battle that was held by a fault goes on.
    this.rootNode.touch = {
      inside: () => {
        battle.Resume();
        return false;
      },
    };
    skills.visible = false;
    speed.onTap(() => this.onSpeedBtnClick());
    auto.onTap(() => this.onAutoBtnClick());
    skip.onTap(() => this.onSkipBtnClick());
    surrender.onTap(() => this.onSurrenderBtnClick());
    ownCamps.onCamp((camp, place) => this.explainCamp(0, camp, place));
    enemyCamps.onCamp((camp, place) => this.explainCamp(1, camp, place));
  }
  /** Beside the camp that was touched, towards the street. */
  private explainCamp(side: 0 | 1, camp: number, place: Node): void {
    const data = campInBattle(this.battleInstance!.GetBattleInfo(), side, camp);
    ShowHintView("formationView", "FormationEffectHint2", place, side ? HintSide.Left : HintSide.Right, data);
  }

  /** Begins a battle: the first, or the next on the same screen. `rules`: a row of fbjm in place of the mode's own. */
  protected InitBattle(info: ServerBattleInfo, rules?: number, showSkipBtn = false): void {
    const battle = this.battleInstance!;
    battle.Init(info);
    if (!battle.inited) return;
    const chosen = this.autoKey ? getLoaclDataWithUId(this.autoKey) : null;
    this.autoBattle = chosen ?? !!tab.fbjm[battle.GetBattleInfo().fbjmId!]?.mrzd;
    battle.SetAutoBattle(this.autoBattle);
    this.begun(battle, rules, showSkipBtn);
  }
  protected begun(battle: BattleInstance, rules?: number, showSkipBtn = false): void {
    this.isSurrender = false;
    this.secondsLeft = -1;
    battle.SetBattleSpeed(this.speed);
    this.refreshBtn(rules, showSkipBtn);
    this.onBattleStart();
  }

  private leave(why: string): void {
    ShowTips(why);
    this.delayCall(1, () => this.close(), 1, "leave");
  }
  /** Another view covers it: it goes on undrawn. */
  override onHide(): void {
    this.battleInstance?.SetVisible(false);
  }
  override onReshow(): void {
    this.battleInstance?.SetVisible(true);
  }
  override resize(): void {
    this.battleInstance?.Resize();
  }
  override getTopNodeData(): object | null {
    return null;
  }

  // ---- frames ----
  override update(_dt: number): void {
    const battle = this.battleInstance;
    if (!battle?.inited) return;
    battle.Update();
    if (!battle.inited) return;
    this.screen.skills.update();
    const tick = battle.GetLogicTick();
    if (this.secondsToSkip !== this.skipSeconds) this.updateSkip(this.secondsToSkip);
    const left = Math.max(Math.trunc((battle.logic.battleTime - tick) / 1000), 0);
    if (left !== this.secondsLeft && !battle.over) {
      this.secondsLeft = left;
      this.screen.time.text = DateTool.getTiming(left, MINUTES_AND_SECONDS);
      if (left && left <= LAST) this.hurry(left % battle.GetBattleSpeed() === 0);
    }
    if (battle.over || tick < this.barsTick) return;
    this.barsTick = tick + BARS;
    this.updateProgress(battle);
  }
  /** The timer shakes; at double speed every second time is heard. */
  private hurry(heard: boolean): void {
    if (heard) AudioManager.playSound("sound/hurry");
    const { clock } = this.screen;
    tween(clock.node).to(0.06, { angle: 7 }).to(0.1, { angle: -7 }).to(0.08, { angle: 0 }).start();
  }
  protected updateProgress(battle: BattleInstance): void {
    const { own, enemy } = this.screen;
    const loser = battle.over && (battle.GetBattleResult()?.win ? enemy : own);
    for (const [i, panel] of [own, enemy].entries()) {
      if (!panel.visible) continue;
      const [now, most] = this.hpOf(battle, i as 0 | 1);
      panel.hp = [panel === loser ? 0 : now, most];
    }
  }
  /** What a side's bar shows: hit points left, and all of them. */
  protected hpOf(battle: BattleInstance, side: 0 | 1): readonly [now: number, most: number] {
    return [side ? battle.GetEnemyHerosHP() : battle.GetHerosHP(), this.lineUpHp[side]];
  }

  // ---- what stands around the battle ----
  protected refreshPlayerNode(battle: BattleInstance): void {
    const { own, enemy } = this.screen;
    for (const [i, panel] of [own, enemy].entries()) {
      const look = this.sideLook(battle, i as 0 | 1);
      panel.visible = !!look;
      if (look) panel.show(look);
    }
  }
  /** Who fights on a side: by itself only where players meet. */
  protected sideLook(battle: BattleInstance, side: 0 | 1): SideLook | undefined {
    return BattleConst.PVP.has(battle.mode) ? this.playerLook(battle, side) : undefined;
  }
  protected playerLook(battle: BattleInstance, side: 0 | 1): SideLook {
    const { name = "", avatarInfo, ftPower: power } = battle.GetBattleInfo().fighters[side] ?? {};
    return { name: playerName(name), avatarInfo: avatarInfo as Partial<AvatarInfo>, power };
  }
  updateSkillState(): void {
    const { skills, ownCamps } = this.screen;
    const battle = this.battleInstance!;
    skills.visible = battle.getPlayerSkills().some((skill) => skill);
    ownCamps.node.replace({ bottom: skills.visible ? CAMPS.belowSkills : CAMPS.alone });
    skills.show(battle);
  }
  /** Which buttons and camps there are, by the battle's rules. */
  refreshBtn(id?: number, showSkipBtn = false): void {
    const { speed, auto, skip, surrender, skills, ownCamps, enemyCamps } = this.screen;
    const battle = this.battleInstance!;
    const row = tab.fbjm[id ?? battle.GetBattleInfo().fbjmId!];
    surrender.visible = !!row?.tc;
    speed.visible = !!row?.bs;
    auto.visible = !!row?.zd;
    skip.visible = !!row?.tg || (!!row && showSkipBtn);
    if (!row) return;
    this.canTouchAutoBtn = !!row.djzd;
    skills.watched = !row.djzd;
    surrender.show({ word: I18N("认输") });
    this.updateSkip(this.secondsToSkip);
    this.refreshSpeedBtn();
    this.refreshAutoBattle();
    ownCamps.visible = !!row.jb;
    enemyCamps.visible = !!row.jb && BattleConst.EnemyCannon.has(battle.mode);
    if (ownCamps.visible) ownCamps.show(battle, 0, this.getTowerCampZyId());
    if (enemyCamps.visible) enemyCamps.show(battle, 1);
  }
  /** The one camp whose bonus a tower counts. */
  protected getTowerCampZyId(): number | undefined {
    return undefined;
  }
  protected get secondsToSkip(): number {
    return Math.max(Math.ceil((this.skipFrom - this.battleInstance!.GetLogicTick()) / 1000), 0);
  }
  /** Seconds until skipping is allowed. */
  updateSkip(seconds: number): void {
    this.skipSeconds = seconds;
    const off = seconds > 0;
    this.screen.skip.show({ word: I18N("跳过"), state: off ? `${seconds}` : undefined, off });
  }

  // ---- buttons ----
  private get speed(): number {
    return this.speedKey && getLoaclDataWithUId(this.speedKey) === 1 ? 1 : 2;
  }
  private refreshSpeedBtn(): void {
    const speed = this.battleInstance!.GetBattleSpeed();
    this.screen.speed.show({ word: `×${speed}`, state: I18N("速度"), on: speed > 1 });
  }
  onSpeedBtnClick(): void {
    const battle = this.battleInstance!;
    battle.SetBattleSpeed(battle.GetBattleSpeed() === 1 ? 2 : 1);
    if (this.speedKey) setLoaclDataWithUId(this.speedKey, battle.GetBattleSpeed());
    this.refreshSpeedBtn();
  }
  private refreshAutoBattle(): void {
    const { autoBattle: on, canTouchAutoBtn } = this;
    this.screen.auto.show({
      word: I18N("自动"),
      state: on ? I18N("已开启") : I18N("未开启"),
      on,
      locked: !canTouchAutoBtn,
    });
  }
  onAutoBtnClick(): void {
    if (!this.canTouchAutoBtn) return ShowTips(I18N("这场战斗只能自动进行"));
    this.autoBattle = !this.autoBattle;
    this.battleInstance!.SetAutoBattle(this.autoBattle);
    if (this.autoKey) setLoaclDataWithUId(this.autoKey, this.autoBattle);
    this.refreshAutoBattle();
  }
  onSkipBtnClick(): void {
    if (this.skipSeconds) ShowTips(format(I18N("{0}秒后可以跳过"), this.skipSeconds));
    else this.battleInstance!.Skip();
  }
  /** Asks first; the battle waits for the answer. */
  onSurrenderBtnClick(): void {
    const battle = this.battleInstance!;
    if (this.isSurrender || battle.over) return;
    const resume = () => battle.destroyed || battle.SetPauseBattle(false);
    battle.SetPauseBattle(true);
    ShowDialog("globalPrefab", "Wd1_1", {
      title: I18N("认输"),
      descType: 0,
      rxdesc: I18N("现在认输，这场战斗就算输了。确定吗？"),
      desc: { desc1: "", desc2: "" },
      itemId: 0,
      tipType: 0,
      lab1: I18N("认输"),
      lab2: I18N("再撑一会"),
      callback1: () => {
        resume();
        this.isSurrender = true;
        battle.SetSurrender(true);
      },
      callback2: resume,
      closeBtnCb: resume,
    });
  }
}
