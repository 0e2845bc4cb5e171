/*
 * Compares the player's own team with another one. The scale tips first, towards the side with
 * more power, and then the bars of each source grow row by row. All numbers come from the
 * powerInfo handed in; nothing is asked for here.
 */
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { OtherUserInfo } from "#proto/gen/messages";
import { setPowerNumberShow } from "#uikit/numbers";
import type prefab from "./OtherPlayerPKPowerDialog.prefab";
import { sides, sourcesNow } from "./sources";

/** The scale's beam: half as long, and how far it tips, in degrees. */
const [REACH, MOST] = [195, 5];
/**
 * The bars wait for the swing, and each row starts a little after the one above: row 4 starts at
 * 0.6 + 4 * 0.05 = 0.8 and is full at 1.15.
 */
const [SWING, GROWS, NEXT] = [0.6, 0.35, 0.05];

/** The kitchen scale: whose team is heavier, and what of. */
export class OtherPlayerPKPowerDialog extends BaseDialog<typeof prefab, OtherUserInfo> {
  override oninit(): void {
    const { ui } = this;
    const { name = "", avatarInfo, powerInfo } = this.inData;
    // The other player's entry comes first and one's own second. A missing entry becomes an empty
    // one, which counts as zero power.
    const [theirs = {}, mine = {}] = powerInfo as Partial<(typeof powerInfo)[number]>[];
    const user = getModel("UserModel");
    ui.mine.show(user.getUserName(), user.getAvatarInfo(), mine.power);
    ui.theirs.show(name, avatarInfo, theirs.power);
    // He sits on your side. It does not help.
    ui.mine.ui.pigeon.visible = true;
    ui.mine.ui.head.node.replace({ x: -28 });
    this.weigh(Math.sign((mine.power ?? 0) - (theirs.power ?? 0)));

    // What neither of them has weighs nothing.
    const weighs = sourcesNow().filter(({ of }) => Math.max(mine[of] ?? 0, theirs[of] ?? 0) > 0);
    ui.rows.show(weighs, (cell, { of, name, icon }, i) => {
      cell.ground.visible = i % 2 === 0;
      cell.icon.pic = icon;
      cell.name.text = Lang(name);
      // Both grow from the middle.
      cell.bar1.node.setScaleXY(-1, 1);
      // sides gives mine first, so n is 0 for bar1 on the left and 1 for bar2 on the right.
      for (const [n, { value, fill, leads, closed }] of sides(mine[of], theirs[of]).entries()) {
        const bar = cell[n ? "bar2" : "bar1"];
        cell[n ? "value2" : "value1"].text = closed ? I18N("没开张") : setPowerNumberShow(value);
        bar.fillPic = leads ? "tex/ui/bar/mainL" : "tex/ui/bar/secondL";
        tween(bar.node)
          .delay(SWING + i * NEXT)
          .run(GROWS, (part) => {
            bar.progress = fill * part;
          })
          .start();
      }
    });
  }

  /** 1: mine is heavier, -1: theirs. */
  private weigh(heavier: number): void {
    const { mine, theirs, beam } = this.ui;
    const [left, right] = [mine.node, theirs.node];
    // The resting heights are kept, as each step is reckoned from them; adding to the current
    // height would let the pans drift away.
    const [low, high] = [left.y, right.y];
    tween(beam.node)
      .run(
        SWING,
        (part) => {
          const angle = heavier * MOST * part;
          // At the full 5 degrees this is 195 * sin(5°), about 17: the heavier pan sinks by that
          // much and the other rises. With equal powers it stays 0.
          const rise = REACH * Math.sin((angle * Math.PI) / 180);
          beam.node.angle = angle;
          left.y = low - rise;
          right.y = high + rise;
        },
        "backOut",
      )
      .start();
  }
}
