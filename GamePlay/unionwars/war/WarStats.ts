/*
 * Shows the player's attacks left, points and post. `ready` sets up the hint once, while `show`
 * may run again whenever the model changes.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { HintSide, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { warStatsKids } from "./parts";
import { attacksEach, postRow } from "./posts";
import { WarStanding } from "./UnionGvgModel";

/** What the player has in the war. */
export class WarStats extends Piece<Names<typeof warStatsKids>> {
  override ready(): void {
    const { why } = this.ui;
    // The post is looked up at the tap, so the hint fits a post changed since.
    why.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7", why.node, HintSide.Above, {
        desc: postRow(getModel("UnionGvgModel").ownPost).des,
      }),
    );
  }
  show(): void {
    const { ui } = this;
    const model = getModel("UnionGvgModel");
    const isIn = model.getSignUpState() === WarStanding.In;
    const { attacksLeft, ownPost } = model;
    ui.left.text = isIn ? attacksLeft : "";
    ui.left.style = attacksLeft > 0 ? "gain" : "lack";
    // Someone not taking part gets an empty count and the word for none in place of the total.
    ui.of.text = isIn ? `/${attacksEach()}` : I18N("无");
    ui.points.text = model.getEnterData().player?.score?.score ?? 0;
    ui.post.text = Lang(postRow(ownPost).name);
    ui.pill.pic = `tex/war/post/${ownPost}`;
  }
}
