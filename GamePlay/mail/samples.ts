import { GOLD } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { sendMail } from "../../server/features/mail";
import type { SamplePlayers } from "../sampleGame";

const mailData = {
  uid: 1,
  id: 1,
  type: 1,
  status: 0,
  sendTime: 0,
  expire: 30 * 86_400,
  top: 0,
  duration: 0,
  attach: [
    { id: GOLD, count: 5000 },
    { id: 103105, count: 10 },
  ],
  title: "",
  content: "",
  sender: "",
  param: ["<b>&Co"],
};
/** As the mailbox opens: the letters come first. */
const letters = () =>
  new Promise<void>((done) =>
    ask("MailServer", "GetAll", {}, ({ mails }) => {
      getModel("MailModel").setMailData(mails);
      done();
    }),
  );

export default {
  MailDetailDialog: { mailData },
  "MailDetailDialog:greeting": { mailData, greets: true },
  "MailDetailDialog:kept": { mailData: { ...mailData, id: 5, attach: [], param: ["1×5000,2×300,103105×10"] } },
  MailView: letters,
  "MailView:full": letters,
} satisfies Samples;

export const players: SamplePlayers = {
  "MailView:empty": ({ own }) => Object.assign(own, { mails: [], mailWelcome: true, firstVehicle: true }),
  "MailView:full"(call) {
    for (let i = 1; i <= 40; i++) sendMail(call, 0, { title: "隔壁老板送来一盘饺子" }, i % 3 ? [[1, 1000 * i]] : []);
  },
};
