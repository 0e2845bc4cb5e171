import { getModel } from "#main/ModelManager";
import { TabsView } from "./TabsView";

/** Little things for whoever comes by. */
export class ActivityWelfareView extends TabsView {
  protected listed = () => getModel("ActivityModel").getTreats();
}
