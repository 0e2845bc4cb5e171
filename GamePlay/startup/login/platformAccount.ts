// Who plays, as their platform knows them.

import { log } from "#engine/log";
import { platform } from "#engine/platform";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { AccountType } from "#main/sdk/account/AccountBase";
import { emCacheAdType, SdkAdManager } from "#main/sdk/ads/SdkAdManager";
import { consent } from "#main/sdk/consent";
import { SystemInfo } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { I18N } from "#main/text";
import { inTime, Told } from "../persist";
import type { Account } from "./lobby";

const LAST_TYPE = "LOGIN_TYPE";
/** Seconds until what was paid for and never confirmed is looked after. */
const OPEN_ORDERS = 3;
/** In milliseconds. In apps some ways to sign in ask for a name and a password. */
const PATIENCE = { wechat: 15_000, app: 120_000 };

/** Apps: the way to sign in that was used last; at first one that asks nothing. */
export const lastType = (): AccountType =>
  Object.values(AccountType).find((type) => type === platform.storage.get(LAST_TYPE)) ?? AccountType.HwGuest;
export const keepType = (type: AccountType): unknown => platform.storage.set(LAST_TYPE, type);

/** Nothing where the device itself, or a typed name, is the account. */
export async function platformAccount(type?: AccountType): Promise<Account | undefined> {
  const { account } = SdkManager.getInstance();
  if (!account || !SystemInfo.loginUrl || Const.PLATFORM_IS_BROWSER) return undefined;
  const [kind, patience] = Const.PLATFORM_IS_WECHAT
    ? [AccountType.WeChatGmae, PATIENCE.wechat]
    : [type ?? lastType(), PATIENCE.app];
  try {
    const { userId, token } = await inTime(account.login(kind), patience);
    return { userId: String(userId), token };
  } catch (e) {
    throw e instanceof Told ? e : new Told(I18N("登录没有成功，请再试一次。"));
  }
}

/** What the platform knows about whoever has just come in. Nobody waits for it. */
export function askPlatform(): void {
  const { account, antiAddiction, pay } = SdkManager.getInstance();
  void pay?.checkCacheOrder(OPEN_ORDERS);
  const unknown = (what: string) => (e: unknown) => log("the platform does not say:", what, e);
  // Who has just said no is not asked again.
  if (Const.PLATFORM_IS_WECHAT && !consent.refused) account?.getUserInfo(false).catch(unknown("name and picture"));
  if (!Const.PLATFORM_IS_APP) return;
  antiAddiction
    ?.GetSurveyInfo()
    .then((survey) => getModel("RechargeModel").setSdkData(survey))
    .catch(unknown("age"));
  SdkAdManager.getInstance().cacheAds(emCacheAdType.Reward);
}
