/*
 * Shows a duelist's two teams, with the facts about the player above them. The player's name, head
 * and guild are read from the first team alone; both teams give their power to the total.
 */
import { BaseDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import type { ServerFighterInfo } from "#proto/gen/messages";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { playerName } from "#uikit/playerName";
import { lookAt } from "#uikit/players";
import { isRobort } from "#uikit/smallHelpers";
import { guildFact, powerFact, streetFact, writeFact } from "./facts";
import type prefab from "./OtherPlayerSp1Dialog.prefab";

/** Whoever duels has two teams: one works by day, the other by night. */
export class OtherPlayerSp1Dialog extends BaseDialog<typeof prefab, readonly ServerFighterInfo[]> {
  override oninit(): void {
    const { ui } = this;
    const [day, night] = this.inData;
    const { id = 0, name = "", serverId = 0, serveName, avatarInfo, guildInfo } = day ?? {};
    ui.title.text = playerName(name);
    setHeadPicByAvatarInfo(ui.head, avatarInfo, true);
    // A missing team counts as zero, so one of 300 alone gives 300.
    const power = (day?.ftPower ?? 0) + (night?.ftPower ?? 0);
    ui.facts.show([powerFact(I18N("总战力"), power), ...streetFact(serveName), guildFact(guildInfo)], writeFact);
    // The head leads on to the player's full card, except for robots, where the first test ends
    // the tap.
    ui.head.onTap(() => isRobort(id, serverId) || lookAt(id));
    ui.team1.show(day);
    ui.team2.show(night);
  }
}
