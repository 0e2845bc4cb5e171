/*
 * Shows one errand and puts together the party that goes on it. The party lives in MineDigModel's
 * temporary list and not in the dialog: choosing by hand and picking automatically both write
 * there, and refresh draws places, chance and button from it. Sending passes the hero ids to the
 * server, and the list is cleared when the dialog ends.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { OreTask } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { IconUtils } from "#uikit/IconUtils";
import { dialogWd1_3 } from "#uikit/openPopups";
import { doubleRate, errandRow, luckOf, pickParty } from "./errandRules";
import type prefab from "./MineEmployeeRewardDialog.prefab";
import { rateText } from "./rateText";

/** Chooses who goes on an errand, and sends them. */
export class MineEmployeeRewardDialog extends BaseDialog<typeof prefab, OreTask> {
  private readonly model = getModel("MineDigModel");

  override oninit(): void {
    const { ui } = this;
    const { name, des, pic, award, time, need } = errandRow(this.inData);
    this.atEnd(() => this.model.clearTempHerosList());
    ui.title.text = I18N(name);
    ui.des.text = I18N(des);
    ui.who.show(`tex/hero/${pic}`);
    ui.awards.show(award);
    ui.time.text = DateTool.getTiming(time);
    ui.camp.pic = `tex/ui/icon/${tab.camp[need]!.icon}`;
    ui.pick.onTap(() => this.pick());
    ui.send.onTap(() => this.send());
    ui.close.onTap(() => this.leave());
    this.refresh();
  }
  /**
   * Free places are empty entries in the list and are dropped, so one hero and one free place make
   * a party of length 1.
   */
  private get party() {
    return this.model.getHerosList(this.inData).flatMap((hero) => hero ?? []);
  }
  private refresh(): void {
    const { places, rate, send } = this.ui;
    places.show(
      this.model.getHerosList(this.inData),
      ({ empty, hero }, chosen) => {
        empty.visible = !chosen;
        hero.visible = !!chosen;
        if (chosen) IconUtils.updateCommanderIcon(hero, { itemId: chosen.id, level: chosen.level, star: chosen.star });
      },
      { empty: (_, i) => this.choose(i), hero: (_, i) => this.choose(i) },
    );
    rate.text = rateText(doubleRate(errandRow(this.inData), this.party.map(luckOf)));
    send.color = this.party.length >= errandRow(this.inData).people[0] ? "main" : "off";
  }
  private hasSomebody(): boolean {
    if (this.model.getDigHeros(this.inData).length) return true;
    ShowTips(Lang("MINER_MAIN_21"));
    return false;
  }
  private choose(slot: number): void {
    if (!this.hasSomebody()) return;
    ShowDialog("mineDig", "MineEmployeeSendDialog", { slot, task: this.inData }, undefined, () => this.refresh());
  }
  private pick(): void {
    if (!this.hasSomebody()) return;
    // pickParty may return fewer heroes than were chosen before, and a slot it leaves out would
    // keep its old hero.
    this.model.clearTempHerosList();
    // The list must come with the most luck first. With luck 60, 50 and 40, doubleMax 100 and two
    // places, 60 is taken and then 40, because it is the weakest that completes the chance.
    const party = pickParty(errandRow(this.inData), this.model.getDigHeros(this.inData));
    for (const [slot, { hero }] of party.entries()) this.model.setSelectHeroData(slot, hero);
    this.refresh();
  }

  private send(): void {
    const [least] = errandRow(this.inData).people;
    if (this.party.length < least) return ShowTips(Lang("MINER_MAIN_24"));
    // An empty party gets this far only when least is 0, and then the player is asked first.
    if (this.party.length) this.start();
    else this.confirm("MINER_MAIN_72", () => this.start());
  }
  private start(): void {
    const heroIds = this.party.map(({ id }) => id);
    // Closing waits for the answer, so a refused request leaves the dialog and the party as they
    // are.
    ask("MiningAdventureServer", "AcceptTask", { taskId: this.inData.Id!, heroIds }, () => {
      ShowTips(Lang("MINER_MAIN_25"));
      this.close();
    });
  }
  private leave(): void {
    // Closing throws the chosen party away, so it asks first.
    if (this.party.length) this.confirm("MINER_MAIN_67", () => this.close());
    else this.close();
  }
  private confirm(question: string, callback1: () => void): void {
    dialogWd1_3({ title: I18N("确  认"), rxdesc: Lang(question), select: false, hideTips: true, callback1 });
  }
}
