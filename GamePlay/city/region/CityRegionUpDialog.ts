/*
 * Fills and runs the dialog in which a street is raised by one level. Opening it writes the names,
 * the changes and the crew once, fits the house to the screen, and hands the costs to keepDrawn.
 * The cost area and the button both ask checkRegionCanUp and word its refusal through reasonOf, so
 * the warning line and the tip agree. A tap sends the request, and after the server's answer the
 * caller's cb runs before the dialog closes.
 */
import { platform } from "#engine/platform";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { getItemCfg } from "#shared/itemRows";
import type { Price } from "#shared/itemRules";
import { IconUtils } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { shortNumber } from "#uikit/numbers";
import { hideFingerLayer, showFingerLayer } from "#uikit/overlays/finger";
import { fillTenant } from "../fillTenant";
import { placesOf } from "../rules/crewRules";
import { Region_Up_Lose_Reason as Reason } from "../rules/states";
import type { LevelUp } from "../rules/streetRules";
import type prefab from "./CityRegionUpDialog.prefab";
import { built } from "./CityRegionUpDialog.prefab";

interface Asked {
  streetId: number;
  /**
   * Unlike streetId this changes with the level: its last two digits are the level, and adding 1
   * gives the next level's row. So 305 would be level 5, followed by 306.
   */
  regionID: number;
  /** The server has accepted it. */
  cb(): void;
}
const HOUR = 3600;
/** Kept on this device. */
const GUIDED = "CITY_BUILD_RegionUp_DIA_GUIDE";

/** A street's next level: what it changes, what it costs, how long it takes. */
export class CityRegionUpDialog extends BaseDialog<typeof prefab, Asked> {
  private readonly model = getModel("CityBuildModel");

