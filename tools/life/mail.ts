import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

export default {
  door: "mail",
  visit() {
    const mail = getModel("MailModel");
    if (!mail.getUnreadCount()) return;
    for (const type of [1, 2]) {
      ask("MailServer", "Take", { type });
      ask("MailServer", "Read", { type });
    }
  },
} satisfies Habit;
