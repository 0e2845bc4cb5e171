/*
 * Lists the recommended line-ups as cards that fold, and hands out a gift for each complete one.
 * Every change ends in `draw`, which first unfolds what has just become complete and then fills
 * the cells from the tables and the player's state. What is open, greeted or still to be untied is
 * kept here by id and not in the cells, so it outlasts a redraw.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { textStyle } from "#engine/textStyles";
import { BaseDialog, ShowView } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { isClaimable, isComplete, isHere, isTaken } from "#shared/lineUps";
import { claim } from "#uikit/claim";
import { standing } from "../board/looks";
import type prefab from "./BattleRecomDialog.prefab";
import { INSIDE, type lineUpCard } from "./parts";

/**
 * The width for each person, until the picture is full: three get 468, four would need 624 and
 * share the 562 of `INSIDE`.
 */
const ELBOW_ROOM = 156;
/**
 * Opacity out of 255 for those who are missing.
 */
const SHADOW = 130;
const SOFT = "#7A5A3E";

/** Teams that friends of the house recommend. Who is still missing stands in the picture as a shadow. */
export class BattleRecomDialog extends BaseDialog<typeof prefab> {
  private readonly unfolded = new Set<number>();
  /** Complete ones unfold by themselves, once. */
  private readonly greeted = new Set<number>();
  /** Whose ribbon is still to come off. */
  private readonly untied = new Set<number>();

  override oninit(): void {
    this.keepDrawn(() => this.draw(), "HeroesModel", "UserModel");
  }
  private draw(): void {
    const ids = Object.keys(tab.zrtj).map(Number);
    // Without `greeted`, a card that the player has folded would open again with the next draw.
    for (const id of ids.filter((id) => isComplete(id) && !this.greeted.has(id))) {
      this.greeted.add(id);
      this.unfolded.add(id);
      if (isClaimable(id)) this.untied.add(id);
    }
    this.ui.lineUps.show(ids, (cell, id) => this.fill(cell, id), { head: (id) => this.turn(id) });
  }
  private turn(id: number): void {
    // `delete` gives false when the id wasn't there, so this one line turns the card both ways.
    if (!this.unfolded.delete(id)) this.unfolded.add(id);
    this.draw();
  }

  private fill(cell: Ui<ReturnType<typeof lineUpCard>>, id: number): void {
    const { zrmc, des, zt, reward } = tab.zrtj[id]!;
    const open = this.unfolded.has(id);
    cell.title.text = Lang(zrmc);
    cell.waits.show(isClaimable(id));
    cell.fold.node.angle = open ? 180 : 0;
    cell.crew.node.replace({ w: Math.min(ELBOW_ROOM * zt.length, INSIDE) });
    cell.crew.show(
      zt,
      ({ who, star, name, camp, job }, [hero, isStar]) => {
        const here = isHere(hero);
        who.pic = standing(hero);
        who.tint = here ? 0xffffff : 0;
        who.node.opacity = here ? 255 : SHADOW;
        star.visible = !!isStar;
        name.text = HeroesUtils.nameOf(hero);
        name.color = here ? textStyle(HeroesUtils.nameStyle(hero)).fill : SOFT;
        camp.pic = HeroesUtils.getHeroCampPath(hero);
        job.pic = HeroesUtils.getHeroJobPath(tab.heroBase[hero]!.lb1);
      },
      { who: ([hero]) => ShowView("heroesView", "HeroesShowDialog", { id: hero, hideNewSp: true }) },
    );
    cell.more.visible = open;
    // A folded card stops here, so its ribbon stays in `untied` until the gift can be seen.
    if (!open) return;
    cell.des.text = Lang(des);
    cell.here.show(zt.filter(([hero]) => isHere(hero)).length, zt.length);
    // The button and the count share one place: exactly one of them shows.
    cell.take.visible = isClaimable(id);
    cell.here.visible = !isClaimable(id);
    const state = isTaken(id) ? "taken" : isComplete(id) ? "open" : "tied";
    cell.state.text = I18N({ taken: "礼物已经拆了", open: "全员到齐，拆礼物！", tied: "全员到齐就能拆礼物" }[state]);
    const take = () => claim("FormationServer", "TakeRecommendReward", { id }, () => this.draw());
    cell.take.onTap(take);
    // `delete` is true only the first time, so later draws show the gift without its ribbon coming
    // off again. The gift and the button share `take`.
    cell.gift.show(reward, state, this.untied.delete(id), take);
  }
}
