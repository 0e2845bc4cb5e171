import { tab } from "#content/tab";
import { HttpUtils } from "#net/HttpUtils";
import { GameConfig } from "../../startup/GameConfig";

interface Place {
  data?: { adcode?: string };
}

/** Which area is near the player, by their address. Without somebody who knows nobody is asked. */
export function askForAdvice(advise: (area: number) => void): void {
  const { AREA_ADVICE_URL } = GameConfig;
  if (!AREA_ADVICE_URL) return;
  const hear = ({ data }: Place) => {
    const area = tab.ipRcmd[Number(String(data?.adcode).slice(0, 2))]?.recommend;
    if (area) advise(area);
  };
  HttpUtils.getData<Place>(AREA_ADVICE_URL, hear, undefined, false);
}
