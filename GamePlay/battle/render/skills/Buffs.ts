/*
 * Turns the battle's list of buffs into looks on the fighters' figures. Each update shows the
 * newly added buffs, undoes those that the logic no longer holds, lets the turns move on and then
 * refreshes what is left. A `Visual` remembers the figure that was changed, so that the same
 * changes can be taken back from it. Effects and colours take turns through `BuffTurns`; sizes,
 * pictures and speed do not.
 */
import type { BattleBuff } from "../../sim/skill/types";
import type { BattleRender_Skill } from "../BattleRender_Skill";
import { type BattleEffectSFAnimation, keepEffect } from "../nodes/BattleEffectSFAnimation";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";
import { BuffTurns } from "./BuffTurns";

/** How fast the holder moves on screen. */
function pace({ D, count }: BattleBuff): number {
  // In percent, with `more` added per full group of `stacks`: [70, 2, -5] with a count of 5 gives
  // 70 - 5 * 2 = 60, so 0.6. A group size of 0 counts as 1 to avoid dividing by zero.
  if (!D.sp) return 1;
  const [base, stacks, more] = D.sp;
  return 0.01 * (base + more * Math.floor(count / (stacks || 1)));
}
/**
 * A pair grows with the level: [10, 5] at level 3 gives 25.
 */
const most = ({ D, lv }: BattleBuff) => (typeof D.num === "object" ? D.num[0] + D.num[1] * lv : (D.num ?? 0));

/** What a buff shows on its holder, and how that ends. */
interface Visual {
  id: number;
  buff: BattleBuff;
  role: BattleSFAnimation;
  effect: BattleEffectSFAnimation | undefined;
  owner: number;
}

/** Effects, colours, sizes and pictures that buffs give fighters. */
export class Buffs {
  private readonly renderBuffs = new Map<number, Visual>();
  private readonly turns = new BuffTurns();

  constructor(private readonly render: BattleRender_Skill) {}

  Clear(): void {
    this.renderBuffs.clear();
    this.turns.Clear();
  }

  Update(): void {
    const { addBuffs, buffs } = this.render.logic;
    for (const buff of addBuffs) this.show(buff);
    addBuffs.length = 0;
    for (const [id, visual] of this.renderBuffs)
      if (!buffs.has(id)) {
        this.renderBuffs.delete(id);
        this.undo(visual);
      }
    this.turns.Update(this.render.tick);
    for (const visual of this.renderBuffs.values()) this.keep(visual);
  }

  private show(buff: BattleBuff): void {
    const { id, D, target } = buff;
    const role = this.render.renderAgents.get(target.id);
    // The list of new buffs is emptied after this, so a buff whose holder has no figure yet is not
    // tried again.
    if (!role || this.renderBuffs.has(id)) return;
    const { rgb, aS, ca, ress, sp } = D;
    const name = D.efu ?? D.efd;
    if (!name && !rgb && !aS && !ca && !ress && !sp) return;
    let effect: BattleEffectSFAnimation | undefined;
    if (name) {
      // The effect hangs inside the scaled figure, so the height is divided by both scales first.
      const units = role.heightOf(D.ep) / (role.scaleY || 1) / (role.root.scaleY || 1);
      effect = keepEffect(D.efu ? role.onBody() : role.atFeet(), name, 0, units, 0.01 * (D.es ?? 100));
      effect.SetPlaySpeed(pace(buff));
    }
    if (rgb) role.buffLooks.addColor(id, rgb);
    if (aS && !target.cantModel) role.buffLooks.addScale(id, 0.01 * aS);
    if (ca) role.buffLooks.addArt(id, ca);
    this.renderBuffs.set(id, { id, buff, role, effect, owner: target.id });
    if (effect || rgb) this.turns.add(target.id, role, id, this.render.tick);
  }

  private keep({ id, buff, role, effect, owner }: Visual): void {
    if (buff.D.sp) role.buffSpeed = pace(buff);
    if (effect) effect.visible = buff.inEffect && this.turns.isOn(owner, id);
    if (buff.D.ress) role.UpdateSpBuff(buff.count, most(buff));
  }

  /** The figure may be gone, or belong to somebody else by now. */
  private undo({ id, buff, role, effect, owner }: Visual): void {
    // Another figure's looks must stay untouched, so just the turns are dropped.
    if (this.render.renderAgents.get(owner) !== role) return this.turns.forget(owner);
    effect?.destroy();
    role.buffLooks.removeColor(id);
    this.turns.remove(owner, id, this.render.tick);
    role.buffLooks.removeScale(id);
    role.buffLooks.removeArt(id);
    if (buff.D.ress) role.UpdateSpBuff(0, 0);
    // Another slowing buff on the same figure sets its own pace again in `keep`, which runs after
    // this in the same update.
    if (buff.D.sp) role.buffSpeed = 1;
  }
}
