import { BattleSetting, tab } from "#content/tab";
import type { MapInfo } from "#content/tables/stages/mapInfo";
import type { SceneDecoration } from "#content/tables/stages/scD";
import type { StageRow } from "#content/tables/stages/stage";
import { isPictureLoaded, loadPictures } from "#engine/assets";
import { error } from "#engine/log";
import { Node } from "#engine/Node";
import { hasPicture } from "#engine/pictures";
import { Sprite } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { BattleConst } from "../../sim/BattleConst";
import { BattleMode } from "../../sim/enums";
import { degrees } from "../measures";
import { keepEffect } from "../nodes/BattleEffectSFAnimation";

/** Side of the ground's picture, which repeats itself. */
const TILE = 720;
const COLUMNS = 3;
const ROWS = 5;
/** Where the middle of the road crosses the picture, and how far its short piece is stretched: at rest, and for a dash. */
const ROAD = { x: 850, y: 1400, length: 58, dash: 71 };
/** Backgrounds with higher numbers are one still picture. */
const LAST_SCROLLING = 100;
const STILL = { w: 900, h: 1564 };
/** What a unit of the street's way counts for the spawners. */
const WAY = 9.444;
/** So far the street has come when a battle opens, so that it is furnished. */
const FURNISHED = 2600;
const STEP = 40;

/** Hue, saturation and brightness of the ground, and of what stands on it, by the tower. */
const towers: Record<string, readonly [number, number, number]> = {
  tower: [0x7d407d, 0x7d407d, 0x7d407d],
  tower1: [0x8d4481, 0x8a4084, 0x92408d],
  tower2: [0x282278, 0x147e7b, 0x254082],
  tower3: [0xe31d80, 0xd9427d, 0xd22f85],
  tower4: [0x843e7b, 0x6c6077, 0x755f77],
};

/** From here on mapInfo has a row for each mode. */
const OF_MODES = 100;
/** Where a stage takes place, or all fights of its mode: a map's row, and the number of its ground. */
export function groundOf(
  mode: BattleMode,
  stage: StageRow,
  tower?: string,
): { row: MapInfo | undefined; index: number } {
  // A fight between players may name any stage.
  const own = BattleConst.PVP.has(mode) ? undefined : stage.sc;
  const id: number | undefined = tower ? BattleSetting[`${tower}_sc`] : own;
  const row = tab.mapInfo[id ?? OF_MODES + mode] ?? (id ? undefined : tab.mapInfo[1]);
  return { row, index: row?.sc ?? id ?? 1 };
}

interface Spawner {
  readonly D: SceneDecoration;
  /** Way of the street at which the next one comes. */
  next: number;
}

/** The street: pavement that repeats itself, the road across it, and what drifts by. */
export class Background {
  /** What shows now; 0 before the first. */
  bgIndex = 0;
  /** What was asked for last; its pictures may still be on their way. */
  private wanted = 0;
  private tower: readonly number[] | undefined;

  private readonly ground: Sprite;
  private readonly still: Sprite;
  private readonly road: Sprite;
  /** Holds the decorations and moves them all at once. */
  private readonly drift: Node;
  private spawners: Spawner[] = [];
  private born = 0;

  /** Way of the ground so far, and what this step of the rules adds to it; units. */
  private x = 0;
  private y = 0;
  private stepX = 0;
  private stepY = 0;

  constructor(private readonly node: Node) {
    const ground = node.add(new Node("bg"));
    ground.setSize(COLUMNS * TILE, ROWS * TILE);
    ground.setAnchor(0, 0);
    this.ground = new Sprite(ground, { t: "sprite", tiled: true });
    this.still = new Sprite(node.add(new Node("picture")));
    const road = node.add(new Node("l"));
    road.setPositionXY(ROAD.x, ROAD.y);
    this.road = new Sprite(road);
    this.drift = node.add(new Node("drift"));
    this.place(0);
  }

