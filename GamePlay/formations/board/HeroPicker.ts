import { Piece } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Names, Ui } from "#engine/prefab";
import { textStyle } from "#engine/textStyles";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { findHeroes } from "#shared/findHeroes";
import { HeroesUtils } from "#shared/HeroesUtils";
import { faceLook } from "#uikit/icons/faceLook";
import { shortNumber } from "#uikit/numbers";
import { showHealth } from "../../exploration/health";
import { ALL, campTabLook, campTabs, isOfCamp } from "../../heroes/campTabs";
import type { heroCell, heroPickerKids } from "./pickerParts";

/** Where the tick is on a face: below the word, if there is one. */
const [TICK, BELOW_WORD] = [-10, 20];
export interface PickLook {
  seated?: boolean;
  /** Waits for a place. */
  chosen?: boolean;
  power?: number;
  /** Cannot be used here. */
  dark?: boolean;
  /** A short word on the face. */
  mark?: { text: string; color?: "green" | "red" | "purple" | "blue" };
  /** What is left of the hero's health, 0 to 1. */
  hp?: number;
  /** In place of the player's own. */
  star?: number;
}
/** A tab, after those of the camps, that shows something else than heroes: `page` lies over the list. */
export interface PickerPage {
  icon: string;
  page: Component;
  red?: () => boolean;
}

/** Heroes in the order in which they are given, all or those of one camp. */
export class HeroPicker extends Piece<Names<ReturnType<typeof heroPickerKids>>> {
  picked: ((heroId: number) => void) | undefined;
  /** After the player has chosen another tab; with its page, if it has one. */
  turned: ((page: Component | undefined) => void) | undefined;
  /** Asked before a tap leads to a camp, with those of it; false stays. */
  mayTurn: (camp: number, heroes: readonly number[]) => boolean = () => true;

  private chosen: number | PickerPage = ALL;
  private readonly pages: PickerPage[] = [];
  private heroes: readonly number[] = [];
  private lookOf: (heroId: number) => PickLook = () => ({});

  addPage(page: PickerPage): void {
    this.pages.push(page);
  }
  show(heroes: readonly number[], lookOf: (heroId: number) => PickLook): void {
    this.heroes = heroes;
    this.lookOf = lookOf;
    this.draw();
  }
  of(camp: number): readonly number[] {
    return this.heroes.filter((id) => isOfCamp(camp, id));
  }
  private choose(to: number | PickerPage): void {
    if (to === this.chosen || (typeof to === "number" && !this.mayTurn(to, this.of(to)))) return;
    this.chosen = to;
    this.turned?.(typeof to === "number" ? undefined : to.page);
    this.draw();
    this.ui.lines.scrollTo(0);
  }

  private draw(): void {
    const { chosen } = this;
    const { tabs, lines, none } = this.ui;
    tabs.show(
      [...campTabs(), ...this.pages],
      ({ tile, icon, word, news }, to) => {
        const isCamp = typeof to === "number";
        const look = isCamp ? campTabLook(to) : { icon: to.icon, word: "" };
        tile.pic = to === chosen ? "tex/ui/tab/tile" : "";
        icon.pic = look.icon;
        word.text = look.word;
        news.show(!isCamp && !!to.red?.());
      },
      { tile: (to) => this.choose(to) },
    );
    for (const { page } of this.pages) page.visible = typeof chosen !== "number" && page === chosen.page;
    const heroes = typeof chosen === "number" ? this.of(chosen) : [];
    none.visible = typeof chosen === "number" && !heroes.length;
    if (none.visible) none.show(I18N("这里还没人上班。说不定宝箱里睡着一个。"), I18N("去拆宝箱"), findHeroes);
    lines.show(heroes, (cell, id) => this.fillCell(cell, id), { face: (id) => this.picked?.(id) });
  }
  private fillCell(cell: Ui<ReturnType<typeof heroCell>>, id: number): void {
    const { seated = false, chosen = false, power = 0, dark = false, mark, hp, star } = this.lookOf(id);
    const own = getModel("HeroesModel").getHeroDataByHeroId(id);
    cell.face.show(
      faceLook({ itemId: id, star: star ?? own?.star, skinId: own?.skinId, hideLevel: true, hangCode: 1, darkF: dark }),
    );
    cell.tick.visible = seated;
    cell.tick.node.replace({ top: mark ? BELOW_WORD : TICK });
    cell.ring.visible = chosen;
    cell.mark.visible = !!mark;
    if (mark) {
      cell.mark.pic = `tex/ui/pill/${mark.color ?? "green"}`;
      cell.markText.text = mark.text;
    }
    cell.hp.visible = hp !== undefined;
    showHealth(cell.hp, hp ?? 1);
    cell.name.text = HeroesUtils.nameOf(id);
    cell.name.color = textStyle(HeroesUtils.nameStyle(id)).fill;
    cell.strength.visible = power > 0;
    cell.power.text = shortNumber(power);
  }
}
