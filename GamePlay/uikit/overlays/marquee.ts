// News that run over the screens which want them.
import type { AnyView } from "#main/BaseView";
import { Class } from "#main/registry";
import { ViewManager } from "#main/ViewManager";

interface Band extends AnyView {
  initData(): void;
  showNoticeBg(on: boolean): void;
  changeNoticePos(offset: [number, number]): void;
}
let band: Band | undefined;
let asked = false;
/** Of the screen that is on top now. */
let wanted: [show: boolean, offset: [number, number]] = [false, [0, 0]];

export function activeNotice(show: boolean, offset: [number, number]): void {
  wanted = [show, offset];
  if (band) return apply();
  if (!show || asked || !Class.has("NoticeLayer")) return;
  asked = true;
  const views = ViewManager.Instance();
  views.CreatePanelLayer("common", "NoticeLayer", (layer: Band) => {
    band = layer;
    views.layers.NoticeLayer.add(layer.rootNode);
    layer.onBuilt = () => {
      layer.initData();
      apply();
    };
  });
}
function apply(): void {
  const [show, offset] = wanted;
  band!.showNoticeBg(show);
  if (show) band!.changeNoticePos(offset);
}
