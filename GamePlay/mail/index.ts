import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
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
      app: { order: 20, icon: "tex/ui/icon/mail", tile: "tex/ui/btn/sq/second", name: () => I18N("邮件") },
      redDot: { changeModels: ["MailModel"], detectFuc: () => getModel("MailModel").getUnreadCount() },
    },
  },
});

ui_pre_download("mail", "MailView");
