// Cells and cards: what an item, a hero or a skill looks like everywhere.
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import { shortNumber } from "../numbers";
import type { heroCardKids, heroFaceKids, itemCellKids, skillButtonKids } from "../parts/cells";
import { fitPicture } from "./fitPicture";
import { Pressable } from "./Pressable";
import { RARE_SIDE, showRare } from "./rareEffects";

export interface ItemLook {
  /** Path of its picture. */
  icon: string;
  /** 1 to 7. */
  quality: number;
  /** A face that fills the whole cell. */
  fills?: boolean;
  /** A long picture that stands from corner to corner. */
  slanted?: boolean;
  count?: number | string;
  stars?: number;
  level?: number;
  /** Word on the upper left corner, and what it is written on. */
  badge?: string;
  badgeColor?: "red" | "green" | "purple" | "blue";
  /** A small picture on the upper right corner. */
  flag?: string;
  /** The face of whoever it belongs to, in place of the badge. */
  portrait?: string;
  state?: "dark" | "locked" | "taken" | "claim" | "chosen";
  /** What can be done with it, in place of claiming it. */
  claim?: string;
  red?: boolean | number;
  /** Effects of rare things: under the cell, behind the picture and above it. */
  rare?: readonly string[];
}

const PICTURE = 0.7;
const DIAGONAL = 1.05;
const SMALL = 88;
/** On cells and faces below these a badge would hide what it is about: it stands on the edge, and an item's owner is smaller. */
const [TINY, TINY_FACE] = [80, 100];
const onEdge = { top: -14, h: 28 };
const ownerOfTiny = { left: -12, top: -12, w: 36, h: 36 };
const sideOf = (cell: Node, usual: number) => (typeof cell.place?.w === "number" ? cell.place.w : usual);
/** States that darken the cell, and their mark; the others draw a ring around it. */
const marks: Partial<Record<NonNullable<ItemLook["state"]>, string>> = {
  dark: "",
  locked: "tex/ui/mark/lock",
  taken: "tex/ui/mark/tick",
};

export class ItemCell extends Pressable<Names<typeof itemCellKids>> {
  private rare: ItemLook["rare"];

  override ready(): void {
    if (sideOf(this.node, 120) >= TINY) return;
    this.ui.badge.node.replace(onEdge);
    this.ui.portrait.node.replace(ownerOfTiny);
  }
  show(o: ItemLook): void {
    const { ui } = this;
    const side = sideOf(this.node, 120);
    ui.frame.pic = `tex/ui/cell/${o.quality}${side <= SMALL ? "S" : ""}`;
    ui.icon.pic = o.icon;
    fitPicture(ui.icon, o.fills ? side - 8 : side * (o.slanted ? DIAGONAL : PICTURE));
    ui.icon.node.angle = o.slanted ? 45 : 0;
    ui.count.text = typeof o.count === "number" ? shortNumber(o.count, 1e5, 0) : (o.count ?? "");
    ui.level.text = o.level ?? "";
    ui.stars.visible = !!o.stars;
    if (o.stars) ui.stars.show(o.stars);
    this.showState(o.state);
    if (o.state === "claim") ui.claimText.text = o.claim ?? I18N("可领取");
    ui.portrait.visible = !!o.portrait;
    ui.portrait.pic = o.portrait ?? "";
    ui.badge.visible = !!o.badge && !o.portrait;
    ui.badge.pic = `tex/ui/pill/${o.badgeColor ?? "red"}`;
    ui.badgeText.text = o.badge ?? "";
    ui.flag.visible = !!o.flag;
    ui.flag.pic = o.flag ?? "";
    ui.red.show(o.red ?? false);
    this.showRare(o.rare, side / RARE_SIDE);
  }
  /** Those of the same kind go on as they are. */
  private showRare(names: ItemLook["rare"], scale: number): void {
    if (names === this.rare) return;
    this.rare = names;
    const { rareUnder, rareBehind, rareAbove } = this.ui;
    for (const [i, { node }] of [rareUnder, rareBehind, rareAbove].entries()) {
      node.scale = scale;
      showRare(node, names?.[i]);
    }
  }
  private showState(state: ItemLook["state"]): void {
    const { ui } = this;
    const mark = state && marks[state];
    const dark = mark !== undefined;
    ui.veil.visible = ui.mark.visible = dark;
    ui.ring.visible = !!state && !dark;
    ui.mark.pic = mark ?? "";
    if (dark) ui.veil.pic = `tex/ui/cell/${state === "taken" ? "taken" : "locked"}`;
    else if (state) ui.ring.pic = `tex/ui/cell/${state}`;
    ui.claim.visible = state === "claim";
  }
  /** A place without an item. */
  clear(): void {
    this.show({ icon: "", quality: 1 });
    this.ui.frame.pic = "tex/ui/cell/empty";
  }
}