  override oninit(): void {
    const { ui, model } = this;
    const { streetId } = this.inData;
    const level = model.getRegionLv(streetId);
    ui.title.text = I18N(model.getRegionName(streetId));
    ui.level.text = format(Lang("CITY_LEVEL"), level);
    ui.levelNext.text = format(Lang("CITY_LEVEL"), level + 1);
    ui.upgrade.onTap(() => this.doUp());
    this.resize();
    this.showChanges();
    // Empty places hold 0 and are dropped, so helpers move up to the left: [0, 12, 0] lights the
    // first window, not the second.
    const crew = model.getRegionUseHeros(streetId).filter((id) => id);
    // The others are dark: there is room for more.
    ui.crew.show([0, 1, 2], (cell, i) => fillTenant(cell, crew[i] ?? 0, !!crew[i]));
    // The costs depend on what the player owns and on the street's state, hence the two models
    // named here. Changes and crew are not drawn again while the dialog is open.
    this.keepDrawn(() => this.showCosts(), "ItemModel", "CityBuildModel");
    if (model.checkRegionCanUp(this.inData.regionID)[0]) this.point();
  }
  override resize(): void {
    const { house, windows } = this.ui;
    // On a screen 1600 high, 264 is left after the fixed parts: one plain floor of 150 fits, and
    // the other 114 pushes the roof down from 372 to 486.
    const [floors, roof] = built(this.rootNode.h);
    house.node.replace({ top: roof });
    windows.show(Array.from({ length: floors }), () => {});
  }
  /** The first time that a street can grow, a finger says how. */
  private point(): void {
    const { storage } = platform;
    if (storage.get(GUIDED) === "true") return;
    // Stored before the finger shows, so a dialog closed early does not bring it back the next
    // time.
    storage.set(GUIDED, "true");
    this.atEnd(hideFingerLayer);
    showFingerLayer(this.ui.upgrade.node, undefined, hideFingerLayer);
  }
  private showChanges(): void {
    const { model } = this;
    const { streetId, regionID } = this.inData;
    const [item] = model.getRegionCfgById(regionID)!.produceBase;
    const next = model.getRegionCfgById(regionID + 1);
    const [one = 0] = model.getRegionFacs(regionID);
    const helpers = (id: number) => placesOf(model.getRegionCfgById(id)!, { level: id % 100 });
    // Arguments are worked out before the call, so whatever reads the next row directly must test
    // next itself, as the helpers' line does. On the last level each row gets the full-level text,
    // which differs from now and so passes the filter below.
    const after = (text: string) => (next ? text : I18N("当前已满级"));
    const changes = [
      {
        icon: itemPicture(item),
        name: I18N(getItemCfg(item)!.name!),
        now: shortNumber(model.getRegionOutNum(streetId)),
        next: after(shortNumber(model.getNextRegionOutNum(streetId, regionID))),
      },
      {
        icon: "tex/ui/icon/clock",
        name: I18N("每次"),
        now: model.getOutTimeStr(model.getRegionPerTime(streetId)),
        next: after(model.getOutTimeStr(model.getNextRegionPerTime(streetId, regionID))),
      },
      {
        icon: "tex/ui/icon/fans",
        name: I18N("粉丝"),
        now: shortNumber(model.peopleNum),
        next: after(shortNumber(model.getNextPeoNum(regionID))),
      },
      {
        icon: "tex/ui/icon/street",
        name: I18N("每栋楼层"),
        now: String(model.getFacCurrLimitLv(regionID, one)),
        next: after(String(model.getFacCurrLimitLv(regionID + 1, one))),
      },
      {
        icon: "tex/ui/icon/friends",
        name: I18N("帮忙的伙计"),
        now: String(helpers(regionID)),
        next: after(next ? String(helpers(regionID + 1)) : ""),
      },
    ];
    const news = changes.filter(({ now, next }) => now !== next);
    this.ui.changes.show(news, (cell, row) => {
      cell.icon.pic = row.icon;
      cell.name.text = row.name;
      cell.now.text = row.now;
      cell.next.text = row.next;
    });
  }
  private showCosts(): void {
    const { ui, model } = this;
    const { streetId, regionID } = this.inData;
    const check = model.checkRegionCanUp(regionID);
    ui.why.text = this.reasonOf(check);
    ui.costs.show(model.getRegionCfgById(regionID)!.cost, (cell, [id, count]) => {
      const own = getModel("ItemModel").getCountByItemId(id);
      IconUtils.updateItem(cell.item, { itemId: id, click: 2 });
      cell.amount.text = `${shortNumber(own)}/${shortNumber(count)}`;
      cell.amount.style = own < count ? "lack" : "sideValue";
    });
    // The list starts with the step from level 1, so level 3 reads entry 2; a level without an
    // entry waits 0.
    const wait = model.getStreetCfg(streetId)!.timeup[model.getRegionLv(streetId) - 1] ?? 0;
    ui.upgrade.show({
      text: I18N("升级"),
      icon: "tex/ui/icon/hourglass",
      cost: DateTool.getTiming(wait, wait < HOUR ? 4 : 1),
      enough: check[0],
      red: check[0],
    });
  }
  /** What is missing, in words. */
  private reasonOf([can, reason, parameter]: LevelUp): string {
    if (can) return "";
    const { model } = this;
    // The parameter may be one number, a list or nothing: 7 becomes first 7 and second 0, [3, 5]
    // becomes 3 and 5, and undefined becomes 0 and 0.
    const [first = 0, second = 0] = [parameter].flat() as number[];
    const texts: { [reason: number]: () => string } = {
      [Reason.lock]: () => Lang("SHEET_1"),
      [Reason.mainLevel]: () => LangWithParam("SHEET_2", [model.getStageLvById(first)]),
      [Reason.regionLevel]: () => LangWithParam("SHEET_3", [I18N(model.getRegionName(first)), second]),
      [Reason.peopleNum]: () => LangWithParam("SHEET_4", [first]),
      [Reason.facLv]: () => format(I18N("房子一共{0}级就能升级"), first),
      [Reason.cost]: () => Lang("SHEET_6"),
    };
    return texts[reason!]?.() ?? "";
  }

  private doUp(): void {
    const { streetId, regionID, cb } = this.inData;
    // Asked again at the tap, because the button can be tapped while something is missing; then
    // the tip tells why.
    const check = this.model.checkRegionCanUp(regionID);
    if (check[0]) {
      // The request's regionId carries the street's id, not regionID with its level.
      ask("StreetServer", "RegionLevelUp", { regionId: streetId }, () => {
        cb();
        this.close();
      });
      return;
    }
    const text = this.reasonOf(check);
    if (text) ShowTips(text);
    const short = check[3] as Price | undefined;
    if (short) ShowDialog("common", "ItemDetailDialog", { id: short[0] });
  }
}
