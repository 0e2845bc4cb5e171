import type { BattleSFAnimation } from "./BattleSFAnimation";
import { NORMAL } from "./hitReaction";

export type Tint = readonly [r: number, g: number, b: number, a: number];

/** What buffs change of a figure: colour, size and art. Of several that do the same one shows; the others wait. */
export class BuffLooks {
  private readonly colors = new Map<number, Tint>();
  private readonly scales = new Map<number, number>();
  private readonly arts = new Map<number, string>();
  /** The buff whose colour shows. */
  private colorBuffID = -1;
  private modelScale = 1;
  private artBuffID = -1;
  /** Wholly transparent: it leaves no body. */
  isHide = false;

  constructor(private readonly role: BattleSFAnimation) {}

  clear(): void {
    this.colors.clear();
    this.scales.clear();
    this.arts.clear();
    this.colorBuffID = this.artBuffID = -1;
    this.modelScale = 1;
    this.isHide = false;
  }

  /** The latest colour shows, but nothing shows on who is hidden. */
  addColor(buff: number, tint: Tint): void {
    this.colors.set(buff, tint);
    if (!this.isHide) this.showColor(buff, tint);
  }
  removeColor(buff: number): void {
    if (!this.colors.delete(buff) || buff !== this.colorBuffID) return;
    for (const [next, tint] of this.colors) return this.showColor(next, tint);
    this.showColor(-1, undefined);
  }
  /** The colour of this buff shows now; one without a colour leaves the figure its own. */
  turnTo(buff: number): void {
    if (this.isHide) return;
    const tint = this.colors.get(buff);
    this.showColor(tint ? buff : -1, tint);
  }
  private showColor(buff: number, tint: Tint | undefined): void {
    const { role } = this;
    this.colorBuffID = buff;
    this.isHide = tint?.[3] === 0;
    role.role.opacity = tint?.[3] ?? 255;
    role.color = tint ? (tint[0] << 16) | (tint[1] << 8) | tint[2] : NORMAL;
    role.sp.tint = role.color;
  }

  /** The largest size shows. */
  addScale(buff: number, scale: number): void {
    this.scales.set(buff, scale);
    if (this.scales.size === 1 || scale > this.modelScale) this.showScale(scale);
  }
  removeScale(buff: number): void {
    const scale = this.scales.get(buff);
    if (!this.scales.delete(buff) || scale !== this.modelScale) return;
    this.showScale(this.scales.size ? Math.max(...this.scales.values()) : 1);
  }
  private showScale(scale: number): void {
    const { role } = this;
    this.modelScale = scale;
    role.SetRoleScale(role.modelBaseScale * scale, role.shadowBaseScale * scale);
  }

  /** The latest art shows. */
  addArt(buff: number, art: string): void {
    this.arts.set(buff, art);
    this.showArt(buff, art);
  }
  removeArt(buff: number): void {
    if (!this.arts.delete(buff) || buff !== this.artBuffID) return;
    for (const [next, art] of this.arts) return this.showArt(next, art);
    this.showArt(-1, this.role.agent.artD.art);
  }
  private showArt(buff: number, art: string): void {
    this.artBuffID = buff;
    this.role.ChangeArt(art);
  }
}
