import { getModel } from "#main/ModelManager";
import type { ActLayerInitData, Run } from "./pages";

/** What the page of a run is opened with when it stands alone. */
export const samplePage = (openId: number) => (): ActLayerInitData => {
  const actData = getModel("ActivityModel").getOpenByOpenId(openId) as Run;
  const { actId, acType } = actData;
  return { openId, actId, acType, actData, parentView: { refreshRedPoint() {} } as ActLayerInitData["parentView"] };
};
