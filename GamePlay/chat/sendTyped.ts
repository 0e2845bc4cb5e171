import type { EditBox } from "#engine/controls";
import type { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { checkInputValid } from "#shared/names";
import { ChatGameType } from "./channels";
import { type ChatType, convertChatTypeToChatChannel } from "./tabs";

/** ms after which the player hears that a line is still on its way. */
const LATE = 5000;
/** By the box in which they stand. */
const sending = new WeakMap<EditBox, string>();

/** What keeps a text from being sent, as far as this can be seen here. */
function fault(text: string, type: ChatType): string | undefined {
  if (!text) return "您输入的内容无意义，请检查后重新输入";
  if (!checkInputValid(text)) return "只能使用汉字，字母，数字和标点符号，请检查后重新输入";
  const busy = getModel("ChatModel").getTimeLimit(convertChatTypeToChatChannel(type)!);
  return busy ? "您的输入过于频繁，请稍后再输入" : undefined;
}

/** A line stays in its box until others have it: whoever is refused reads why, and need not type it again. */
export function sendTyped(
  view: Pick<BaseView, "delayCall" | "deleteDelayCallByKey">,
  box: EditBox,
  type: ChatType,
  tell: (why: string) => void,
  privateChannel?: string,
): void {
  const typed = box.text;
  const text = typed.trim();
  if (text && sending.get(box) === typed) return;
  const why = fault(text, type);
  if (why) return tell(I18N(why));
  sending.set(box, typed);
  view.delayCall(LATE, () => tell(I18N("线路不太好，话还在路上")), 1, "late");
  const ended = () => {
    view.deleteDelayCallByKey("late");
    sending.delete(box);
  };
  const heard = () => {
    ended();
    if (box.text !== typed) return;
    // Whoever is typing goes on.
    const { isOpen } = box;
    box.text = "";
    if (isOpen) box.open();
  };
  const refused = (why: string) => {
    ended();
    tell(why);
  };
  getModel("ChatModel").sendMsg(type, text, ChatGameType.Text, privateChannel, heard, refused);
}
