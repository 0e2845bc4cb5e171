/*
 * Shows every school with its best teacher, its gain and its red dot, and leads on to a school or
 * to the teachers' bonus. refresh reads all of it from CampModel and runs when the models named in
 * oninit change and again in onTop. A tap on a board goes to enter, which opens the school or
 * tells what is still needed.
 */
import { BaseView, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { diamonds, gold, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";
import type prefab from "./CampMainView.prefab";
import type { School } from "./CampModel";
import { gained, groupIcon, groupName, stageNumber, teacherPicture } from "./looks";

/**
 * The late students show only above this height; at exactly 1500 they stay hidden.
 */
const ROOMY = 1500;

/** All schools, each with its board on the wall. */
export class CampMainView extends BaseView<typeof prefab> {
  private readonly model = getModel("CampModel");

  override getTopNodeData(): TopNodeData {
    return { showNode: [power, gold, diamonds] };
  }
  override oninit(): void {
    this.resize();
    this.ui.teachers.onTap(() => ShowView("camp", "CampBonusView"));
    // ItemModel is named as well because the red dot on the teachers' button depends on how many
    // of the cost item the player has.
    this.keepDrawn(() => this.refresh(), "CampModel", "ItemModel");
  }
  /** On low screens the boards take all of the room. */
  override resize(): void {
    this.ui.late.visible = this.node.h > ROOMY;
  }
  override onTop(): void {
    this.refresh();
  }
  private refresh(): void {
    const { ui, model } = this;
    const { on, total, lock } = model.getBonusNums();
    ui.on.text = format(I18N("老师：{0}/{1}"), on, total);
    ui.free.text = format(I18N("还没开的讲台：{0}"), lock);
    ui.teachers.red = model.checkBonusCanUp();
    ui.schools.show(
      model.getCampList(),
      (cell, school) => {
        const isOpen = model.checkCampUnlockById(school.id);
        cell.board.pic = `tex/camps/sign${isOpen ? "" : "Wiped"}`;
        cell.who.pic = this.bestOf(school);
        cell.icon.pic = groupIcon(school);
        cell.icon.node.opacity = isOpen ? 255 : 130;
        cell.name.text = Lang(school.title);
        cell.lock.visible = !isOpen;
        cell.gains.visible = isOpen;
        // An open school names the group it serves, a closed one the stage that opens it.
        cell.des.text = isOpen
          ? format(Lang("CAMP_23"), groupName(school))
          : format(Lang("CAMP_1"), stageNumber(school.ob));
        cell.gain.text = gained(model.getCampAttById(school.id));
        cell.red.show(model.getCampRedById(school.id));
      },
      { whole: (school) => this.enter(school) },
    );
  }
  /** Whoever brings most. */
  private bestOf({ id, info }: School): string {
    const desks = info.map((desk) => this.model.getGridInfo(id, desk));
    // Sorted by what each brings everybody, the largest first. Without a teacher best is undefined
    // and the picture stays empty.
    const [best] = desks.filter(({ heroId }) => heroId).sort((a, b) => b.baseAddNum - a.baseAddNum);
    return best?.heroId ? teacherPicture(best.heroId) : "";
  }
  private enter({ id, ob, title }: School): void {
    const { model } = this;
    // The list holds open schools only. This one is surely among them, as both checks compare the
    // same stage with ob.
    if (model.checkCampUnlockById(id)) ShowView("camp", "CampInfo", { campId: id, campList: model.getOpenCampList() });
    else ShowTips(format(Lang("CAMP_2"), stageNumber(ob), Lang(title)));
  }
}
