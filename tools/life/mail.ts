/*
 * Fetches all mail into the model, then takes and reads it for both types. The fetch must come
 * first, since the lists of what is open are made from the model.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

export default {
  door: "mail",
  visit() {
    const mail = getModel("MailModel");
    ask("MailServer", "GetAll", {}, ({ mails }) => mail.setMailData(mails));
    for (const type of [1, 2]) {
      const [toTake, toRead] =
        type === 1 ? [mail.getNoGetMapS(), mail.getNoReadMapS()] : [mail.getNoGetMapN(), mail.getNoReadMapN()];
      // An empty list sends no request.
      if (toTake.size) ask("MailServer", "Take", { all: true, type });
      if (toRead.size) ask("MailServer", "Read", { all: true, type });
    }
  },
} satisfies Habit;
