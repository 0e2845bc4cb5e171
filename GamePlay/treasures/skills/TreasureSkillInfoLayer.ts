import { BaseDialog } from "#main/BaseView";
import type prefab from "./TreasureSkillInfoLayer.prefab";

/** Explains what treasures add to heroes. */
export class TreasureSkillInfoLayer extends BaseDialog<typeof prefab> {}
