import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import type { Bond } from "#shared/teams";
import { faceLook } from "#uikit/icons/faceLook";
import type { bondPlatesKids } from "./parts";

/** Seconds: between two plates, while one comes, stays to be read, and goes. */
const [NEXT, COME, STAY, GO] = [0.5, 0.6, 1.5, 0.25];
const RISE = 200;
/** The next one comes to rest below. */
const PITCH = 176;

const FACE_ONLY = { stars: undefined, camp: undefined, job: undefined };

/** Friends who meet on a team send up a plate with their faces. */
export class BondPlates extends Piece<Names<typeof bondPlatesKids>> {
  /** Without news those that still fly go on. */
  celebrate(bonds: readonly Bond[]): void {
    if (!bonds.length) return;
    this.ui.plates.show(bonds, ({ plate, friends, bond }, { jbmz, yszjbyx }, i) => {
      bond.text = jbmz;
      friends.show(yszjbyx, ({ face }, id) => {
        const skinId = getModel("HeroesModel").getHeroDataByHeroId(id)?.skinId;
        face.show({ ...faceLook({ itemId: id, skinId, hideLevel: true, hangCode: 1 }), ...FACE_ONLY });
      });
      const { node } = plate;
      const y = -PITCH * i;
      stopTweens(node);
      node.opacity = 0;
      node.setPositionXY(0, y - RISE);
      node.scale = 0.6;
      tween(node)
        .delay(NEXT * i)
        .together(
          (t) => t.to(COME / 2, { opacity: 255 }),
          (t) => t.to(COME, { y, scale: 1 }, "backOut"),
        )
        .delay(STAY)
        .to(GO, { opacity: 0 })
        .start();
    });
  }
}
