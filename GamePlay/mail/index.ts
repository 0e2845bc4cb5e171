import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { feature } from "../feature";
import { MailModel } from "./MailModel";

export const models = { MailModel };
export const views = () => import("./screens");

function openMailbox(): void {
  const model = getModel("MailModel");
  const show = () => ShowView("mail", "MailView");
  if (!model.isSendGetMsg()) return show();
  ask("MailServer", "GetAll", {}, ({ mails }) => {
    model.setMailData(mails);
    show();
  });
}

feature({
  models,
  views,
  data: { mail: ["MailModel", "setData", "updateData"] },
  doors: {
    mail: {
      open: openMailbox,
      entry: { side: "right", order: 30, icon: "tex/ui/icon/mail", disc: "gold", name: () => I18N("邮件") },
      redDot: { changeModels: ["MailModel"], detectFuc: () => getModel("MailModel").getUnreadCount() },
    },
  },
});
