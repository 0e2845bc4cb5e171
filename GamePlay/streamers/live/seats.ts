// Shows who has a seat, and what they bring today.
import type { Picture } from "#content/pictures.gen";
import { SEAT_STREAMERS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { Several } from "#uikit/pieces/Several";
import { plateOf } from "../page/words";
import { VtuberUtils } from "../VtuberUtils";
import type { LiveSeat } from "./LiveModel";
import type { guests, phones, plates, worth } from "./parts";

type CellOf<F extends (...args: any) => unknown> = ReturnType<F> extends { h?: Several<infer C> } ? C : never;

const nameOf = (n: number): string => format(I18N("{0}号位"), n + 1);
const streamersFor = (n: number): string => format(I18N("有{0}位主播就开"), Setting[SEAT_STREAMERS][n]);

/** In the color of a topic: how much the topics of the day make of what somebody brings. */
function showMore({ more, percent }: { more: Box; percent: Label }, id: number): void {
  const model = getModel("VtuberModel");
  const hot = tab.vtuber[id]!.tag.find((tag) => model.getTodayTags().includes(tag));
  more.visible = !!hot;
  if (!hot) return;
  more.pic = plateOf(hot);
  percent.text = `${Math.round(100 * model.caculateVtuberExtraEffectPercent(id))}%`;
}
const effectOf = (id: number): string => `+${getModel("VtuberModel").caculateVtuberLiveEffect(id)}`;
export function showWorth(cell: Ui<ReturnType<typeof worth>>, id: number): void {
  cell.effect.text = effectOf(id);
  showMore(cell, id);
}

/** Whoever stands behind the pot stands higher. */
const MIDDLE = 1;
export function showGuest(cell: CellOf<typeof guests>, { vtuber, lock }: LiveSeat, i: number): void {
  cell.who.visible = !!vtuber;
  cell.chair.visible = cell.mark.visible = !vtuber;
  cell.mark.pic = lock ? "tex/ui/mark/lock" : "tex/ui/btn/get";
  if (!vtuber) return;
  cell.who.pic = `tex/streamers/figure/${tab.vtuber[vtuber.id]!.icon}` as Picture;
  cell.who.node.replace({ top: i === MIDDLE ? 22 : 66 });
}

export function showPlate(cell: CellOf<typeof plates>, { vtuber, lock }: LiveSeat, n: number): void {
  cell.card.pic = lock ? "tex/ui/panel/inset" : "tex/ui/panel/card";
  cell.worth.visible = !!vtuber;
  cell.state.visible = !vtuber;
  if (vtuber) {
    const { name, qu } = tab.vtuber[vtuber.id]!;
    cell.name.text = Lang(name);
    cell.name.style = `q${qu as 2 | 3 | 4 | 5}`;
    return showWorth(cell, vtuber.id);
  }
  cell.name.text = nameOf(n);
  cell.name.style = "heading";
  cell.state.text = lock ? streamersFor(n) : Lang("VTUBER_EMPTY_SEAT");
}

export function showCaller(cell: CellOf<typeof phones>, { vtuber, lock }: LiveSeat, n: number): void {
  cell.case.pic = `tex/live/phone/${vtuber ? "on" : lock ? "locked" : "free"}`;
  cell.mark.visible = !vtuber;
  cell.mark.pic = lock ? "tex/ui/mark/lock" : "tex/ui/btn/get";
  cell.who.visible = cell.heat.visible = cell.more.visible = !!vtuber;
  cell.name.style = vtuber ? "tinyScene" : lock ? "tinyLight" : "tiny";
  cell.name.text = vtuber ? Lang(tab.vtuber[vtuber.id]!.name) : nameOf(n);
  if (!vtuber) return;
  cell.who.pic = VtuberUtils.getVtuberIcon(tab.vtuber[vtuber.id]!.icon);
  cell.heatText.text = effectOf(vtuber.id);
  showMore(cell, vtuber.id);
}
