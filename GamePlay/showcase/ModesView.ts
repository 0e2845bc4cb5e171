/*
 * Lists the modes with a button for the line-up and one for the battle, each working on its own
 * row's mode.
 */
import { BaseView } from "#main/BaseView";
import { gotoFormation } from "#uikit/entries";
import type prefab from "./ModesView.prefab";
import { modes } from "./modes";

/** Every mode's line-up and battle against the local server. */
export class ModesView extends BaseView<typeof prefab> {
  override oninit(): void {
    this.ui.modes.show(
      modes,
      (cell, { name, formation }) => {
        cell.name.text = name;
        // Set both ways, since a cell may be filled again for another mode.
        cell.team.visible = formation !== undefined;
      },
      {
        // `formation` is there, because the button is hidden without it.
        team: ({ formation, extendParam, fight }) =>
          gotoFormation(formation!, { showChangeBtn: true, ...extendParam }, fight),
        fight: ({ fight }) => fight(),
      },
    );
  }
}
