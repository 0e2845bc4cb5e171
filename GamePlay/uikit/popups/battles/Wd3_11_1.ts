import { BaseDialog } from "#main/BaseView";
import type { ServerBattleInfo } from "../../../battle/fighters/server";
import { heroPicture } from "../../icons/heroPicture";
import { setPowerNumberShow } from "../../numbers";
import { playerName } from "../../playerName";
import { showLineUp } from "./showLineUp";
import type prefab from "./Wd3_11_1.prefab";

/** Whom the player will fight. */
export class Wd3_11_1 extends BaseDialog<typeof prefab, { battleData: Pick<ServerBattleInfo, "fighters"> }> {
  override oninit(): void {
    const { ui, inData } = this;
    const rival = inData.battleData.fighters![1]!;
    const power = Number(rival.ftPower ?? 0);
    if (rival.name) ui.title.text = playerName(rival.name);
    ui.strength.visible = power > 0;
    ui.power.text = setPowerNumberShow(power);
    showLineUp(ui, rival);
    const { hero, mainGunId: gun } = rival;
    // A place that nobody takes stays free.
    const stand = (place: typeof ui.back, who: readonly (number | undefined)[]) =>
      place.show(who, ({ one }, id) => {
        one.visible = !!id;
        if (id) one.show(heroPicture(id));
      });
    stand(ui.back, [hero[3]?.id, gun, hero[4]?.id]);
    stand(ui.front, [hero[5]?.id, hero[1]?.id, hero[2]?.id, hero[6]?.id]);
  }
}
