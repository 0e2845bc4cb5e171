// How much minors may pay: the law sets it, and the platform says who is one.
import { I18N } from "#main/text";

/** Amounts in hundredths of a yuan. */
export interface Survey {
  /** 0: nobody may pay. */
  allow_charge: number;
  /** 0: a minor. */
  is_adult: number;
  /** At once, in a month, and already in this one. */
  pay_limit: number;
  month_pay_limit: number;
  month_amount: number;
}

const LAW = "根据国家新闻出版署《关于防止未成年人沉迷网络游戏的通知》要求，";
const UNDER_8 = "网络游戏企业不得为未满8周岁的用户提供游戏付费服务。";
const UNDER_16 = "8周岁以上未满16周岁的用户，单次充值金额不得超过50元人民币，每月充值金额累计不得超过200元人民币。";
const UNDER_18 = "16周岁以上未满18周岁的用户，单次充值金额不得超过100元人民币，每月充值金额累计不得超过400元人民币。";
const AT_ONCE = "您本次充值金额已达到单次充值限制,充值失败。";
const IN_MONTH = "您本月充值金额已达到当月充值限制,充值失败。";
const TOO_MUCH = "您本次充值将要触发当月累计充值限制,充值失败。";

/** Whose limit that is; unknown ones hear of both. */
const ages: { [limit: number]: readonly string[] } = {
  5000: [UNDER_16],
  10000: [UNDER_18],
  20000: [UNDER_16],
  40000: [UNDER_18],
};
const told = (limit: number, why: string): string => said(LAW, ...(ages[limit] ?? [UNDER_16, UNDER_18]), why);
const said = (...texts: string[]): string => texts.map((text) => I18N(text)).join("");

/** Why this player can't pay so many yuan now; nothing when they can. */
export function whyNotPay(survey: Survey, yuan: number): string | undefined {
  const { allow_charge, is_adult, pay_limit, month_pay_limit, month_amount } = survey;
  if (!allow_charge) return month_amount >= month_pay_limit ? told(month_pay_limit, IN_MONTH) : said(LAW, UNDER_8);
  if (is_adult) return undefined;
  if (100 * yuan >= pay_limit) return told(pay_limit, AT_ONCE);
  return month_amount + 100 * yuan > month_pay_limit ? told(month_pay_limit, TOO_MUCH) : undefined;
}
