// What a letter says. The game's own letters have keys of texts; those that people wrote carry their words.
import { tab } from "#content/tab";
import { escapeText } from "#engine/text";
import { Lang } from "#main/text";
import type { MailItem } from "#proto/gen/messages";
import { itemName } from "#uikit/itemName";
import { shortNumber } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";

const own = (mail: MailItem, part: "title" | "content" | "sender"): string =>
  mail[part] || Lang(tab.mail[mail.id]?.[part] ?? "");

/** "1×500,3×20", each on a line of its own. */
const named = (items: string): string =>
  items
    .split(",")
    .map((item) => item.split("×").map(Number) as [number, number])
    .map(([id, count]) => `${itemName(id)} ×${shortNumber(count)}`)
    .join("\n");

/** `shown`: how what is filled in, such as names, stands in the text. */
const filled = (mail: MailItem, part: "title" | "content", shown: (value: string) => string): string =>
  // From the last to the first: "param1" is also how "param10" begins.
  mail.param.reduceRight(
    (text, value, i) =>
      text.replace(`param${i + 1}`, () => shown(tab.mail[mail.id]?.lists ? named(value) : playerName(value))),
    own(mail, part),
  );

export const mailTitle = (mail: MailItem): string => filled(mail, "title", (value) => value);
export const mailSender = (mail: MailItem): string => own(mail, "sender");
export const mailDuration = (mail: MailItem): number => mail.duration || (tab.mail[mail.id]?.duration ?? 0);
/** With markup; what is filled in has none. */
export const mailContent = (mail: MailItem): string => filled(mail, "content", escapeText);
