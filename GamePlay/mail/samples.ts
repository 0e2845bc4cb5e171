import { GOLD } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { MailItem } from "#proto/gen/messages";
import { sendMail } from "../../server/features/mail";
import type { SamplePlayers } from "../sampleGame";

const DAY = 86_400;
/** A letter of yesterday. */
const letter = (more: Partial<MailItem> = {}) => {
  const sendTime = getModel("UserModel").getServerTime() - DAY;
  const mailData = {
    uid: 1,
    id: 1,
    type: 1,
    status: 0,
    sendTime,
    expire: sendTime + 30 * DAY,
    top: 0,
    duration: 0,
    attach: [
      { id: GOLD, count: 5000 },
      { id: 103105, count: 10 },
    ],
    title: "",
    content: "",
    sender: "",
    param: ["Emperor Egg"],
    ...more,
  };
  return { mailData };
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
  MailDetailDialog: () => letter(),
  "MailDetailDialog:greeting": () => ({ ...letter(), greets: true }),
  "MailDetailDialog:kept": () => letter({ id: 5, attach: [], param: ["1×5000,2×300,103105×10"] }),
  MailView: letters,
  "MailView:full": letters,
} satisfies Samples;

export const players: SamplePlayers = {
  "MailView:empty": ({ own }) => Object.assign(own, { mails: [], mailWelcome: true, firstVehicle: true }),
  "MailView:full"(call) {
    for (let i = 1; i <= 40; i++) sendMail(call, 0, { title: "隔壁老板送来一盘饺子" }, i % 3 ? [[1, 1000 * i]] : []);
  },
};
