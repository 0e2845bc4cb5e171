import type { AnyView } from "#main/BaseView";
import { addLayer, Z } from "../main/layers";
import type { TopUserInfo } from "./TopUserInfo";

/** Gives a screen its top bar, as its getTopNodeData says. */
export function createTopBar(view: AnyView, record: object | null): void {
  if (!record) return;
  const made = (bar: TopUserInfo) => {
    view.topUserInfo = bar;
  };
  addLayer(view, ["mainView", "TopUserInfo"], Z.top, made, record);
}
