import { getModel } from "#main/ModelManager";
import { FormationType } from "#shared/FormationType";
import { faceLook } from "#uikit/icons/faceLook";
import type { FaceLook } from "#uikit/pieces/cells";

/** A hero as they came along: with the growth of their seat, if they have one. */
export function runFace(heroId: number): FaceLook {
  const hero = getModel("HeroesModel").getDataById(heroId, FormationType.Rogue);
  return {
    ...faceLook({ itemId: heroId, skinId: hero?.skinId, star: hero?.star, level: hero?.level }),
    camp: "",
    job: "",
    stars: undefined,
  };
}
