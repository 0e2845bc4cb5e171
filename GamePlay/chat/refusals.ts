/*
 * Turns the code of a refused chat line into the sentence its sender reads; two codes for writing
 * too often share one text, and a code without an entry gets a general request to try again.
 */
import { I18N } from "#main/text";
import { type ChatResult, CommonOpCode, IMErrorCode } from "./im/result";

const TOO_SOON = "您的输入过于频繁，请稍后再输入";
const reasons: { [code: number]: string } = {
  [CommonOpCode.YiDunDetectSpam]: "您输入的内容不合适或含有敏感词",
  [CommonOpCode.ExceedRateLimit]: TOO_SOON,
  [IMErrorCode.ChatLimit_Time]: TOO_SOON,
  [CommonOpCode.BlockedByOther]: "对方暂时不想收到您的消息",
  [CommonOpCode.NotInChannel]: "您不在这个频道里了",
  [CommonOpCode.ContentEmpty]: "您输入的内容无意义，请检查后重新输入",
  [IMErrorCode.ChatLimit_Length]: "这句话太长了，分两句说吧",
};
/** What the player reads of a line that nobody hears. */
export const whyRefused = ({ errCode }: ChatResult): string => I18N(reasons[errCode] ?? "这句话没有送到，请再试一次");
