/*
 * Plays the results of raising many heroes, letting one more card pop in at each beat. oninit
 * sizes the grid, hides the node below and starts the beats; next adds a hero, and leave passes on
 * to the camp dialog or the callback. `there` counts the heroes shown and steers the grid, the
 * scrolling and whether leaving is allowed yet.
 */
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, CreatePanelLayer, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { CampChange } from "../hints/HeroesCampUpDialog";
import type prefab from "./HeroesOneStarUpDialog.prefab";
import type { RiseData, Riser } from "./HeroesUpSatrPreDialog";

/**
 * These repeat the columns, cell size and padding of the prefab's grid and must change together
 * with them.
 */
const COLUMNS = 4;
const ROW = 240;
const MOST_ROWS = 3;
const CELL = 175;
const PAD = 8;
/** One hero after the other, in ms. */
const BEAT = 80;
/** Seconds to the last one. */
const SCROLL = 0.8;

/** Everybody who has new stars, one after the other; a tap on somebody tells more. */
export class HeroesOneStarUpDialog extends BaseDialog<typeof prefab, RiseData & { campList: CampChange[] }> {
  override readonly sound = "sound/starUp";
  private there = 0;
  private readonly greeted = new Set<Riser>();

  override oninit(): void {
    const { heroList, baseNode } = this.inData;
    const rows = Math.ceil(heroList.length / COLUMNS);
    if (baseNode) {
      baseNode.visible = false;
      this.atEnd(() => {
        baseNode.visible = true;
      });
    }
    // Six heroes fill 2 rows, so the grid is 716 wide and 496 high. From 9 heroes on the height
    // stays at 736, and the rest is reached by scrolling.
    this.ui.raised.node.replace({
      w: CELL * Math.min(heroList.length, COLUMNS) + 2 * PAD,
      h: ROW * Math.min(rows, MOST_ROWS) + 2 * PAD,
    });
    this.next();
    // The first hero is already there through the call above, so the timer has one fewer to bring.
    this.delayCall(BEAT, () => this.next(), heroList.length - 1);
    this.ui.outside.onTap(() => this.leave());
  }
  private next(): void {
    const { heroList } = this.inData;
    this.there++;
    this.ui.raised.show(
      heroList.slice(0, this.there),
      ({ star, tile }, riser) => {
        const { heroData, canStarNum } = riser;
        star.show(heroData, heroData.star + canStarNum, getModel("HeroesModel").countChips(heroData.id));
        // Each beat hands over the earlier heroes too; without this check they would all pop
        // again.
        if (this.greeted.has(riser)) return;
        this.greeted.add(riser);
        stopTweens(tile.node);
        tile.node.scale = 0.6;
        tween(tile.node).to(0.08, { scale: 1.15 }).to(0.12, { scale: 1 }, "backOut").start();
      },
      { tile: (riser) => this.explain(riser) },
    );
    this.ui.raised.scrollTo(this.there - 1, SCROLL);
  }
  private explain({ heroData, canStarNum }: Riser): void {
    CreatePanelLayer(
      "heroesView",
      "HeroesStarUpInfoLayer",
      (layer) => this.mountLayer(layer),
      { heroData, canStarNum },
      (root) => this.rootNode.add(root),
    );
  }
  private leave(): void {
    const { heroList, campList, cb } = this.inData;
    if (this.there < heroList.length) return;
    this.close();
    // The callback goes along to the camp dialog if there is one, and is called here only if there
    // is none.
    if (campList.length) ShowDialog("heroesView", "HeroesCampUpDialog", { campList, cb });
    else cb?.();
  }
}
