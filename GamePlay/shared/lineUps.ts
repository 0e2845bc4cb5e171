// Line-ups that friends of the house recommend: who of them is here, and what that is worth.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";

export const isHere = (heroId: number): boolean => getModel("HeroesModel").checkHaveHeroById(heroId);
export const isComplete = (id: number): boolean => tab.zrtj[id]!.zt.every(([hero]) => isHere(hero));
export const isTaken = (id: number): boolean => !!getModel("UserModel").getFormationRecommend().takenIds?.[id];
export const isClaimable = (id: number): boolean => isComplete(id) && !isTaken(id);