  /** Takes over the ground of a stage; calls back when it shows. */
  CreateBGRender(mode: BattleMode, stage: StageRow, stageName: string | undefined, onShown: () => void): void {
    const tower = mode === BattleMode.Tower ? stageName : undefined;
    const { row, index } = groundOf(mode, stage, tower);
    this.tower = tower ? towers[tower] : undefined;
    this.wanted = index;
    this.road.node.scaleY = ROAD.length;
    if (index === this.bgIndex) {
      if (mode !== BattleMode.Mainline) this.ClearBgObjs();
      this.furnish(row?.scD);
      onShown();
      return;
    }
    const pictures = [`tex/bg/${index}/bg`, ...(index > LAST_SCROLLING ? [] : [`tex/bg/${index}/line`])];
    const arrived = () => {
      // Meanwhile another battle may have begun elsewhere, or this one may be over.
      if (index !== this.wanted || index === this.bgIndex || this.node.isDestroying()) return;
      this.show(index);
      this.furnish(row?.scD);
      onShown();
    };
    // The street of before is better than none.
    const failed = (e: unknown) => {
      error(`background ${index}`, e);
      if (index === this.wanted && !this.node.isDestroying()) onShown();
    };
    if (pictures.every((p) => isPictureLoaded(p) || !hasPicture(p))) arrived();
    else loadPictures(pictures).then(arrived, failed);
  }

  private show(index: number): void {
    this.ClearBgObjs();
    this.bgIndex = index;
    const scrolls = index <= LAST_SCROLLING;
    const picture = `tex/bg/${index}/bg`;
    this.ground.pic = scrolls ? picture : "";
    this.still.pic = scrolls ? "" : picture;
    this.road.pic = scrolls ? `tex/bg/${index}/line` : "";
    this.ground.material = this.tower ? "hsb" : "";
    this.ground.tint = this.tower?.[0] ?? 0xffffff;
    const { BG_RUN_SPEED_X: dx, BG_RUN_SPEED_Y: dy } = BattleSetting;
    this.road.node.angle = degrees(-dx, dy);
    this.still.node.scale = Math.max(screen.h / STILL.h, screen.w / STILL.w);
    this.still.node.setPositionXY(BattleConst.SceneXOffset + screen.w / 2, BattleConst.SceneYOffset + screen.h / 2);
  }

  /** The camera looks farther along it, until the next stage. */
  stretchRoad(): void {
    this.road.node.scaleY = ROAD.dash;
  }

  private furnish(rows: readonly number[] | undefined): void {
    const scrolls = this.bgIndex <= LAST_SCROLLING;
    const found = scrolls ? (rows ?? []).map((id) => tab.scD[id]).filter((D) => D !== undefined) : [];
    // Counted from the street's beginning: what another stage's street brings fits to what stands there already.
    const way = this.y * WAY;
    this.spawners = found.map((D) => ({ D, next: D.time1 + D.p1 * Math.max(Math.ceil((way - D.time1) / D.p1), 0) }));
    if (this.drift.kids.length) return;
    const { BG_RUN_SPEED_X: dx, BG_RUN_SPEED_Y: dy } = BattleSetting;
    for (let way = 0; way < FURNISHED; way += STEP) this.scroll((STEP * dx) / dy, STEP, 1);
  }

  /** The ground moves by so many units down and to the left, a share of it now. */
  scroll(dx: number, dy: number, lerp: number): void {
    this.x += this.stepX;
    this.y += this.stepY;
    this.stepX = dx;
    this.stepY = dy;
    const way = (this.y + dy) * WAY;
    for (const spawner of this.spawners) {
      if (way < spawner.next) continue;
      const { D } = spawner;
      // It has come a little way already: so walls and ropes along the street have no gaps.
      this.spawn(D, (way - spawner.next) / WAY);
      spawner.next += D.p1 + Math.floor(Math.random() * D.p2);
    }
    this.place(lerp);
    for (let i = this.drift.kids.length - 1; i >= 0; i--) {
      const thing = this.drift.kids[i]!;
      if (thing.x + this.drift.x < 0 || thing.y + this.drift.y < 0) thing.destroy();
    }
  }

  /** Shows a share of the last step. */
  place(lerp: number): void {
    const x = this.x + this.stepX * lerp;
    const y = this.y + this.stepY * lerp;
    this.drift.setPositionXY(-x, -y);
    this.ground.node.setPositionXY(-(x % TILE), -(y % TILE));
  }

  private spawn(D: SceneDecoration, late: number): void {
    const { BG_RUN_SPEED_X: dx, BG_RUN_SPEED_Y: dy } = BattleSetting;
    const x = this.x + this.stepX + D.x1 + Math.floor(Math.random() * D.dX) - (late * dx) / dy;
    const y = this.y + this.stepY + D.y1 + Math.floor(Math.random() * D.dY) - late;
    const thing = keepEffect(this.drift, D.art, x, y, 1);
    thing.angle = D.a ?? 0;
    thing.setColor(this.tower?.[D.ci ?? 1]);
    // Whatever comes later stands farther back.
    thing.z = -++this.born;
  }

  ClearBgObjs(): void {
    this.drift.deleteAllChildren();
  }
}
