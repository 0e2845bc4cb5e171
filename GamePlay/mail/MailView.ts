import type { CellOf } from "#engine/list/TableView";
import { plainText } from "#engine/text";
import { BaseView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import { ask, enter } from "#net/ask";
import type { MailItem } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { dialogWd1_1 } from "#uikit/openPopups";
import { diamonds, gold, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";
import { gifts } from "./gifts";
import { MailState, type MailType } from "./MailModel";
import type prefab from "./MailView.prefab";
import { mailContent, mailTitle } from "./mailText";

const MINUTE = 60;
type Cell = CellOf<View<"MailView">["ui"]["letters"]>;

const states = { [MailState.NRNG]: "信件未读", [MailState.RNG]: "附件未领取", [MailState.RG]: "信件已读" };

/** Letters and news, with what lies in them. */
export class MailView extends BaseView<typeof prefab> {
  override readonly music = "music/counter";
  private readonly model = getModel("MailModel");
  private page: MailType = this.model.getRedS() || !this.model.getRedN() ? 1 : 2;

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [power, gold, diamonds],
    };
  }

  override oninit(): void {
    const { tabs, clear } = this.ui;
    tabs.choose(this.page - 1);
    tabs.changed = (tab) => {
      this.page = (tab + 1) as MailType;
      this.refresh();
    };
    clear.onTap(() => this.askToClear());
    this.keepDrawn(() => this.refresh(), "MailModel");
  }

  private refresh(): void {
    const { model, ui } = this;
    const mails = this.page === 1 ? model.getSystemData() : model.getNoticeData();
    const toTake = (this.page === 1 ? model.getNoGetMapS() : model.getNoGetMapN()).size > 0;
    ui.tabs.red(0, model.getRedS());
    ui.tabs.red(1, model.getRedN());
    const open = (mail: MailItem) => this.open(mail);
    ui.letters.show(mails, (cell, mail) => this.fill(cell, mail), { card: open, gifts: open });
    if (mails.length) ui.none.visible = false;
    else
      ui.none.show(I18N(this.page === 1 ? "还没有信。鸽子说，它一封也没吃。" : "还没有告示。鸽子说，它一张也没吃。"));
    ui.actions.visible = mails.length > 0;
    ui.all.text = toTake ? I18N("一键领取") : I18N("全部已读");
    ui.all.onTap(() => (toTake ? this.takeAll() : this.readAll()));
  }

  private fill(cell: Cell, mail: MailItem): void {
    const done = mail.status === MailState.RG;
    cell.card.pic = `tex/ui/panel/${done ? "card" : "lord"}`;
    cell.icon.pic = this.page === 2 ? "tex/ui/icon/megaphone" : `tex/ui/mail/letter${done ? "Read" : ""}`;
    cell.name.text = mailTitle(mail);
    const age = Math.max(getModel("UserModel").getServerTime() - mail.sendTime, MINUTE);
    cell.age.text = format(I18N("{0}前"), DateTool.leftTimeFormat(age));
    cell.state.text = I18N(states[mail.status as keyof typeof states] ?? "");
    cell.state.style = done ? "side" : "link";
    cell.gifts.visible = mail.attach.length > 0;
    cell.summary.visible = !mail.attach.length;
    cell.summary.text = plainText(mailContent(mail)).replaceAll("\n", " ");
    cell.gifts.show(gifts(mail), ({ gift }, item) => IconUtils.updateItem(gift, { ...item, darkF: done }));
  }

  private open(mail: MailItem): void {
    const show = () => ShowDialog("mail", "MailDetailDialog", { mailData: mail });
    if (mail.status === MailState.NRNG) enter("MailServer", "Read", { uid: mail.uid }, show);
    else show();
  }
  private takeAll(): void {
    claim("MailServer", "Take", { all: true, type: this.page });
  }
  private readAll(): void {
    ask("MailServer", "Read", { all: true, type: this.page }, () => ShowTips(I18N("全部已读成功")));
  }
  private askToClear(): void {
    const type = this.page;
    dialogWd1_1({
      title: I18N("删除已读"),
      rxdesc: I18N("<color=#000000>确定删除</color><color=#f57300>所有已读邮件</color><color=#000000>吗？</color>"),
      callback1: () => ask("MailServer", "Del", { allRead: true, type }, () => ShowTips(I18N("成功删除已读"))),
    });
  }
}
