import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import type { MailItem } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { gifts } from "./gifts";
import type prefab from "./MailDetailDialog.prefab";
import { MailState } from "./MailModel";
import { mailContent, mailDuration, mailSender, mailTitle } from "./mailText";

/** Width of a line, and from which height on a letter scrolls. */
const [LINE, LONGEST] = [558, 380];

interface Opened {
  mailData: MailItem;
  /** It came by itself, and goes once its gifts are taken. */
  greets?: boolean;
}

/** One letter, and what lies in it. */
export class MailDetailDialog extends BaseDialog<typeof prefab, Opened> {
  override oninit(): void {
    const { ui } = this;
    const { mailData: mail, greets } = this.inData;
    const user = getModel("UserModel");
    ui.title.text = mailTitle(mail);
    ui.sender.text = format(I18N("发件人：{0}"), mailSender(mail));
    ui.sent.text = DateTool.getTimeFormat(1000 * (mail.sendTime + user.getServerTimeZone()), 3);
    ui.content.text = mailContent(mail);
    const [, high] = ui.content.size(LINE);
    ui.window.node.replace({ h: Math.min(high, LONGEST) });
    ui.expires.text = format(I18N("还剩{0}"), DateTool.leftTimeFormat(mail.expire - user.getServerTime()));
    ui.kept.text = format(I18N("邮件最长只保存{0}天，过期系统会自动删除"), mailDuration(mail));
    ui.left.visible = !greets;
    ui.gifts.visible = mail.attach.length > 0;
    this.keepDrawn(() => this.refresh(), "MailModel");
  }

  private refresh(): void {
    const { mailData: mail } = this.inData;
    const { gifts: cells, action } = this.ui;
    // After each login the model has letters of its own.
    const { status } = getModel("MailModel").mailMap.get(mail.uid) ?? mail;
    const done = status === MailState.RG;
    cells.show(gifts(mail), ({ gift }, item) =>
      IconUtils.updateItem(gift, { ...item, click: 2, showType: 1, darkF: done }),
    );
    const toTake = mail.attach.length > 0 && !done;
    action.text = toTake ? I18N("领取") : I18N("删除");
    action.color = toTake ? "main" : "danger";
    action.onTap(() => (toTake ? this.take() : this.throwAway()));
  }
  private take(): void {
    const { mailData, greets } = this.inData;
    const look = greets ? { callBack: () => this.close() } : {};
    claim("MailServer", "Take", { uid: mailData.uid }, undefined, look);
  }
  private throwAway(): void {
    ask("MailServer", "Del", { uid: this.inData.mailData.uid }, () => this.close());
  }
}
