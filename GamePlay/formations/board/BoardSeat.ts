import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { textStyle } from "#engine/textStyles";
import { stopTweens, tween } from "#engine/tween";
import { HeroesUtils } from "#shared/HeroesUtils";
import { showHealth } from "../../exploration/health";
import type { seatKids } from "./stageParts";

export interface SeatHero {
  id: number;
  /** The picture's name. */
  art: string;
  name: string;
  level: string;
  camp: string;
  job: string;
}
export interface SeatLook {
  hero?: SeatHero;
  /** What opens the seat, while it is closed. */
  opens?: string;
  /** Whoever is here stays: nobody else can have the seat. */
  fixed?: boolean;
  /** Does not count here; `mark` says why. */
  grey?: boolean;
  /** Only shows here: the place is free, and the hero can't be lifted. */
  guest?: boolean;
  mark?: string;
  /** What is left of the hero's health, 0 to 1. */
  hp?: number;
}
/** Its light: it could take somebody, it would be the one. */
export type SeatLight = "" | "Open" | "Here";

const SQUASH = 0.2;
const GLOW = 0.5;

/** A plate on the team's cart, whoever stands on it, and the card before it. */
export class BoardSeat extends Piece<Names<typeof seatKids>> {
  private look: SeatLook | undefined;

  show(look: SeatLook): void {
    const { ui, look: old } = this;
    const { hero, opens, grey = false, mark = "", hp } = look;
    this.look = look;
    ui.lid.visible = ui.closed.visible = opens !== undefined;
    ui.opens.text = opens ?? "";
    ui.card.visible = !!hero;
    ui.figure.pic = hero ? `tex/ui/formation/stand/${hero.art}` : "";
    for (const part of [ui.figure, ui.camp, ui.job, ui.card]) part.grey = grey;
    ui.markText.text = mark;
    showHealth(ui.hp, hp ?? 1);
    this.mark();
    if (!hero) return;
    ui.name.text = hero.name;
    ui.name.color = textStyle(grey ? "seatLevel" : HeroesUtils.nameStyle(hero.id)).fill;
    ui.camp.pic = hero.camp;
    ui.job.pic = hero.job;
    ui.level.text = hero.level;
    if (old && old.hero?.id !== hero.id) this.land(!old.hero);
  }
  /** Of whoever hangs in the air only the plate is left. */
  set away(on: boolean) {
    this.ui.stands.visible = !on;
    this.ui.card.visible = !on && !!this.look?.hero;
    this.mark(!on);
  }
  private mark(on = true): void {
    const { ui, look } = this;
    ui.mark.visible = on && !!look?.mark;
    ui.hp.visible = on && look?.hp !== undefined;
  }
  light(light: SeatLight, arrow = false): void {
    const { plate, arrow: pointer } = this.ui;
    plate.pic = `tex/ui/formation/plate${light}`;
    if (arrow === pointer.visible) return;
    pointer.visible = arrow;
    stopTweens(pointer.node);
    const { y } = pointer.node;
    if (arrow)
      tween(pointer.node)
        .repeat(Number.POSITIVE_INFINITY, (t) => t.to(0.3, { y: y + 10 }, "quadOut").to(0.3, { y }, "quadIn"))
        .start();
  }

  /** Whoever comes lands with a bounce; a seat that was free glows. */
  private land(wasFree: boolean): void {
    const { node } = this.ui.stands;
    stopTweens(node);
    node.setScaleXY(1.15, 0.8);
    tween(node).to(SQUASH, { scaleX: 1, scaleY: 1 }, "backOut").start();
    if (wasFree) this.glow();
  }
  glow(): void {
    const { flash } = this.ui;
    stopTweens(flash.node);
    flash.visible = true;
    flash.node.opacity = 255;
    flash.node.scale = 1;
    tween(flash.node)
      .to(GLOW, { scale: 1.3, opacity: 0 }, "quadOut")
      .call(() => {
        flash.visible = false;
      })
      .start();
  }
}
