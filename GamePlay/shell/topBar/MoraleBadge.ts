import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { HintSide } from "#main/show";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { enter } from "#net/ask";
import { getMoraleColor, getMoraleIndex, moraleSp, moraleStr } from "#uikit/smallHelpers";
import { UIUtils } from "#uikit/UIUtils";
import type { moraleBadgeKids } from "./parts";

/** For the hint's tail. */
const ROOM = { x: 0, y: -30 };

/** How the enemies feel, which makes them stronger or weaker; a tap tells why. */
export class MoraleBadge extends Piece<Names<typeof moraleBadgeKids>> {
  /** Of a stage that the player looks at, in place of the running one's. */
  private there: number | undefined;

  override ready(): void {
    this.onTap(() =>
      enter("BattleServer", "ViewMorale", {}, ({ str }) =>
        ViewManager.Instance().ShowHintView(
          "common",
          "ComMoraleHint",
          this.node,
          HintSide.Below,
          { morale: this.there, str },
          ROOM,
        ),
      ),
    );
  }
  /** `here`: this screen tells of the stage. */
  refresh(here: boolean, there?: number): void {
    const battle = getModel("BattleModel");
    this.there = there;
    const level = getMoraleIndex(there || battle.getData().morale || 1);
    this.visible = here && battle.getShowMorale();
    this.ui.icon.pic = `tex/ui/${moraleSp[level]}`;
    this.ui.level.text = Lang(moraleStr[level]!);
    UIUtils.setUI(this.ui.level, getMoraleColor(level));
  }
}
