import { Piece } from "#engine/build";
import { playClip } from "#engine/clip";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { I18N, Lang } from "#main/text";
import type { matchRoundsKids, teamPlateKids } from "./parts";

/** Half a turn of a plate, in seconds. */
const TURN = 0.15;

export class TeamPlate extends Piece<Names<typeof teamPlateKids>> {
  private beaten = false;

  /** Whoever has lost is turned over, before everybody's eyes if that is news. */
  show(team: number, look: "team" | "foe" | "beaten"): void {
    const { node, ui } = this;
    const beaten = look === "beaten";
    const news = beaten && !this.beaten;
    this.beaten = beaten;
    const draw = () => {
      ui.plate.pic = `tex/ui/duel/${look}`;
      ui.number.text = team;
      ui.number.style = beaten ? "teamBeaten" : "teamLeft";
    };
    stopTweens(node);
    node.scaleX = 1;
    if (!news) return draw();
    tween(node).to(TURN, { scaleX: 0 }, "quadIn").call(draw).to(TURN, { scaleX: 1 }, "backOut").start();
  }
}

export interface MatchState {
  /** From 1. */
  battleRound?: number;
  /** Teams that are beaten already. */
  ownerIndex?: number;
  targetIndex?: number;
}
/** Each round is a course of the same meal. */
const courses = ["开胃小菜", "主菜上桌", "甜点时间！"];

export class MatchRounds extends Piece<Names<typeof matchRoundsKids>> {
  /** As a round begins; `mine`: the viewer's side. */
  show({ battleRound = 1, ownerIndex = 0, targetIndex = 0 }: MatchState, mine: 0 | 1 = 0): void {
    const { ui } = this;
    for (const n of [1, 2] as const) {
      ui[`own${n}`].show(n, n <= ownerIndex ? "beaten" : mine ? "foe" : "team");
      ui[`enemy${n}`].show(n, n <= targetIndex ? "beaten" : mine ? "team" : "foe");
    }
    ui.round.text = Lang(`ROLL_ARENA_MAIN_${28 + battleRound}`);
    ui.course.text = I18N(courses[battleRound - 1] ?? "");
    const { node } = ui.opening;
    stopTweens(node);
    ui.opening.visible = true;
    playClip(node, "flies", () => {
      ui.opening.visible = false;
    });
  }
  /** The side that the viewer has bet on. */
  set bet(side: 0 | 1 | undefined) {
    this.ui.ownBet.visible = side === 0;
    this.ui.enemyBet.visible = side === 1;
  }
}
