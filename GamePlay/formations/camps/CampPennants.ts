import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { CampLook } from "./campLooks";
import type { campPennantsKids } from "./parts";

const camps = [1, 2, 3, 4] as const;

export class CampPennants extends Piece<Names<typeof campPennantsKids>> {
  /** Gives the camp that has just reached a better bonus. */
  show(looks: readonly CampLook[]): CampLook | undefined {
    let risen: CampLook | undefined;
    for (const n of camps) {
      const look = looks.find(({ camp }) => camp === n);
      const pennant = this.ui[`camp${n}`];
      pennant.visible = !!look;
      if (look && pennant.show(look)) risen = look;
    }
    return risen;
  }
  /** A tap on any of them. */
  onCamp(f: () => void): void {
    for (const n of camps) this.ui[`camp${n}`].onTap(f);
  }
}
