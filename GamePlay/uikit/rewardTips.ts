// Lines that float by: what the player just got, without stopping the game.
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { rich, row, sprite, type Ui } from "#engine/prefab";
import { screen } from "#engine/screen";
import { textStyle } from "#engine/textStyles";
import { tween } from "#engine/tween";
import { removeObject } from "#main/lists";
import { ScheduleManager } from "#main/ScheduleManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { getItemCfg, qualityOf } from "#shared/itemRows";
import { itemPicture } from "./icons/itemLook";
import { itemName } from "./itemName";
import { fitPicture } from "./pieces/fitPicture";
import { TweenUtils } from "./TweenUtils";

const ICON = 52;
const WIDEST = 560;
const line = row(
  { pic: "tex/ui/panel/slip", h: 68, pad: 30, gap: 12 },
  { icon: sprite(""), text: rich("", { style: "heading", fit: "shrink" }) },
);
interface Line {
  node: Node;
  ui: Ui<typeof line>;
  moving: boolean;
}
const PITCH = 80;
/** The first line's height above the middle of the screen, and the room for the bar at its upper edge. */
const first = () => 0.15 * screen.h;
const BAR = 136;
const mostLines = () => 1 + Math.floor((screen.h / 2 - BAR - first()) / PITCH);
const QUICK = 0.1;
const STAY = 0.9;

const free: Line[] = [];
const shown: Line[] = [];

function make(): Line {
  const ui: Record<string, Component> = {};
  const node = build(line.d, ui);
  ViewManager.Instance().layers.TipLayer.add(node, 2);
  const made = { node, ui: ui as unknown as Line["ui"], moving: false };
  node.atEnd(() => {
    for (const lines of [free, shown]) removeObject(lines, made);
  });
  return made;
}

function float(place: number, icon: string, text: string): void {
  const l = free.pop() ?? make();
  l.ui.icon.pic = icon;
  fitPicture(l.ui.icon, ICON);
  l.ui.text.text = text;
  l.ui.text.node.replace({ w: l.ui.text.size(WIDEST)[0] });
  l.node.visible = true;
  l.node.setPositionXY(0, first() + PITCH * place);
  l.node.scale = 0.1;
  shown.push(l);
  tween(l.node)
    .to(QUICK, { scale: 1 })
    .delay(STAY)
    .to(QUICK, { scale: 0.2 })
    .call(() => {
      l.node.visible = false;
      shown.splice(shown.indexOf(l), 1);
      free.push(l);
    })
    .start();
}

type Gains = readonly { id: number; count: number }[];
/** A screen that can have a line of its own for what floats by elsewhere, and that may count things in its top bar. */
interface Teller {
  tellGains?(rewards: Gains): boolean;
  topUserInfo?: { getTopNodeById(id: number): Node | undefined };
}
/** What the screen counts flies to its number. */
const COINS = 4;
function fly(id: number, place: number): void {
  const number = (ViewManager.Instance().top as Teller | undefined)?.topUserInfo?.getTopNodeById(id);
  const from = { x: 0, y: first() + PITCH * place };
  if (number)
    TweenUtils.flyEffect(ViewManager.Instance().layers.TipLayer, itemPicture(id), number.toWorld(), from, COINS);
}
/** What comes while something else has the whole screen. */
let held: Gains[] | undefined;
/** Until what it gives runs, nothing floats by; then all of it does, one kind once. */
export function holdRewardTips(): () => void {
  const own: Gains[] = [];
  held ??= own;
  return () => {
    if (held !== own) return;
    held = undefined;
    const counts = new Map<number, number>();
    for (const { id, count } of own.flat()) counts.set(id, (counts.get(id) ?? 0) + count);
    if (counts.size) ShowRewardTips([...counts].map(([id, count]) => ({ id, count })));
  };
}
/** Once nothing floats by any more. */
export function afterRewardTips(owner: object, then: () => void): void {
  if (!shown.length) return then();
  ScheduleManager.Instance().DelayCall(1000 * STAY, owner, () => afterRewardTips(owner, then), 1);
}

/** While the lines before still make room, further ones are left out: nobody could read them. */
export function ShowRewardTips(rewards: Gains): void {
  const known = rewards.filter(({ id }) => getItemCfg(id));
  if (held) return void held.push(known);
  if ((ViewManager.Instance().top as Teller | undefined)?.tellGains?.(known)) return;
  if (shown.some((l) => l.moving)) return;
  const lines = Math.min(known.length, mostLines());
  for (const l of shown) {
    l.moving = true;
    tween(l.node)
      .by(QUICK, { y: PITCH * lines })
      .call(() => {
        l.moving = false;
      })
      .start();
  }
  const named = known.length > lines ? known.slice(0, lines - 1) : known;
  for (const [i, { id, count }] of named.entries()) {
    const { fill } = textStyle(`q${qualityOf(getItemCfg(id)!) as 1}`);
    const what = `<color=${fill}>${itemName(id)} ×${count}</color>`;
    float(i, itemPicture(id), format(I18N("获得 {0}"), what));
    fly(id, i);
  }
  const more = known.length - named.length;
  if (more) float(named.length, "tex/ui/icon/gift", format(I18N("还有{0}样好东西"), more));
}
