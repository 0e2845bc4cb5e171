import { build, Piece } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { AudioManager } from "#main/AudioManager";
import { type SideTab, sideTabParts, tabParts } from "../parts/tabs";

const FADED = 110;
type TabUi = Ui<ReturnType<typeof tabParts>>;

/** One of several is chosen; choosing again does nothing. */
abstract class Choice<T extends TabUi> extends Piece {
  changed: ((index: number) => void) | undefined;
  /** Asked before a tap changes the tab; false leaves it (and has said why). */
  allowed: ((index: number) => boolean) | undefined;
  protected readonly tabs: T[] = [];
  private at = 0;

  protected make(holder: Node, parts: { d: Parameters<typeof build>[0] }[]): void {
    for (const [i, part] of parts.entries()) {
      const ui: Record<string, Component> = {};
      holder.add(build(part.d, ui));
      const tab = ui as unknown as T;
      tab.tile.node.ignoreSound = true;
      tab.tile.onTap(() => this.tapped(i));
      this.tabs.push(tab);
    }
    this.drawAll();
  }
  private tapped(i: number): void {
    if (i === this.at) return;
    const allowed = this.allowed?.(i) ?? true;
    AudioManager.playSound(allowed ? "sound/tab" : "sound/refuse");
    if (allowed) this.choose(i);
  }
  private drawAll(): void {
    for (const [i, tab] of this.tabs.entries()) this.draw(tab, i === this.at);
  }
  protected abstract draw(tab: T, on: boolean): void;

  get chosen(): number {
    return this.at;
  }
  choose(i: number): void {
    this.at = i;
    this.drawAll();
    this.changed?.(i);
  }
  /** Hidden tabs keep their number. */
  showTab(i: number, on: boolean): void {
    const tab = this.tabs[i]?.tile.node.parent;
    if (tab) tab.visible = on;
  }
  /** What is tapped. */
  tabNode(i: number): Node | undefined {
    return this.tabs[i]?.tile.node;
  }
  /** Not open yet: `allowed` says why. */
  lock(i: number, on = true): void {
    const tab = this.tabs[i];
    if (tab) tab.name.node.opacity = on ? FADED : 255;
  }
  /** For names that are not always the same. */
  rename(i: number, name: string): void {
    const tab = this.tabs[i];
    if (tab) tab.name.text = name;
  }
  red(i: number, n: boolean | number): void {
    this.tabs[i]?.red.show(n);
  }
}

export class Tabs extends Choice<TabUi> {
  override ready(): void {
    const { names, look, icons } = this.node.place!;
    this.make(
      this.node.kids[0]!,
      names.map((name: string, i: number) => tabParts(look, name, icons?.[i])),
    );
  }
  protected draw({ tile, name, icon }: TabUi, on: boolean): void {
    const { look, icons } = this.node.place!;
    if (look === "top") {
      tile.pic = on ? "tex/ui/tab/tile" : "";
      name.style = on ? "tabOn" : "tab";
    } else {
      tile.pic = on ? "tex/ui/tab/subOn" : "tex/ui/tab/sub";
      const more = icons ? 8 : 0;
      tile.node.replace({ h: (on ? 92 : 76) + more, y: on ? 4 : 0 });
      icon.node.scale = on ? 1.2 : 1;
      name.style = on ? "subTabOn" : "tab";
    }
  }
}

type SideTabUi = Ui<ReturnType<typeof sideTabParts>>;
export class SideTabs extends Choice<SideTabUi> {
  override ready(): void {
    this.make(
      this.node,
      this.node.place!.tabs.map((tab: SideTab) => sideTabParts(tab)),
    );
  }
  protected draw({ tile, name, icon }: SideTabUi, on: boolean): void {
    tile.pic = on ? "tex/ui/tab/sideOn" : "tex/ui/tab/side";
    tile.node.replace(on ? { left: 0, w: 136, h: 120 } : { left: 6, w: 120, h: 112 });
    name.style = on ? "sideTabOn" : "sideTab";
    icon.node.scale = on ? 1.15 : 1;
  }
}
