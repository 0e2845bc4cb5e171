/*
 * Points out the heroes and guns that suit a resource stage. The current tier's hero list is read
 * from the stage model at each use and drives the strip of faces, the order of the picker and the
 * marks in it. Guns are judged by the model itself, through the rack.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { FormationType } from "#shared/FormationUtils";
import { heroFacePath } from "#uikit/icons/faceLook";
import type { PickLook } from "../board/HeroPicker";
import { heroesInOrder } from "../board/looks";
import type { GunRack } from "../guns/guns";
import type prefab from "./Formation_StageRes.prefab";
import { ModeBoard } from "./ModeBoard";

/** The vault and the cellar: whoever shines on the next tier comes first and says so. */
export class Formation_StageRes extends ModeBoard {
  declare ui: Ui<typeof prefab>;

  override oninit(): void {
    super.oninit();
    this.ui.stars.show(this.stars, ({ star }, id) =>
      star.show({ face: heroFacePath(id), quality: tab.heroBase[id]!.qu }),
    );
  }
  private get stars(): readonly number[] {
    const stages = getModel("StageModel");
    const tier =
      this._defaultType === FormationType.StageResCoin
        ? tab.stageResjb[stages.getCoinStageId()]
        : tab.stageResjx[stages.getKpiStageId()];
    // Without a tier the list is empty: no faces, no marks, and every hero ranks alike.
    return tier?.hs ?? [];
  }
  protected override listed(): readonly number[] {
    const { stars } = this;
    // Heroes of the tier rank by their place in its list, everyone else behind them: with three of
    // them the ranks are 0, 1 and 2, and 3 for the rest.
    return heroesInOrder(this.formationType, (id) => (stars.includes(id) ? stars.indexOf(id) : stars.length));
  }
  protected override gunRack(): GunRack {
    const kind = this._defaultType === FormationType.StageResCoin ? 2 : 1;
    // Only the advice is added; where the gun comes from and how it is saved stay as inherited.
    return { ...super.gunRack(), isAdvised: (id) => getModel("StageModel").getIsTuijianGun(kind, id) };
  }
  protected override pickLook(heroId: number): PickLook {
    return { ...super.pickLook(heroId), mark: this.stars.includes(heroId) ? { text: Lang("Z_15") } : undefined };
  }
}
