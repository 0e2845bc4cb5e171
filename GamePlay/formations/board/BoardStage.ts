/*
 * Shows a team on its seats, with its gun and its camps, and turns touches into calls to whoever
 * owns the stage. A look goes in through `show`; taps and drops come out through the hooks, and
 * the stage never changes the team itself. A touch runs from `start` through `move` to `end` or
 * `cancel`, and becomes a drag once the finger has wandered far enough. Who is held, who waits in
 * the list and what the look says about the seats together decide how the seats light up.
 */
import type { Picture } from "#content/pictures.gen";
import { Piece } from "#engine/build";
import type { Touch } from "#engine/input";
import type { Names } from "#engine/prefab";
import { textStyle } from "#engine/textStyles";
import { stopTweens, tween } from "#engine/tween";
import { SEATS } from "#shared/FormationUtils";
import { HeroesUtils } from "#shared/HeroesUtils";
import { admits } from "#shared/teamChanges";
import type { CampLook } from "../camps/campLooks";
import type { SeatLook } from "./BoardSeat";
import type { stageKids } from "./stageParts";

export interface GunLook {
  id: number;
  art: string;
  /** The picture of what it shoots. */
  shot: string;
  name: string;
  level: string;
  grey?: boolean;
  mark?: string;
}
export interface StageLook {
  seats: { [seat: number]: SeatLook };
  gun?: GunLook;
  camps: readonly CampLook[];
}
type Seat = (typeof SEATS)[number];

/** Units that a finger may wander and still tap. */
const STILL = 10;
/** How whoever is held follows the finger: the pull of its way, of the ground, and what each frame takes of the swing. */
const [PULL, WEIGHT, DRAG] = [0.5, 0.06, 0.9];
/**
 * The most that whoever is held may lean to either side, in degrees.
 */
const WIDEST = 40;

/** The team on its cart. Whoever is lifted can be put on another seat. */
export class BoardStage extends Piece<Names<typeof stageKids>> {
  tapped: ((seat: number) => void) | undefined;
  dropped: ((from: number, to: number) => void) | undefined;
  gunTapped: (() => void) | undefined;
  campTapped: (() => void) | undefined;

  private look: StageLook = { seats: {}, camps: [] };
  /**
   * The seat where the touch began. It is set for empty seats too, so that these can be tapped.
   */
  private from: Seat | undefined;
  private lifted = false;
  /** Waits in the list for one of the seats. */
  private waiting = 0;
  /**
   * The seat below the finger during a drag; undefined between the seats.
   */
  private under: Seat | undefined;
  private lastX = 0;
  private swing = 0;

  override ready(): void {
    this.node.touch = {
      start: (t) => {
        const seat = this.seatAt(t);
        // A fixed seat doesn't take the touch at all, so it gives neither a tap nor a drag.
        this.from = seat && !this.look.seats[seat]?.fixed ? seat : undefined;
        return this.from !== undefined;
      },
      move: (t) => this.move(t),
      end: (t) => this.end(t),
      cancel: () => this.letGo(),
    };
    this.ui.pennants.onCamp(() => this.campTapped?.());
    this.ui.counter.onTap(() => this.gunTapped?.());
  }

  set ground(picture: Picture) {
    this.ui.ground.pic = picture;
  }
  show(look: StageLook): void {
    const { ui } = this;
    this.look = look;
    // A seat missing from the look gets an empty one, which clears whatever it showed before.
    for (const n of SEATS) this.seat(n).show(look.seats[n] ?? {});
    const { gun } = look;
    ui.counter.show(gun ? `tex/ui/formation/stand/${gun.art}` : "", gun?.shot ?? "", gun?.grey);
    ui.gunCard.visible = !!gun;
    ui.gunMark.visible = !!gun?.mark;
    ui.gunMarkText.text = gun?.mark ?? "";
    if (gun) {
      ui.gunName.text = gun.name;
      ui.gunName.color = textStyle(gun.grey ? "seatLevel" : HeroesUtils.nameStyle(gun.id)).fill;
      ui.gunLevel.text = gun.level;
    }
    const risen = ui.pennants.show(look.camps);
    if (risen) ui.campGain.tell(risen);
    // The seats have new looks now, so the light is worked out again, for somebody held or waiting
    // as well.
    this.lightUp();
  }
  /** The seats that would take this hero light up; 0: nobody waits any more. */
  callFor(heroId: number): void {
    this.waiting = heroId;
    this.lightUp();
  }
  glow(seat: number): void {
    this.seat(seat as Seat).glow();
  }

