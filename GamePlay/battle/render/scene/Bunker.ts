import { BattleSetting } from "#content/tab";
import { hasAsset, isPictureLoaded, loadPictures } from "#engine/assets";
import { error } from "#engine/log";
import { Node } from "#engine/Node";
import { BattleConst } from "../../sim/BattleConst";
import { BattleMode } from "../../sim/enums";
import { inCells } from "../measures";
import { type BattleEffectSFAnimation, keepEffect } from "../nodes/BattleEffectSFAnimation";
import type { Standing } from "../nodes/BattleSortingNode";
import type { Scene } from "./Scene";

type Cell = readonly [x: number, y: number];
/** Where heroes stand on a bunker, the seats farthest back first. */
type Seats = readonly (readonly [seat: number, place: Cell])[];

const middle: Cell = [19, 30.5];
const SHADOW_OPACITY = 90;
/** Cells from a bunker's places to where the heroes' feet are. */
const FEET = 1;

const seats: Record<number, Seats> = {
  1: [],
  2: [
    [3, [16.8, 33.8]],
    [4, [21.2, 33.8]],
    [1, [16.9, 30.6]],
    [2, [21.2, 30.6]],
  ],
  3: [
    [5, [17, 34.9]],
    [3, [15.5, 33.9]],
    [6, [22.2, 31.1]],
    [1, [15.8, 31.1]],
    [2, [17.4, 29.9]],
    [4, [20.7, 29.9]],
  ],
};

/** How bunker and gun bob while they drive, in units by the wheels' picture from 1. */
const bob = [0, 0, 2, 4, 5, 6, 6, 6, 5, 4, 2, 0, 2, 4, 5, 6, 6, 6, 5, 4, 2];
const gunBob = [0, 0, -1, 1, 2, 3, 3, 2, 1, 1, -1, -1, 0, 1, 3, 4, 3, 2, 1, 1, -1];

/** How far a side's bunker stands from the middle of the field. */
interface Spot {
  at: Cell;
  /** Heroes stand in a row before it, or wider apart on it, by a row of the battle's settings. */
  places?: "POS_X" | "POS_DUEL";
}
const duel: readonly Spot[] = [
  { at: [-4, -14], places: "POS_DUEL" },
  { at: [4, 5], places: "POS_DUEL" },
];
const spots: Partial<Record<BattleMode, readonly Spot[]>> = {
  [BattleMode.Mainline]: [{ at: [0, -1] }],
  [BattleMode.CustomCenter]: [{ at: [0, -1] }],
  [BattleMode.Tower]: [{ at: [-4, -13] }],
  [BattleMode.DungeonCoin]: [{ at: [0, -14], places: "POS_X" }],
  [BattleMode.UBoss]: [{ at: [0, -14], places: "POS_X" }],
  [BattleMode.DungeonKpi]: [{ at: [0, -17], places: "POS_X" }],
  [BattleMode.CustomDiagonal]: [
    { at: [-4, -11], places: "POS_DUEL" },
    { at: [4, 8], places: "POS_DUEL" },
  ],
};
for (const mode of BattleConst.EnemyCannon) spots[mode] ??= duel;

/** 1 to 3, as it grows, or the one behind a row of heroes. */
type Kind = number | "_zyb";

/** What carries a side's gun and heroes. It stands among the figures of the field. */
export class Bunker extends Node implements Standing {
  readonly depth = 0;
  readonly footBuff = this.add(new Node("fb"));
  readonly buff = undefined;
  shadow!: BattleEffectSFAnimation;
  role!: BattleEffectSFAnimation;

  constructor(kind: Kind) {
    super("bunker");
    this.wear(kind);
  }

  wear(kind: Kind): void {
    const n = this.role?.frame ?? 1;
    this.role?.destroy();
    this.shadow?.destroy();
    const still = (name: string) => {
      const part = keepEffect(this, name, 0, 0, 1);
      part.SetPlaySpeed(0);
      part.SetFrame(n);
      return part;
    };
    this.role = still(`bunker${kind}`);
    this.shadow = still(`bs${kind}`);
    this.shadow.opacity = SHADOW_OPACITY;
  }

  /** Nobody works here yet. */
  lookForHelp(): void {
    keepEffect(this, "helpWanted", 104, 52, 1);
    keepEffect(this, "tips", -112, 66, 1);
  }
  /** The wheels' picture, from 1. */
  SetFrame(n: number): void {
    if (this.role.frame === n) return;
    this.role.SetFrame(n);
    this.shadow.SetFrame(n);
  }
}

/** The bunkers of both sides. */
export class Bunkers {
  /** By camp. */
  readonly all: (Bunker | undefined)[] = [];
  /** What each showed last, by camp. */
  private readonly kinds: Kind[] = [];
  private frame = 0;

  constructor(private readonly scene: Scene) {}

  create(mode: BattleMode, arts: readonly [number, number]): void {
    this.frame = 0;
    for (const [side, spot] of (spots[mode] ?? []).entries()) this.CreateBunker(side + 1, spot, arts[side]!);
  }

  private CreateBunker(camp: number, { at: [dx, dy], places }: Spot, art: number): void {
    const bunker = this.build(camp, places === "POS_X" ? "_zyb" : art);
    bunker.setPositionXY(middle[0] + dx, middle[1] + dy);
    bunker.scale = inCells();
    this.scene.role_node.add(bunker);
    this.all[camp] = bunker;
    for (const [seat, place] of seats[art]!) {
      const [x, y] = places ? BattleSetting[places][seat]! : place;
      const mat = keepEffect(this.scene.bunker_node, "bobj3", x + dx, y + dy + FEET, inCells());
      mat.pause = true;
      mat.SetFrame(seat);
    }
  }

  /** One that has grown looks as before until its new pictures are there. */
  private build(camp: number, kind: Kind): Bunker {
    const before = this.kinds[camp] ?? kind;
    this.kinds[camp] = kind;
    const picture = `tex/sf/bunker${kind}`;
    if (before === kind || isPictureLoaded(picture) || !hasAsset(picture)) return new Bunker(kind);
    const bunker = new Bunker(before);
    loadPictures([picture, `tex/sf/bs${kind}`]).then(
      () => this.all[camp] === bunker && bunker.wear(kind),
      (e) => error(`bunker ${kind}`, e),
    );
    return bunker;
  }

  /** Their nodes have gone with the field. */
  Clear(): void {
    this.all.length = 0;
  }

  /** `bunkerFrame`: how far the wheels have turned, 0 to 4000. */
  drive(bunkerFrame: number): void {
    const frame = 1 + Math.trunc((Math.trunc(bunkerFrame / 100) - 1) / 2);
    if (frame === this.frame || !this.all.length) return;
    this.frame = frame;
    for (const bunker of this.all) bunker?.SetFrame(frame);
    const { bunker_node, role_up_node, role_up_2_node, role_bunker_node } = this.scene;
    for (const layer of [bunker_node, role_up_node, role_up_2_node]) layer.y = bob[frame]!;
    role_bunker_node.y = gunBob[frame]!;
  }
}
