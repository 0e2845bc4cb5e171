import { Piece } from "#engine/build";
import { playClip } from "#engine/clip";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { format, I18N, Lang } from "#main/text";
import type { matchRoundsKids, teamBunKids } from "./parts";

/** Of each side. */
const TEAMS = 2;
/** Seconds from bite to bite. */
const BITE = 0.25;

/** A team on the tray: a bun while it stands. */
export class TeamBun extends Piece<Names<typeof teamBunKids>> {
  private out = false;

  /** Whoever has lost is eaten in two bites, before everybody's eyes if that is news. */
  show(look: "now" | "next" | "out"): void {
    const { node, ui } = this;
    const news = look === "out" && !this.out;
    this.out = look === "out";
    stopTweens(node);
    node.scale = 1;
    const end = () => {
      ui.bun.pic = `tex/ui/fight/${look}`;
    };
    if (!news) return end();
    ui.bun.pic = "tex/ui/fight/bitten";
    tween(node)
      .set({ scale: 1.25 })
      .to(BITE, { scale: 1 }, "backOut")
      .call(end)
      .set({ scale: 1.25 })
      .to(BITE, { scale: 1 }, "backOut")
      .start();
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
  /** As a round begins. */
  show({ battleRound = 1, ownerIndex = 0, targetIndex = 0 }: MatchState): void {
    const { ui } = this;
    const look = (n: number, beaten: number) => (n <= beaten ? "out" : n === beaten + 1 ? "now" : "next");
    for (const n of [1, 2] as const) {
      ui[`own${n}`].show(look(n, ownerIndex));
      ui[`enemy${n}`].show(look(n, targetIndex));
    }
    ui.teamsLeft.text = format(I18N("{0}队对{1}队"), TEAMS - ownerIndex, TEAMS - targetIndex);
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
