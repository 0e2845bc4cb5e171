import { getModel } from "#main/ModelManager";

/** What the player's talents of a type add, a value of TalentType. */
export const talentValue = (type: number): number => getModel("TalentModel").getTalentValueByType(type) ?? 0;