export interface FaceLook {
  face: string;
  quality: number;
  stars?: number;
  level?: number;
  /** Symbols of camp and job. */
  camp?: string;
  job?: string;
  /** The ring of an awakened hero, 0xRRGGBB. */
  awake?: number;
  /** Word on the upper left corner. */
  tag?: string;
  dark?: boolean;
  red?: boolean | number;
}
export class HeroFace extends Pressable<Names<typeof heroFaceKids>> {
  override ready(): void {
    if (sideOf(this.node, 104) < TINY_FACE) this.ui.tag.node.replace(onEdge);
  }
  show(o: FaceLook): void {
    const { ui } = this;
    ui.awake.visible = o.awake !== undefined;
    if (o.awake !== undefined) ui.awake.tint = o.awake;
    ui.veil.visible = !!o.dark;
    for (const mark of ["camp", "job"] as const) {
      ui[mark].visible = !!o[mark];
      ui[mark].pic = o[mark] ?? "";
    }
    ui.frame.pic = `tex/ui/cell/${o.quality}`;
    ui.face.pic = o.face;
    ui.stars.visible = o.stars !== undefined;
    if (o.stars !== undefined) ui.stars.show(o.stars);
    ui.level.text = o.level ?? "";
    ui.level.node.replace({ top: o.tag ? 26 : 2 });
    ui.tag.visible = !!o.tag;
    if (o.tag) ui.tagText.text = o.tag;
    ui.red.show(o.red ?? false);
  }
  /** A place without anybody. */
  clear(): void {
    this.show({ face: "", quality: 1 });
    this.ui.frame.pic = "tex/ui/cell/empty";
  }
}

export class HeroCard extends Pressable<Names<typeof heroCardKids>> {
  show(o: {
    bust: string;
    quality: number;
    name: string;
    stars: number;
    level?: number;
    tag?: string;
    /** Not owned: pieces so far and needed. */
    pieces?: readonly [have: number, need: number];
    red?: boolean | number;
  }): void {
    const { ui } = this;
    ui.frame.pic = `tex/ui/card/${o.quality}`;
    ui.bust.pic = o.bust;
    ui.name.text = o.name;
    ui.stars.show(o.stars);
    ui.level.text = o.level ?? "";
    ui.veil.visible = ui.pieces.visible = !!o.pieces;
    if (o.pieces) {
      const [have, need] = o.pieces;
      ui.have.progress = Math.min(have / need, 1);
      ui.haveText.text = `${have}/${need}`;
    }
    ui.tag.visible = !!o.tag;
    if (o.tag) ui.tagText.text = o.tag;
    // The corner belongs to the dot.
    ui.tag.node.replace({ right: o.red ? 18 : -8 });
    ui.red.show(o.red ?? false);
  }
}

export class SkillButton extends Pressable<Names<typeof skillButtonKids>> {
  /** cooling: what is left of the cooldown, 0 to 1; seconds: the same as players read it. */
  show(o: {
    icon: string;
    cooling?: number;
    seconds?: number;
    locked?: boolean;
    /** A ring says that it can be cast now. */
    ready?: boolean;
    level?: number;
    /** Of the level, when something has raised it. */
    levelColor?: string;
  }): void {
    const { ui } = this;
    const cooling = o.cooling ?? 0;
    ui.icon.pic = o.icon;
    ui.ring.visible = !!o.ready && !cooling && !o.locked;
    ui.level.visible = !!o.level;
    if (o.level) ui.levelText.text = o.level;
    ui.levelText.color = o.levelColor;
    const dark = o.locked ? 1 : cooling;
    ui.shade.visible = ui.wedge.visible = dark > 0;
    ui.wedge.setFill("radial", 0.25, dark);
    ui.seconds.text = cooling > 0 ? Math.ceil(o.seconds ?? 0) : "";
    ui.lock.visible = !!o.locked;
  }
}
