import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";

/** ms of battle time that each shows. */
const TURN = 1000;

interface Turns {
  role: BattleSFAnimation;
  buffs: number[];
  /** Whose turn it is, as a place in the list. */
  now: number;
  until: number;
}

/** Of several buffs with an effect or a colour a fighter shows one after the other; a new one comes at once. */
export class BuffTurns {
  private readonly soldierRenderBuffs = new Map<number, Turns>();

  Clear(): void {
    this.soldierRenderBuffs.clear();
  }
  isOn(owner: number, buff: number): boolean {
    const turns = this.soldierRenderBuffs.get(owner);
    return turns?.buffs[turns.now] === buff;
  }

  add(owner: number, role: BattleSFAnimation, buff: number, tick: number): void {
    const turns = this.soldierRenderBuffs.get(owner);
    if (!turns) {
      this.soldierRenderBuffs.set(owner, { role, buffs: [buff], now: 0, until: tick + TURN });
      return;
    }
    turns.buffs.push(buff);
    if (!role.buffLooks.isHide) give(turns, turns.buffs.length - 1, tick);
  }
  remove(owner: number, buff: number, tick: number): void {
    const turns = this.soldierRenderBuffs.get(owner);
    const at = turns?.buffs.indexOf(buff) ?? -1;
    if (!turns || at < 0) return;
    turns.buffs.splice(at, 1);
    if (!turns.buffs.length) this.soldierRenderBuffs.delete(owner);
    else if (at === turns.now) give(turns, at, tick);
    else {
      if (at < turns.now) turns.now--;
      turns.role.buffLooks.turnTo(turns.buffs[turns.now]!);
    }
  }
  /** The figure has gone. */
  forget(owner: number): void {
    this.soldierRenderBuffs.delete(owner);
  }

  /** Nothing changes on who is hidden. */
  Update(tick: number): void {
    for (const turns of this.soldierRenderBuffs.values())
      if (turns.buffs.length > 1 && turns.until <= tick && !turns.role.buffLooks.isHide)
        give(turns, turns.now + 1, tick);
  }
}

function give(turns: Turns, at: number, tick: number): void {
  turns.now = at % turns.buffs.length;
  turns.until = tick + TURN;
  turns.role.buffLooks.turnTo(turns.buffs[turns.now]!);
}
