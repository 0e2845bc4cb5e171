// News that run over the screens which want them.
import type { AnyView } from "#main/BaseView";
import { Class } from "#main/registry";
import { ViewManager } from "#main/ViewManager";

interface Band extends AnyView {
  playNext(): void;
  showNoticeBg(on: boolean): void;
  changeNoticePos(offset: [number, number]): void;
}
let made: Band | undefined;
let asked = false;
/** Of the screen that is on top now. */
let wanted: [show: boolean, offset: [number, number]] = [false, [0, 0]];

/** It lies over all screens, and so lasts as long as the game. */
const band = (): Band | undefined => (made?.rootNode.isDestroying() ? undefined : made);

export function activeNotice(show: boolean, offset: [number, number]): void {
  wanted = [show, offset];
  if (band()) return apply();
  if (!show || asked || !Class.has("NoticeLayer")) return;
  asked = true;
  const views = ViewManager.Instance();
  views.CreatePanelLayer("common", "NoticeLayer", (layer: Band) => {
    made = layer;
    asked = false;
    views.layers.NoticeLayer.add(layer.rootNode);
    layer.onBuilt = apply;
  });
}
function apply(): void {
  const [show, offset] = wanted;
  made!.showNoticeBg(show);
  if (show) made!.changeNoticePos(offset);
}
/** There is something new to tell. */
export const playNotices = (): void => band()?.playNext();
