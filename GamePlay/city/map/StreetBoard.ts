/*
 * Draws one street either as a row of houses or, while it is locked, as a building site. Each draw
 * asks the model whether the street is open and passes that on to the houses and the site; the
 * crew is drawn only on boards made for it. Towers and workers are kept between draws and used
 * again. The height that a board reports follows from its last draw, so draw first and ask
 * afterwards.
 */
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { heroPicture } from "#uikit/icons/heroPicture";
import { figure } from "#uikit/pieces";
import type { Figure } from "#uikit/pieces/Figure";
import { HouseTower } from "./HouseTower";

/** Heights over the lower edge of the board: its middle, the houses behind, the crew in front. */
const [MIDDLE, HOUSES, CREW] = [83, 92, 118];
const worker = figure({ w: 150, h: 164 });
const PITCH = 234;
/** With a fourth house they stand closer. */
const [CLOSE, SMALLER] = [182, 0.78];
/**
 * The least that is reckoned for roofs: a board without houses still reports 92 + 150 = 242.
 */
const TALL = 150;
const BUILDER = 360;
/** Between the houses, the first in front of the middle. */
const crewAt = [118, -118, 262, -262, 0];

/** A street on its board: houses, whoever works there, or the site on which it will stand. */
export class StreetBoard {
  readonly node: Node;
  private readonly ground: Sprite;
  private readonly trees: Node;
  private readonly site: Node;
  private readonly crew: Node;
  private readonly workers: Figure[] = [];
  private readonly towers = new Map<number, HouseTower>();
  private readonly model = getModel("CityBuildModel");

  constructor(
    parent: Node,
    private readonly withCrew: boolean,
    private readonly tapped?: (house: number) => void,
  ) {
    this.node = parent.add(new Node("street"));
    this.ground = new Sprite(this.node.add(new Node("ground")));
    this.ground.node.y = MIDDLE;
    this.trees = this.node.add(new Node("trees"));
    // The trees stand at 123 and -123, just beyond the midpoints (117) between the houses in a row
    // of three.
    for (const x of [-PITCH / 2 - 6, PITCH / 2 + 6]) this.put(this.trees, "tex/city/tree", x, HOUSES + 50, 0.8);
    this.site = this.node.add(new Node("site"));
    this.crew = this.node.add(new Node("crew"));
    // Towers join the street node later than the crew does, so the crew needs a higher z to stay
    // in front of them.
    this.crew.z = 2;
  }
  private put(layer: Node, pic: string, x: number, y: number, scale = 1): Node {
    const node = layer.add(new Node());
    new Sprite(node, { t: "sprite", pic });
    node.setPositionXY(x, y);
    node.scale = scale;
    return node;
  }

  towerOf(house: number): HouseTower | undefined {
    return this.towers.get(house);
  }
  /** The height of its highest roof, or of whoever builds there. */
  get height(): number {
    // A site with more than the fence on it also has the digger, which needs more room.
    if (this.site.visible && this.site.kids.length > 1) return BUILDER;
    // Towers report their height unscaled, hence the factor. A house with three seen floors is 84
    // + 44 * 5 = 304 high; in a close row it counts 0.78 * 304, about 237, over the base of 92.
    return HOUSES + Math.max(TALL, ...[...this.towers.values()].map(({ node, height }) => node.scale * height));
  }

  /** `isNext`: the one that is being built now. */
  draw(street: number, isNext = false): void {
    const { model } = this;
    const [isOpen] = model.checkStreetUnlock(street);
    this.ground.pic = isOpen ? `tex/city/street/${street}` : "tex/city/site";
    this.trees.visible = isOpen;
    this.showHouses(street, isOpen);
    this.showSite(isOpen, isNext);
    // Empty posts come as 0 and are dropped, so the heroes close ranks: 5, 0, 7 fill the first two
    // places.
    if (this.withCrew) this.showCrew(model.getRegionUseHeros(street).filter((id) => id));
  }
  private showHouses(street: number, isOpen: boolean): void {
    // A locked street has no houses here, so the loop below clears away any towers it had.
    const houses = isOpen ? this.model.getRegionFacs(this.model.getRegionIdByStreetId(street)) : [];
    for (const [house, tower] of this.towers)
      if (!houses.includes(house)) {
        tower.node.destroy();
        this.towers.delete(house);
      }
    const isClose = houses.length > 3;
    for (const [i, house] of houses.entries()) {
      // An existing tower is kept because it remembers what it shows and leaves its moves alone if
      // nothing has changed; a new one would lose that.
      let tower = this.towers.get(house);
      if (!tower) {
        this.towers.set(house, (tower = new HouseTower(this.node)));
        if (this.tapped) tower.node.tap = () => this.tapped!(house);
      }
      // Centers the row on the board: three houses stand at -234, 0 and 234, four at -273, -91, 91
      // and 273.
      tower.node.setPositionXY((i - (houses.length - 1) / 2) * (isClose ? CLOSE : PITCH), HOUSES);
      tower.node.scale = isClose ? SMALLER : 1;
      const things = this.model.getUnLockThings(street, house);
      tower.draw(things, this.model.getFacLv(street, house));
    }
  }
  private showSite(isOpen: boolean, isNext: boolean): void {
    const { site } = this;
    site.visible = !isOpen;
    // The site is furnished once; without this check each draw would add another fence.
    if (isOpen || site.kids.length) return;
    if (isNext) {
      const digger = this.put(site, "tex/city/digger", 40, HOUSES + 140, 0.8);
      tween(digger)
        .repeat(Number.POSITIVE_INFINITY, (t) =>
          t.to(0.6, { angle: -1.5 }, "sineInOut").to(0.6, { angle: 1 }, "sineInOut"),
        )
        .start();
    }
    this.put(site, "tex/city/fence", 0, 52);
  }
  private showCrew(heroes: readonly number[]): void {
    const { crew, workers } = this;
    // Workers are only ever added. Those beyond the present number of heroes are hidden below and
    // wait for a later draw.
    while (workers.length < heroes.length) {
      const ui: { who?: Component } = {};
      crew.add(build({ ...worker.d, n: "who" }, ui as Record<string, Component>));
      workers.push(ui.who as Figure);
    }
    for (const [i, who] of workers.entries()) {
      const id = heroes[i];
      who.visible = id !== undefined;
      if (id === undefined) continue;
      who.show(heroPicture(id));
      // There are five places; a sixth hero would share the first one, at 118.
      who.node.setPositionXY(crewAt[i % crewAt.length]!, CREW);
    }
  }
  /** All houses at once, a little one after the other. */
  dropAll(): void {
    for (const tower of this.towers.values()) tower.drop();
  }
  /** Everybody jumps for joy. */
  cheer(): void {
    // Each jumps 0.06 seconds after the one before, and goes down as far as up, so they end where
    // they stood.
    for (const [i, node] of this.crew.kids.entries())
      tween(node)
        .delay(0.06 * i)
        .by(0.14, { y: 26 }, "quadOut")
        .by(0.14, { y: -26 }, "quadIn")
        .start();
  }
}
