import { Piece } from "#engine/build";
import { arrangeKids } from "#engine/layout";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { WarRollPair } from "#proto/gen/messages";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { playerName } from "#uikit/playerName";
import { lookAtDuelist } from "#uikit/players";
import { LAST } from "../brackets";
import type { treeKids } from "./parts";

/** In seconds; and how far a finger has to go. */
const [TURN, SWIPE] = [0.35, 50];
/** Whoever it will be. */
const SHADE = 90;
/** Of the first round. */
const FIRST = [1, 2, 3, 4];
type Matches = { readonly [match: number]: Partial<WarRollPair> };

/** Two rounds of a bracket at a time; its bowl, or a swipe, brings the next one. */
export class Tree extends Piece<Names<typeof treeKids>> {
  /** From 0. */
  private round = 0;

  override ready(): void {
    const { rounds, soup } = this.ui;
    // It never stands still between two rounds.
    rounds.scroller.settle = (offset) => {
      const from = this.round * rounds.maxOffset;
      this.turn(Math.abs(offset - from) < SWIPE ? this.round : Number(offset > from), TURN);
    };
    soup.onTap(() => this.turn(1 - this.round, TURN));
    this.turn(0);
  }
  override arrange(): void {
    arrangeKids(this.node);
    if (!this.ui.rounds.scroller.moving) this.turn(this.round);
  }
  /** `fresh`: another bracket, which opens where its next match is. */
  show(matches: Matches, fresh: boolean): void {
    const { ui } = this;
    for (const [i, card] of [ui.m1, ui.m2, ui.m3, ui.m4, ui.m5, ui.m6, ui.m7].entries())
      card.show(matches[i + 1], !fresh);
    const { winner } = matches[LAST] ?? {};
    const champion = getModel("RollWarModel").getPlayerInfo(winner);
    ui.champion.node.opacity = champion ? 255 : SHADE;
    ui.open.visible = !champion;
    ui.championName.text = champion ? playerName(champion.name) : "";
    setHeadPicByAvatarInfo(ui.champion, champion?.avatarInfo, true);
    ui.champion.onTap(() => lookAtDuelist(champion?.uid));
    if (!fresh) return;
    ui.all.scrollTo(0);
    this.turn(matches[1] && FIRST.every((n) => matches[n]?.winner) ? 1 : 0);
  }
  private turn(to: number, seconds = 0): void {
    const { rounds, way, toLast } = this.ui;
    this.round = to;
    way.text = I18N(to ? "上一轮" : "下一轮");
    // Seen from the first round it would hang in the air.
    toLast.visible = to > 0;
    rounds.scrollTo(to ? rounds.maxOffset : 0, seconds);
  }
}
