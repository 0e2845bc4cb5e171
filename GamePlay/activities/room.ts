// The room of all pages: a wall, and below its `edge` a table with a cloth.
import type { Place } from "#engine/data";
import { label, row, sprite } from "#engine/prefab";
import type { Label } from "#engine/text";
import type { AnyView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { DateTool } from "#shared/DateTool";
import type { ActLayerInitData } from "./pages";

/** `lit`: the middle of the light on the wall. */
export const room = (edge: number, [x, y]: readonly [x: number, y: number]) => ({
  _wall: sprite("tex/event/wall", { left: 0, right: 0, top: 0, h: edge, tiled: true }),
  _light: sprite("tex/event/light", { left: x - 230, top: y - 230 }),
  _cloth: sprite("tex/event/cloth", { left: 0, right: 0, top: edge, bottom: 0, tiled: true }),
  _edge: sprite("tex/event/edge", { left: 0, right: 0, top: edge - 11 }),
});

export const timeLeft = (o: Place = {}) =>
  row(
    { pic: "tex/ui/pill/chip", h: 48, pad: 16, gap: 8, ...o },
    { _clock: sprite("tex/ui/icon/clock", { w: 34, h: 34 }), time: label("", "chip") },
  );
/** What lasts longer than these seconds has no clock. */
const LONG = 99 * 86_400;
const DAYS = 5;
export function tellTime(openId: number, time: Label): void {
  const { endT = 0 } = getModel("ActivityModel").getOpenByOpenId(openId) ?? {};
  const left = DateTool.secondsTo(endT);
  time.node.parent!.visible = left < LONG;
  time.text = DateTool.getTiming(left, DAYS);
}
/** Keeps a clock true for as long as the page is there. */
export function countDown(page: AnyView, { openId }: ActLayerInitData, time: Label): void {
  tellTime(openId, time);
  page.delayCall(1000, () => tellTime(openId, time));
}
