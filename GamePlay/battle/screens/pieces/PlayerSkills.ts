import { Piece } from "#engine/build";
import type { Touch } from "#engine/input";
import { platform } from "#engine/platform";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { HintSide, ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { chooseTeamSkills } from "#shared/chooseTeamSkills";
import { FormationType } from "#shared/FormationType";
import { finger } from "#shared/guideNow";
import { SystemUtils } from "#shared/SystemUtils";
import type { BattleInstance } from "../../flow/BattleInstance";
import { BattleMode } from "../../sim/enums";
import { checkPlayerSkill, PlayerSkillStatus } from "../../sim/skill/player/requests";
import type { playerSkillsKids } from "../parts";

const slots = [1, 2, 3, 4] as const;
/** What a closed place shows behind its lock. */
const firstSkills = [4001, 4003, 4002, 4004];
const CAMP = 1;

interface Lock {
  /** On the place itself, in a word. */
  opens?: string;
  /** What a tap on it answers. */
  why?: string;
  /** It is not there yet: the album that opens it means nothing to players before there are treasures. */
  unseen?: boolean;
}
/** Of a place without a skill; nothing when one may be put there. Trials bring their own skills, and no more. */
function lockOf({ mode }: BattleInstance, n: number): Lock | undefined {
  if (mode === BattleMode.DrawShow) return {};
  const [open, , , opens, why] = SystemUtils.checkSystemOpen(`skill${n}`);
  return open ? undefined : { opens, why, unseen: n > 1 && !SystemUtils.isOpen("treasure") };
}

/** The player's four skills: a tap casts, a longer one explains. */
export class PlayerSkills extends Piece<Names<typeof playerSkillsKids>> {
  /** Skills cast themselves, and the player may not take over. */
  watched = false;
  /** The battle is over long ago: a tap only explains. */
  past = false;
  private battle: BattleInstance | undefined;
  private quietUntil = 0;
  /** What each button shows; changed in place, for it is asked every frame. */
  private readonly looks = slots.map(() => ({
    icon: "",
    level: 0,
    locked: false,
    ready: false,
    cooling: 0,
    seconds: 0,
  }));

  override ready(): void {
    for (const [i, n] of slots.entries()) {
      const { node } = this.ui[`skill${n}`];
      const press = node.touch!;
      let explains = false;
      const over = (then?: (t: Touch) => void) => (t: Touch) => {
        then?.(t);
        if (explains) ViewManager.Instance().CloseHintView();
        explains = false;
      };
      node.tap = () => this.tapped(i);
      node.touch = {
        ...press,
        end: over(press.end),
        cancel: over(press.cancel),
        longPress: () => {
          explains = this.explain(i);
        },
      };
    }
  }

  /** At every battle's begin, and after the player has changed the skills. */
  show(battle: BattleInstance): void {
    this.battle = battle;
    const skills = battle.getPlayerSkills();
    let closed = 0;
    for (const [i, n] of slots.entries()) {
      const skill = skills[i];
      const look = this.looks[i]!;
      const lock = skill ? undefined : lockOf(battle, n);
      look.icon = skill || lock ? `tex/ui/iconSkill/${skill?.id ?? firstSkills[i]}` : "tex/ui/skill/empty";
      look.level = skill?.lv ?? 0;
      look.locked = !!lock || skill?.unLock === false;
      look.cooling = look.seconds = 0;
      look.ready = !!skill?.unLock;
      this.ui[`add${n}`].visible = !skill && !lock && battle.mode === BattleMode.Mainline;
      this.ui[`opens${n}`].text = lock?.opens ?? "";
      if (lock) closed++;
      // Of closed places the next one is enough.
      this.ui[`place${n}`].visible = !!skill || !(this.past || lock?.unseen || closed > 1);
      this.ui[`skill${n}`].show(look);
    }
    this.update();
  }

  /** Every frame: what still cools down. */
  update(): void {
    const { battle } = this;
    if (!battle || battle.destroyed) return;
    const skills = battle.getPlayerSkills();
    const { tick } = battle.logic;
    for (let i = 0; i < slots.length; i++) {
      const skill = skills[i];
      const look = this.looks[i]!;
      if (!skill?.unLock) continue;
      const first = tick < skill.cdPre;
      const left = Math.max((first ? skill.cdPre : skill.castT) - tick, 0);
      if (!left && !look.cooling) continue;
      look.cooling = left / (first ? skill.cdPre : skill.checkT);
      look.seconds = left ? Math.trunc(left / 1000) + 1 : 0;
      this.ui[`skill${slots[i]!}`].show(look);
    }
  }

  /** One of them asks to be cast, if it can be. */
  hop(id: number): void {
    const { battle } = this;
    const i = battle?.getPlayerSkills().findIndex((skill) => skill?.id === id) ?? -1;
    if (!battle || i < 0 || checkPlayerSkill(battle.logic, battle.getPlayerSkills()[i]!) !== PlayerSkillStatus.Ready)
      return;
    const { node } = this.ui[`place${slots[i]!}`];
    stopTweens(node);
    tween(node).to(0.15, { scale: 1.25 }).to(0.2, { scale: 1 }).to(0.15, { scale: 1.25 }).to(0.2, { scale: 1 }).start();
  }

  private tapped(i: number): void {
    const { battle } = this;
    if (!battle || battle.destroyed) return;
    if (this.past) return void this.explain(i);
    const skill = battle.getPlayerSkills()[i];
    if (!skill) return this.tappedEmpty(battle, i + 1);
    if (this.watched && battle.GetAutoCastSkill()[CAMP]) return ShowTips(I18N("技能自动释放中"));
    const status = battle.addCastPlayerSkill(i, CAMP);
    if (status === PlayerSkillStatus.Ready) finger.casts();
    if (status === PlayerSkillStatus.Waiting || status === PlayerSkillStatus.CoolingDown) this.tipOnce(I18N("冷却中"));
  }
  private tappedEmpty(battle: BattleInstance, n: number): void {
    const lock = lockOf(battle, n);
    if (lock) lock.why && ShowTips(lock.why);
    else if (battle.mode === BattleMode.Mainline) this.choose();
    else this.tipOnce(I18N("未装备"));
  }
  /** Of the main line's team: the street begins anew with what is chosen. */
  choose(): void {
    const { PVE } = FormationType;
    const { battle } = this;
    chooseTeamSkills({ type: PVE, formationIndex: 0 }, PVE, () => battle && !battle.destroyed && this.show(battle));
  }
  /** Whoever taps on and on in the heat of the fight reads it once a second. */
  private tipOnce(text: string): void {
    if (platform.now() < this.quietUntil) return;
    this.quietUntil = platform.now() + 1000;
    ShowTips(text);
  }

  private explain(i: number): boolean {
    const skill = this.battle?.getPlayerSkills()[i];
    if (!skill) return false;
    const { node } = this.ui[`skill${slots[i]!}`];
    const data = { id: skill.id, skillLevel: skill.lv };
    // Below is the player's thumb.
    ViewManager.Instance().ShowHintView("common", "BattleSkillDetailHint", node, HintSide.Above, data);
    return true;
  }
}
