/*
 * Draws a post from its grid, its holder and the attacks made on it. The caller decides whether
 * the holder is known, was just found or is stamped; from that, show sets the pictures, texts and
 * visibility anew at each call. The discs are drawn by a function of their own, which other
 * screens can use too.
 */
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { WarPostStat } from "#proto/gen/messages";
import { setPowerNumberShow } from "#uikit/numbers";
import { Pressable } from "#uikit/pieces/Pressable";
import type { Several } from "#uikit/pieces/Several";
import { playerName } from "#uikit/playerName";
import { portraitOf } from "#uikit/players";
import type { warPostKids } from "./parts";
import { attacksEach, postRow, UnionGvgPost } from "./posts";
import type { Fighter, Grid } from "./UnionGvgModel";

interface Look {
  grid: Grid;
  /** Nobody: nothing is known. */
  who: Fighter | undefined;
  /** A spy has just found them. */
  isFound?: boolean;
  /**
   * Any text here also changes the counter's picture; empty or left out means no stamp.
   */
  stamp?: string | undefined;
}

/** One post of a street. */
export class WarPost extends Pressable<Names<typeof warPostKids>> {
  show({ grid, who, isFound = false, stamp = "" }: Look): void {
    const { ui } = this;
    // A title of 0 counts as none here, so it falls back to Soldier just as a missing one does.
    const post = grid.title || UnionGvgPost.Soldier;
    ui.roof.pic = `tex/war/roof/${post}`;
    ui.post.text = Lang(postRow(post).name);
    ui.room.pic = isFound ? "tex/war/found" : "tex/war/room";
    ui.asleep.visible = isFound;
    // Shutter and eyes stand in for the portrait, so exactly one of the two is seen.
    ui.shutter.visible = ui.eyes.visible = !who;
    ui.who.visible = !!who;
    // With nobody known the old portrait stays in place, but hidden by the line above.
    if (who) ui.who.show(portraitOf(who.avatarInfo, who.heroId));
    ui.name.text = who ? playerName(who.name ?? "") : I18N("谁在那儿？");
    ui.power.text = who ? setPowerNumberShow(who.power ?? 0) : "???";
    ui.counter.pic = stamp ? "tex/war/counterOff" : "tex/war/counter";
    ui.stamp.visible = !!stamp;
    ui.word.text = stamp;
    showAttacks(ui.discs, grid.stats);
  }
}

/** Each attack on a post, and those that are still to come. */
export function showAttacks(
  discs: Several<{ disc: { pic: string } }>,
  stats: readonly Partial<WarPostStat>[] = [],
): void {
  // The length comes from the attacks allowed, not from those made. If three are allowed and one
  // was won, the list is that attack and two undefined, drawn as won, open, open.
  discs.show(
    Array.from({ length: attacksEach() }, (_, i) => stats[i]),
    ({ disc }, attack) => {
      disc.pic = attack ? (attack.win ? "tex/war/won" : "tex/war/lost") : "tex/war/open";
    },
  );
}
export const isOwn = (player: number | undefined): boolean => player === getModel("UserModel").getUserId();
