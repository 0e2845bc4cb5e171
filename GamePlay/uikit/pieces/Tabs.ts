import { build, Piece } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Box } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { tabParts } from "../pieces";
import type { RedDot } from "./small";

/** One of several is chosen; choosing again does nothing. */
export class Tabs extends Piece {
  changed: ((index: number) => void) | undefined;
  /** Asked before a tap changes the tab; false leaves it (and has said why). */
  allowed: ((index: number) => boolean) | undefined;
  private readonly tabs: { tile: Box; name: Label; red: RedDot }[] = [];
  private at = -1;

  override ready(): void {
    const { names = [], look = "top" } = this.node.place!;
    const track = this.node.kids[0]!;
    (names as string[]).forEach((name, i) => {
      const ui: Record<string, Component> = {};
      track.add(build(tabParts(look, name).d, ui));
      const tab = ui as unknown as (typeof this.tabs)[number];
      tab.tile.onTap(() => i !== this.at && (this.allowed?.(i) ?? true) && this.choose(i));
      this.tabs.push(tab);
    });
    this.at = 0;
    this.draw();
  }
  get chosen(): number {
    return this.at;
  }
  choose(i: number): void {
    this.at = i;
    this.draw();
    this.changed?.(i);
  }
  red(i: number, n: boolean | number): void {
    this.tabs[i]?.red.show(n);
  }

  private draw(): void {
    const top = this.node.place!.look === "top";
    this.tabs.forEach(({ tile, name }, i) => {
      const on = i === this.at;
      if (top) tile.pic = on ? "tex/ui/tab/tile" : "";
      else tile.pic = on ? "tex/ui/tab/subOn" : "tex/ui/tab/sub";
      name.style = top ? (on ? "tabOn" : "tab") : on ? "subTabOn" : "tab";
      tile.node.replace({ h: top ? 56 : on ? 92 : 76 });
    });
  }
}
