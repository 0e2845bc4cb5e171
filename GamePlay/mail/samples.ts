import type { Samples } from "#main/BaseView";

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
    { id: 1, count: 5000 },
    { id: 103105, count: 10 },
  ],
  title: "",
  content: "",
  sender: "",
  param: ["<b>&Co"],
};

export default { MailDetailDialog: { mailData } } satisfies Samples;
