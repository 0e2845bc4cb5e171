import { getModel } from "#main/ModelManager";
import { TabsView } from "./TabsView";

/** What happens on the street for a few days. */
export class NormalActView extends TabsView {
  protected listed = () => getModel("ActivityModel").getEvents();
}
