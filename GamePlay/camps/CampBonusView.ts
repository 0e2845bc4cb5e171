import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { itemLook } from "#uikit/icons/itemLook";
import { showPowerChange } from "#uikit/rewards";
import { diamonds, gold, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";
import type prefab from "./CampBonusView.prefab";
import { groupIcon, stageNumber, teacherPicture, wallOf } from "./looks";

const ROOMY = 1500;

/** Who teaches where, and what all of them know. */
export class CampBonusView extends BaseView<typeof prefab> {
  private readonly model = getModel("CampModel");

  override getTopNodeData(): TopNodeData {
    return { showNode: [power, gold, diamonds] };
  }
  override oninit(): void {
    this.resize();
    this.ui.upgrade.onTap(() => this.raise());
    this.keepDrawn(() => this.refresh(), "CampModel", "ItemModel");
  }
  /** On low screens the list takes all of the room. */
  override resize(): void {
    this.ui.pigeon.visible = this.node.h > ROOMY;
  }
  override onTop(): void {
    this.refresh();
  }
  private refresh(): void {
    const { ui, model } = this;
    const { on, total } = model.getBonusNums();
    ui.title.text = format(I18N("花名册（{0}/{1}）"), on, total);
    ui.schools.show(
      model.getCampList(),
      (cell, school) => {
        const isOpen = model.checkCampUnlockById(school.id);
        cell.icon.pic = groupIcon(school);
        cell.name.text = Lang(school.title);
        cell.go.visible = isOpen;
        cell.why.visible = !isOpen;
        cell.why.text = format(Lang("CAMP_1"), stageNumber(school.ob));
        cell.room.tint = wallOf(school.id);
        cell.desks.show(school.info, ({ teacher, desk: table, lock }, desk) => {
          const { heroId, unlock } = model.getGridInfo(school.id, desk);
          const isShut = !unlock || !isOpen;
          teacher.pic = heroId ? teacherPicture(heroId) : "";
          table.pic = isShut ? "tex/camps/deskClosed" : "tex/camps/desk";
          lock.visible = isShut;
        });
      },
      { go: ({ id }) => ShowView("camp", "CampInfo", { campId: id, campList: model.getOpenCampList() }) },
    );
    this.showTeachers();
  }
  private showTeachers(): void {
    const { ui, model } = this;
    const { lv, attr1, attr2, attr3, attr4, attrr3_add, attrr4_add, cost, hasNum, needNum, red } = model.getBonusInfo();
    ui.level.text = format(I18N("老师{0}级"), lv);
    const attributes = [
      { name: I18N("攻击"), total: attr1, each: attr3, more: attrr3_add },
      { name: I18N("生命"), total: attr2, each: attr4, more: attrr4_add },
    ];
    ui.attributes.show(attributes, (cell, { name, total, each, more }) => {
      cell.name.text = name;
      cell.total.text = `+${total}`;
      cell.each.text = format(I18N(more ? "每位 +{0}（下一级再 +{1}）" : "每位 +{0}"), each, more);
    });
    ui.upgrade.visible = !!cost;
    ui.full.visible = !cost;
    if (!cost) return;
    const { icon } = itemLook({ itemId: cost[0] });
    ui.upgrade.show({ text: I18N("升级"), icon, cost: `${hasNum}/${needNum}`, enough: red, red });
  }
  private raise(): void {
    if (!this.model.checkBonusCanUp()) {
      AudioManager.playSound("sound/refuse");
      return ShowTips(I18N("材料不足"));
    }
    ask("ArmyServer", "Upgrade", { count: 1 }, () => {
      AudioManager.playSound("sound/levelUp");
      showPowerChange();
    });
  }
}