  private seat(n: Seat) {
    return this.ui[`seat${n}`];
  }
  private seatAt({ x, y }: Touch): Seat | undefined {
    return SEATS.find((n) => this.seat(n).node.hits(x, y));
  }
  /**
   * 0 stands for nobody to lift: no seat, an empty one, or a guest, whose place counts as free.
   */
  private heroOn(seat: Seat | undefined): number {
    const { hero, guest } = (seat && this.look.seats[seat]) || {};
    return guest ? 0 : (hero?.id ?? 0);
  }
  private lightUp(): void {
    const held = this.lifted ? this.heroOn(this.from) : 0;
    // Whoever is held goes before whoever waits in the list. The waiting hero's light returns
    // after the drop.
    const hero = held || this.waiting;
    for (const n of SEATS) {
      const { opens, fixed } = this.look.seats[n] ?? {};
      const open = !!hero && opens === undefined && !fixed && admits(n, hero);
      // Between the seats the hero's own seat counts as the one below, since that is where a
      // release leaves the hero.
      const here = !!held && n === (this.under ?? this.from);
      this.seat(n).away = !!held && n === this.from;
      const free = n === this.from || !this.heroOn(n);
      // The arrow points at a seat that is free, or at the hero's own. A taken seat gets the light
      // without the arrow, as a drop there means a swap.
      this.seat(n).light(open ? (here ? "Here" : "Open") : "", open && here && free);
    }
  }

  // ---- a hero in the air ----
  private move(t: Touch): void {
    if (!this.heroOn(this.from)) return;
    // Both ways count separately: 10 units to the side and 10 up are still a tap, 11 in one
    // direction lift the hero. Once lifted, the hero stays in the air even when the finger comes
    // back.
    if (!this.lifted && Math.abs(t.x - t.startX) <= STILL && Math.abs(t.y - t.startY) <= STILL) return;
    const { node } = this.ui.hanging;
    const at = this.node.toLocal(t.x, t.y);
    const [right, top] = [this.node.w / 2, this.node.h / 2];
    // Keeps the hero within the stage when the finger leaves it.
    node.setPositionXY(Math.max(-right, Math.min(at.x, right)), Math.max(-top, Math.min(at.y, top)));
    this.ui.beams.node.setPositionXY(node.x, node.y);
    const under = this.seatAt(t);
    // The position has been updated already; the lights need work only when the seat below
    // changes, or at the very start of the drag.
    if (this.lifted && under === this.under) return;
    this.under = under;
    // This has to come before `lightUp`, which counts nobody as held until `lifted` is set.
    if (!this.lifted) this.lift();
    this.lightUp();
  }
  private lift(): void {
    const { beams, hanging, held } = this.ui;
    this.lifted = true;
    held.pic = `tex/ui/formation/held/${this.look.seats[this.from!]!.hero!.art}`;
    beams.visible = hanging.visible = true;
    // Starts from where the hero hangs now, so that the first frame doesn't take the way from the
    // last drag for a swing.
    this.lastX = hanging.node.x;
    this.swing = 0;
    tween(hanging.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.run(1, () => this.sway()))
      .start();
  }
  private sway(): void {
    const { node } = this.ui.hanging;
    // A move of 20 to the right from rest gives 0.9 * (0 - 0.5 * 20) = -9, so the hero leans by
    // -9. If the finger then rests, the next swing is 0.9 * (-9 + 0.06 * 9), about -7.6: the lean
    // still grows, while the weight pulls harder against it until it turns back.
    this.swing = DRAG * (this.swing - PULL * (node.x - this.lastX) - WEIGHT * node.angle);
    this.lastX = node.x;
    node.angle = Math.max(-WIDEST, Math.min(node.angle + this.swing, WIDEST));
  }
  private end(t: Touch): void {
    // Both are read before `letGo` clears them. The hooks run after it, so whatever they make the
    // stage show finds nobody in the air.
    const { from, lifted } = this;
    const to = this.seatAt(t);
    this.letGo();
    if (!from) return;
    // Without a lift it was a tap, wherever the finger ended. A hero let go between the seats or
    // over the own seat simply returns, and nobody is told.
    if (!lifted) this.tapped?.(from);
    else if (to && to !== from) this.dropped?.(from, to);
  }
  private letGo(): void {
    const { beams, hanging } = this.ui;
    this.from = this.under = undefined;
    // After a mere tap there is no swing to stop and no light to change.
    if (!this.lifted) return;
    this.lifted = false;
    stopTweens(hanging.node);
    hanging.node.angle = 0;
    beams.visible = hanging.visible = false;
    this.lightUp();
  }
}
