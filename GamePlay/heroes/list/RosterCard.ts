/*
 * Draws one roster entry in one of three states. An applicant steps out of the card: the large
 * figure is shown and the bust is left empty. Fragments are counted in the chips below, or inside
 * the card for somebody still away.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { rosterCardKids } from "./parts";
import type { RosterLook } from "./rosterLook";

/** Whoever wants the job stands a little askew. */
const TILT = 3;

/** A hero in the roster: hired, about to be, or still far away. */
export class RosterCard extends Piece<Names<typeof rosterCardKids>> {
  show(look: RosterLook): void {
    const { ui } = this;
    const { state, have, cost, reached } = look;
    const hire = state === "hire";
    ui.whole.node.angle = hire ? TILT : 0;
    ui.glow.visible = hire || look.ready;
    ui.applies.visible = hire;
    ui.figure.pic = hire ? look.figure : "";
    ui.card.show({
      bust: hire ? "" : look.bust,
      quality: look.quality,
      name: look.name,
      stars: look.star,
      level: look.level,
      tag: look.tag,
      red: look.red,
      pieces: state === "away" ? [have, cost] : undefined,
    });
    ui.cap.visible = look.cap > 0;
    ui.cap.pic = look.cap ? `tex/ui/heroes/cap${look.cap}` : "";
    // The chips give way to the closing text once `reached` is set, as both sit at the bottom.
    ui.chips.visible = state !== "away" && !reached;
    const enough = have >= cost;
    ui.bar.visible = !enough;
    ui.fullBar.visible = enough;
    // Only the visible bar is filled; the full one takes over when `have` equals `cost`.
    (enough ? ui.fullBar : ui.bar).show(have, cost);
    ui.reached.text = reached?.text ?? "";
    ui.reached.color = reached?.color;
  }
  /**
   * Passes the tap on to the inner card, so the space around it does not react.
   */
  override onTap(f: (() => void) | undefined): void {
    this.ui.card.onTap(f);
  }
}
