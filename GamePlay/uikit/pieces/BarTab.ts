import type { Names } from "#engine/prefab";
import type { barTabKids } from "../parts/tabs";
import { Pressable } from "./Pressable";
import { showRare } from "./rareEffects";
import type { Red } from "./small";

/** The chosen tab rises over the bar and is larger. */
const places = {
  on: { icon: { w: 80, h: 80, top: 1 }, name: { top: 80 } },
  off: { icon: { w: 72, h: 72, top: 16 }, name: { top: 84 } },
};

export class BarTab extends Pressable<Names<typeof barTabKids>> {
  show(o: {
    name: string;
    icon: string;
    chosen?: boolean;
    locked?: boolean;
    red?: Red;
    /** Light behind it: something good waits there. */
    glows?: boolean;
    /** No line to its right. */
    last?: boolean;
  }): void {
    const { ui } = this;
    const place = places[o.chosen ? "on" : "off"];
    ui.tile.visible = !!o.chosen;
    ui.line.visible = !o.chosen && !o.last;
    ui.icon.pic = o.icon;
    ui.icon.node.opacity = o.locked ? 115 : 255;
    ui.icon.node.replace(place.icon);
    ui.name.text = o.name;
    ui.name.style = o.chosen ? "barTabOn" : "barTab";
    ui.name.node.opacity = o.locked ? 160 : 255;
    ui.name.node.replace(place.name);
    ui.lock.visible = !!o.locked;
    ui.red.show(o.red ?? false);
    if (!!o.glows !== ui.glow.node.kids.length > 0) showRare(ui.glow.node, o.glows ? "halo" : undefined);
  }
}
