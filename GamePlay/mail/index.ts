import { ShowDialog, ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { feature } from "../feature";
import { MailModel, MailState } from "./MailModel";

export const models = { MailModel };
export const views = () => import("./screens");

function withLetters(then: () => void): void {
  const model = getModel("MailModel");
  if (!model.isSendGetMsg()) return then();
  ask("MailServer", "GetAll", {}, ({ mails }) => {
    model.setMailData(mails);
    then();
  });
}
const openMailbox = (): void => withLetters(lastDoor(() => ShowView("mail", "MailView")));

/** A row of the table "mail". */
const COME_BACK = 4;
function greet(next: () => void): void {
  const model = getModel("MailModel");
  if (!model.getUnreadCount()) return next();
  withLetters(() => {
    const mailData = model.getSystemData().find(({ id, status }) => id === COME_BACK && status === MailState.NRNG);
    if (!mailData) return next();
    const show = () => ShowDialog("mail", "MailDetailDialog", { mailData, greets: true }, undefined, next);
    ask("MailServer", "Read", { uid: mailData.uid }, show);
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
      // Before anything else, the letter to whoever was away for long.
      board: { order: 0, when: ["login"], greets: true, show: greet },
    },
  },
});

ui_pre_download("mail", "MailView");
