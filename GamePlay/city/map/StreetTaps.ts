/*
 * Decides what a tap on a street does. Depending on the state it shows a dialog or a tip, sends a
 * request or speeds up the unlocking, and only if none of these applies may the caller enter the
 * street. The map is told to redraw, open or cheer once the server has answered.
 */
import { AudioManager } from "#main/AudioManager";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { Street_QiPao_Status as Bubble, Street_status } from "../rules/states";

/** A countdown that is nearly over ends by itself. */
const NEARLY = 2;

interface Map {
  drawStreet(): void;
  open(street: number): void;
  cheer(street: number): void;
}

/** A tap on a street on the map: opens it, hurries it, and answers whether there is something to look at closely. */
export class StreetTaps {
  private readonly model = getModel("CityBuildModel");

  constructor(private readonly map: Map) {}

  /**
   * Not a mere question: each call may send a request or open a dialog, so call it once per tap.
   * False means that the tap has been dealt with here.
   */
  canEnter(street: number): boolean {
    const { model } = this;
    const bubble = model.getStreetQipaoStatus(street);
    if (bubble === Bubble.lock) {
      ShowDialog("cityBuild", "StreetInfoDialog", { streetId: street });
      return false;
    }
    if (bubble === Bubble.waitUp) {
      ShowTips(I18N("升级中"));
      return false;
    }
    const status = model.getRegionStatus(street);
    if (status === Street_status.can) {
      ask("StreetServer", "RegionBeginUnlock", { regionId: street }, () => this.map.drawStreet());
      return false;
    }
    if (status === Street_status.unlocking) {
      this.hurry(street);
      return false;
    }
    if (bubble === Bubble.canUpEnd) {
      ask("StreetServer", "RegionLevelUpEnd", { regionId: street }, () => this.map.cheer(street));
      return false;
    }
    return true;
  }
  /**
   * Seconds left decide: -1 asks for the unlock and opens the street, 3 asks for one reduction,
   * and 0 to 2 do nothing, as the countdown is left to run out.
   */
  private hurry(street: number): void {
    const left = this.model.getRegionUnlockTime(street) - getModel("UserModel").getServerTime();
    if (left < 0) {
      ask("StreetServer", "RegionUnlock", { regionId: street }, () => this.map.open(street));
    } else if (left > NEARLY) {
      ask("StreetServer", "ReduceUnlockTime", { regionId: street, count: 1 }, () => {
        AudioManager.playSound("sound/stone");
        ShowTips(I18N("加速解锁中"));
        this.map.drawStreet();
      });
    }
  }
}
