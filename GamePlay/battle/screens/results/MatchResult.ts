import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import { format, I18N } from "#main/text";
import type { AvatarInfo } from "#proto/gen/messages";
import type { matchResultKids } from "./matchParts";

export interface MatchSide {
  name: string;
  avatarInfo?: Partial<AvatarInfo>;
  /** Won or lost on the ladder. */
  points?: number;
  /** What becomes of this one. */
  stamp?: string;
  /** On the head. */
  onTap?: () => void;
}
/** A league, and the points between which it lies; at the top there is no way left. */
export interface LeagueLook {
  cap: string;
  from: number;
  next: number;
  /** Where the way leads. */
  text: string;
}
export interface MatchLook {
  /** As they stood in the battle. */
  sides: readonly [MatchSide, MatchSide];
  /** Rounds won by each. */
  score?: readonly [number, number];
  /** The player's place; 0 without one. */
  rank?: { before: number; now: number };
  /** The player's points before and now, and the league that so many points belong to. */
  league?: { before: number; now: number; at: (points: number) => LeagueLook };
}

const signed = (points: number): string => (points > 0 ? `+${points}` : `${points}`);

/** Seconds until the numbers begin to count, and until they are there. */
const [PAUSE, COUNT] = [1, 0.8];

export class MatchResult extends Piece<Names<typeof matchResultKids>> {
  /** Without `sides`: there was no battle. */
  show({ sides, score, rank, league }: Partial<MatchLook>, winner?: 0 | 1): void {
    const { ui } = this;
    ui.sides.visible = !!sides;
    for (const [i, side] of (["own", "enemy"] as const).entries()) {
      const { name, avatarInfo, points, stamp, onTap } = sides?.[i] ?? { name: "" };
      ui[`${side}Face`].show({ avatarInfo, wins: i === winner, stamp, turn: i ? 1 : -1 });
      ui[`${side}Face`].onTap(onTap);
      ui[`${side}Name`].text = name;
      ui[`${side}Points`].visible = points !== undefined;
      ui[`${side}Points`].text = signed(points ?? 0);
      // Whoever lost has not gained, also where it cost no points.
      const worse = points ? points < 0 : winner !== undefined && i !== winner;
      ui[`${side}Points`].style = worse ? "lack" : "gain";
    }
    ui.score.text = score ? score.join(" : ") : "VS";
    ui.rank.visible = !!rank;
    if (rank) this.drawRank(rank);
    ui.league.visible = !!league;
    if (!league) return;
    const { before, now, at } = league;
    this.count(before, now, (points) => this.drawLeague(at(points), Math.floor(points)));
  }
  /** From the number before to the one now, before the player's eyes. */
  private count(before: number, now: number, draw: (value: number) => void): void {
    draw(before);
    if (before === now) return;
    tween(this.node)
      .delay(PAUSE)
      .run(COUNT, (t) => draw(before + t * (now - before)))
      .start();
  }
  private drawRank({ before, now }: { before: number; now: number }): void {
    const { place, climbed, places } = this.ui;
    const up = before - now;
    climbed.visible = places.visible = !!before && up !== 0;
    climbed.pic = up > 0 ? "tex/ui/mark/up" : "tex/ui/mark/down";
    places.text = Math.abs(up);
    places.style = up > 0 ? "gain" : "lack";
    this.count(before || now, now, (rank) => {
      place.text = format(I18N("第{0}名"), Math.round(rank));
    });
  }
  private drawLeague({ cap, from, next, text }: LeagueLook, points: number): void {
    const { ui } = this;
    ui.cap.pic = cap;
    ui.next.text = text;
    if (next > from) ui.way.show(points - from, next - from, `${points}/${next}`);
    else ui.way.show(1, 1, `${points}`);
  }
}
