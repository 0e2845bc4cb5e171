import type { Ui } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { dialogWd1_1 } from "#uikit/openPopups";
import type prefab from "./Formation_RoleArena.prefab";
import { TwoTeamsView } from "./TwoTeamsView";

const kinds = [FormationType.DuelAttack, FormationType.DuelDefense];

/** The teams of duels: those that attack, and those that defend. On the way to the first duel, one team after the other. */
export class Formation_RoleArena extends TwoTeamsView {
  declare ui: Ui<typeof prefab>;
  private isFirstEnter = false;

  override oninit(): void {
    const forms = getModel("FormationModel");
    this.isFirstEnter = !!this.inData.extendParam?.isCheckFmData && !forms.getDataByType(FormationType.DuelAttack);
    super.oninit();
    const { ui } = this;
    ui.kinds.visible = !this.isFirstEnter;
    ui.kinds.choose(kinds.indexOf(this._defaultType));
    // Whatever was changed is saved before the others come.
    ui.kinds.allowed = (kind) => {
      this.saveTeams((saved) => saved && ui.kinds.choose(kind));
      return false;
    };
    ui.kinds.changed = (kind) => {
      this.begin(kinds[kind]!);
      ui.teams.choose(0);
    };
    ui.next.onTap(() => ui.teams.choose(1));
    ui.battle.onTap(() => this.startBattle());
  }

  protected override draw(): void {
    super.draw();
    // Which of them it is, the tabs say.
    if (!this.isFirstEnter) this.ui.name.text = I18N("双队切磋");
    this.ui.next.visible = this.isFirstEnter && !this.formationIndex;
    this.ui.battle.visible = this.isFirstEnter && !!this.formationIndex;
  }
  protected override leave(): void {
    if (this.isFirstEnter && this.formationIndex) this.ui.teams.choose(0);
    else super.leave();
  }

  /** With free places left the player is asked, until they want to hear no more of it. */
  private startBattle(): void {
    const forms = getModel("FormationModel");
    const type = this._defaultType;
    if (!forms.checkCanStartBattle(type)) return ShowTips(Lang("ROLL_ARENA_PLACE_8"));
    // Whoever is asked to begin looks again whether that is possible.
    const start = () => this.saveTeams(() => this.inData.okCallback?.());
    const full = [0, 1].every((index) => this.isFull(this.teams[index]));
    if (full || forms.getfmTipFlag(type)) return start();
    dialogWd1_1({
      rxdesc: Lang("ROLL_ARENA_PLACE_9"),
      callback1: start,
      tipType: 1,
      setTipFlag: () => forms.setFmTipFlag(type),
      getTipFlag: () => forms.getfmTipFlag(type),
    });
  }
}
