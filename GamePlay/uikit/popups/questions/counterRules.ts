// How many more uses the player can get of something limited.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { purchaseCost } from "#shared/itemRules";
import { talentValue } from "#shared/talentValue";

export interface Left {
  left: number;
  of: number;
}
export const leftText = ({ left, of }: Left): string => format(I18N("次数 {0}/{1}"), Math.max(left, 0), of);

export interface Counter {
  /** Uses left now: free, bought and from videos, less those made. */
  uses: number;
  ads: Left;
  purchases: Left;
  /** Diamonds for the next purchase. */
  price: number;
}

export function counterOf(id: number, talentType?: number): Counter {
  const row = tab.reflashBuy[id]!;
  const { times = 0, buyTimes = 0 } = getModel("RefreshModel").getDataByRefreshId(id) ?? {};
  const adId = row.ggsd ?? 0;
  const watched = getModel("UserModel").getWatchAdvTimes(adId);
  const videos = getModel("AdvertiseModel");
  const ads = videos.isOffered(adId) ? videos.getAdMaxTimes(adId) : 0;
  const most = row.time + (talentType ? talentValue(talentType) : 0);
  return {
    uses: row.time_free + buyTimes + watched - times,
    ads: { left: ads - watched, of: ads },
    purchases: { left: most - buyTimes, of: most },
    price: purchaseCost(row.cost, buyTimes, 1)[0],
  };
}

const SPEED_TALENT = 4;
const SPEED_UP = 2;
/** The speed-up of battles has a count of its own. */
export function speedUps(): { free: Left; purchases: Left; price: number } {
  const row = tab.reflashBuy[SPEED_UP]!;
  const { free = 0, diamond = 0 } = getModel("BattleModel").getAutoBattle();
  const most = row.time + talentValue(SPEED_TALENT);
  return {
    free: { left: row.time_free - free, of: row.time_free },
    purchases: { left: most - diamond, of: most },
    price: purchaseCost(row.cost, diamond, 1)[0],
  };
}
