import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names, Ui } from "#engine/prefab";
import { textStyle } from "#engine/textStyles";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { faceLook } from "#uikit/icons/faceLook";
import { shortNumber } from "#uikit/numbers";
import { HeroesUtils } from "../../heroes/HeroesUtils";
import { SystemUtils } from "../../shell/SystemUtils";
import type { heroCell, heroPickerKids } from "./parts";

const ALL = 0;
/** Where heroes come from, a row of systemOpen. */
const CHESTS = 107;
export interface PickLook {
  seated?: boolean;
  /** Waits for a place. */
  chosen?: boolean;
  power?: number;
}

/** Heroes in the order in which they are given, all or those of one camp. */
export class HeroPicker extends Piece<Names<ReturnType<typeof heroPickerKids>>> {
  picked: ((heroId: number) => void) | undefined;
  /** After the player has chosen another camp. */
  turned: (() => void) | undefined;
  /** Asked before a tap leads to a camp, with those of it; false stays. */
  mayTurn: (camp: number, heroes: readonly number[]) => boolean = () => true;

  private camp = ALL;
  private heroes: readonly number[] = [];
  private lookOf: (heroId: number) => PickLook = () => ({});

  override ready(): void {
    this.ui.none.onTap(() => SystemUtils.systemJump(CHESTS, undefined, true));
  }
  show(heroes: readonly number[], lookOf: (heroId: number) => PickLook): void {
    this.heroes = heroes;
    this.lookOf = lookOf;
    this.draw();
  }
  private of(camp: number): readonly number[] {
    return camp === ALL ? this.heroes : this.heroes.filter((id) => tab.heroBase[id]!.lb2 === camp);
  }
  private choose(camp: number): void {
    if (camp === this.camp || !this.mayTurn(camp, this.of(camp))) return;
    this.camp = camp;
    this.turned?.();
    this.draw();
    this.ui.lines.scrollTo(0);
  }

  private draw(): void {
    const { tabs, lines, none } = this.ui;
    tabs.show(
      [ALL, ...Object.keys(tab.camp).map(Number)],
      ({ tile, icon, word }, camp) => {
        tile.pic = camp === this.camp ? "tex/ui/tab/tile" : "";
        icon.pic = camp === ALL ? "" : HeroesUtils.getHeroCampPath(0, camp);
        word.text = camp === ALL ? I18N("全部") : "";
      },
      { tile: (camp) => this.choose(camp) },
    );
    const heroes = this.of(this.camp);
    none.visible = !heroes.length;
    if (none.visible) none.show(I18N("这里还没人上班"), I18N("去拆宝箱，说不定里面睡着一个"));
    lines.show(heroes, (cell, id) => this.fillCell(cell, id), { face: (id) => this.picked?.(id) });
  }
  private fillCell(cell: Ui<ReturnType<typeof heroCell>>, id: number): void {
    const { seated = false, chosen = false, power = 0 } = this.lookOf(id);
    const { star, skinId } = getModel("HeroesModel").getHeroDataByHeroId(id)!;
    cell.face.show(faceLook({ itemId: id, star, skinId, hideLevel: true, hangCode: 1 }));
    cell.tick.visible = seated;
    cell.ring.visible = chosen;
    cell.name.text = HeroesUtils.nameOf(id);
    cell.name.color = textStyle(HeroesUtils.nameStyle(id)).fill;
    cell.power.text = shortNumber(power);
  }
}
