/*
 * Lets the player put together a badge from two ids: head for the dish, flag for the cap. The
 * choice lives in those two fields until it is confirmed, and every tap redraws preview and list
 * from them. With inData the result goes to the callback and nothing is sent; without it, the
 * guild's own badge is changed through the server, once the wait is over.
 */
import type { UnionHead } from "#content/tables/union/unionHead";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { dialogWd1_1 } from "#uikit/openPopups";
import type prefab from "./UnionChangeHeadDialog.prefab";

/** For a guild that is still to be founded: who wants to hear the choice. Without it, that of the player's own changes. */
interface Founding {
  chooseHeadType: 2;
  headChooseID: number;
  flagChooseID: number;
  area: number;
  chooseHeadCallBack: (head: number, flag: number) => void;
}

/** The guild's badge: a cap, and the dish on it. */
export class UnionChangeHeadDialog extends BaseDialog<typeof prefab, Founding | undefined> {
  private readonly model = getModel("UnionModel");
  private head = 0;
  private flag = 0;

  override oninit(): void {
    const { ui, inData } = this;
    const { avatar = 0, flag = 0 } = this.model.guild;
    this.head = inData?.headChooseID ?? avatar;
    this.flag = inData?.flagChooseID ?? flag;
    ui.tabs.changed = () => this.draw();
    ui.ok.onTap(() => this.decide());
    this.draw();
  }
  private draw(): void {
    const { ui, inData } = this;
    const { head, flag } = this.model.getRodHeadArry(inData?.area ?? this.model.getUnionArea());
    const caps = ui.tabs.chosen === 0;
    // A guild still to be founded wears nothing yet, so no part gets the tick.
    const worn = inData ? [] : [this.model.guild.avatar, this.model.guild.flag];
    ui.badge.show(this.head, this.flag);
    // The first tab lists caps, so it takes flag, and a tap there sets flag alone: from head 1 and
    // flag 101, tapping 102 leaves head at 1 and makes flag 102.
    ui.parts.show<UnionHead>(
      caps ? flag : head,
      (cell, { id, icon }) => {
        cell.icon.pic = `tex/ui/headIcon/${icon}`;
        // Both ids are compared whichever tab is open, so a cap and a dish must not share an id.
        cell.ring.visible = id === this.head || id === this.flag;
        cell.worn.visible = worn.includes(id);
      },
      {
        cell: ({ id }) => {
          if (caps) this.flag = id;
          else this.head = id;
          this.draw();
        },
      },
    );
  }
  private decide(): void {
    const { head, flag, inData, model } = this;
    if (inData) {
      inData.chooseHeadCallBack(head, flag);
      return this.close();
    }
    const wait = DateTool.secondsTo(model.guild.opInfo?.avatarCD ?? 0);
    if (wait > 0) return ShowTips(format(I18N("再过{0}才行"), DateTool.getTiming(wait, 5)));
    if (head === model.guild.avatar && flag === model.guild.flag) return ShowTips(I18N("这就是现在的徽章"));
    // A new dish is sent at once, with or without a new cap. When only the cap differs, say flag
    // 101 turned to 102 with head 1 kept, the player is asked first.
    if (head !== model.guild.avatar) return this.send();
    dialogWd1_1({ rxdesc: I18N("只换瓶盖？徽章一天只能换一次。"), callback1: () => this.send() });
  }
  private send(): void {
    const { head, flag } = this;
    ask("GuildServer", "SetAvatar", { avatar: String(head), flag: String(flag) }, () => {
      ShowTips(I18N("新徽章亮闪闪"));
      this.close();
    });
  }
}
