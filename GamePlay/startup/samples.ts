/*
 * Supplies made-up data for showing the login, consent, network and server dialogs on their own,
 * with callbacks that do nothing.
 */
import type { Samples } from "#main/BaseView";

const nothing = () => {};
const entry = {
  name: "包子铺老王",
  server: "1号街",
  enter: nothing,
  chooseServer: nothing,
  chooseLanguage: nothing,
  thank: nothing,
};

/**
 * A suffix after the colon names a variant of the same view. The servers' states run from 0 to 3.
 */
export default {
  LoginView: { entry },
  "LoginView:known": { entry: { ...entry, known: true } },
  "ConsentDialog:video": { video: true },
  NetworkDialog: {
    title: "维护公告",
    desc: "店铺正在装修，马上回来。装修期间不影响打工收入，开门后会给每位店长送上一份小礼物。",
    lab1: "再看看",
    lab2: "退出",
    callback1: nothing,
    callback2: nothing,
    btnType: 2,
  },
  ChooseServerDialog: {
    groups: [
      { name: "老城区", servers: [1, 2, 3].map((id) => ({ id, name: `${id}号街`, state: id - 1, gateway: "" })) },
      { name: "新城区", servers: [{ id: 11, name: "美食广场东门外的一条长长的街", state: 3, gateway: "" }] },
    ],
    roles: [{ sid: 2, name: "包子铺老王", power: 123_456_789, lastLogin: 0 }],
  },
} satisfies Samples;
