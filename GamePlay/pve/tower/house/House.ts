import { Piece, placed } from "#engine/build";
import { playClip } from "#engine/clip";
import type { CellOf } from "#engine/list/TableView";
import type { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import { HintSide, ShowHintView } from "#main/BaseView";
import type { Price } from "#shared/itemRules";
import { BUCKET, FLOOR, GROUND, type houseKids, LIT, SQUEEZE } from "./parts";

/** A floor, or a box in its place. */
export interface RoomLook {
  floor: number;
  /** What lies in it. */
  box?: readonly Price[];
  boss?: boolean;
  /** Who works there: a picture of tex/hero, a name and a level. */
  tenant?: { pic: string; name: string; level: number };
}
export interface HouseLook {
  /** From below, the next one first; none at the top of the tower. */
  rooms: readonly RoomLook[];
  /** Pictures of the first heroes who go. */
  team: readonly string[];
  /** Of the walls, by the camp whose house it is. */
  tint: number;
}

/** What the list of waiting floors has above them. */
type Row = RoomLook | "roof" | "sky";
type Cell = CellOf<Names<typeof houseKids>["floors"]>;
const WALLS = 4;
/** A bucket that stands in a room is smaller. */
const INDOORS = 0.8;
/** Those who wait in the dusk. */
const DUSK = 0xb9b4d6;
const popcorn: ParticleKind = {
  pic: "tex/ui/chests/corn",
  rate: 50,
  burst: true,
  life: [0.8, 1.6],
  speed: [400, 1150],
  direction: [40, 140],
  gravity: -1500,
  area: [60, 10],
  scale: [1, 0.7],
  spin: [-400, 400],
};
/** Beside the floors, the roof. */
const [ROOF, SKY] = ["roof", "sky"] as const;

export class House extends Piece<Names<typeof houseKids>> {
  private rows: Row[] = [];
  private walls = 0xffffff;
  private asked?: HouseLook;

  /** `climbed`: a floor was won since the last time. */
  show(look: HouseLook, climbed: boolean): void {
    this.asked = look;
    if (!climbed) return this.draw(look);
    const { all, blind, next } = this.ui;
    blind.visible = true;
    playClip(all.node, "close", () => {
      // Another tower may have been chosen meanwhile.
      if (look !== this.asked) return;
      this.draw(look);
      playClip(all.node, "sink");
      playClip(next.node, "arrive", () => playClip(next.node, "breathe"));
    });
  }

  /** The bucket bursts open. */
  burst(done: () => void): void {
    const { box } = this.ui;
    playClip(box.node, "burst", done);
    const corn = placed(box.node, Particles, { w: 2, h: 2, x: BUCKET.x, y: -10 });
    tween(corn.node)
      .delay(SQUEEZE)
      .call(() => corn.start(popcorn))
      .delay(2)
      .call(() => corn.node.destroy())
      .start();
  }

  private draw({ rooms, team, tint }: HouseLook): void {
    const { below, blind } = this.ui;
    this.walls = tint;
    below.tint = tint;
    blind.visible = false;
    const [next, ...waiting] = rooms;
    this.drawNext(next, team);
    // The bucket stands on the roof.
    const onRoof = waiting.at(-1)?.box ? waiting.pop()! : ROOF;
    this.rows = [onRoof, ...waiting.reverse()];
    this.fit();
  }

  private drawNext(next: RoomLook | undefined, team: readonly string[]): void {
    const { room, box, enemy, nextSign, nextlevel, nextname, hero1, hero2, hero3 } = this.ui;
    room.tint = this.walls;
    box.visible = !!next?.box;
    const tenant = next?.tenant;
    enemy.visible = nextSign.visible = !!tenant;
    if (tenant) {
      enemy.show(tenant.pic);
      nextlevel.text = `Lv.${tenant.level}`;
      nextname.text = tenant.name;
    }
    for (const [i, hero] of [hero3, hero2, hero1].entries()) {
      hero.visible = !!team[i];
      if (team[i]) hero.show(team[i]);
    }
  }

  /** As many floors as there is room for; of more, the lowest ones. */
  private fit(): void {
    const { floors } = this.ui;
    const room = this.node.h - GROUND - LIT;
    const fits = this.rows.length * FLOOR <= room;
    const rows = fits ? this.rows : [SKY, ...this.rows];
    floors.node.replace({ h: Math.min(rows.length * FLOOR, room) });
    const explain = (row: Row, _: number, box: Node) => {
      if (typeof row === "object")
        ShowHintView("tower", "TowerBoxHint", box, HintSide.Above, { towerData: { reward: row.box } });
    };
    const fill = (cell: Cell, row: Row, i: number) => {
      const there = typeof row === "object" && !row.box;
      const { wall, prize, tenant, lift, sign } = cell;
      const top = i === rows.indexOf(this.rows[0]!);
      wall.visible = row !== SKY;
      wall.pic = top && !there ? "tex/tower/washing" : `tex/tower/room/${wallOf(row)}`;
      wall.tint = top && !there ? 0xffffff : this.walls;
      prize.visible = typeof row === "object" && !!row.box;
      prize.node.scale = top ? 1 : INDOORS;
      lift.visible = typeof row === "object" && !top;
      tenant.visible = sign.visible = there && !!row.tenant;
      if (typeof row !== "object") return;
      cell.disc.pic = row.boss ? "tex/tower/floorBoss" : "tex/tower/floor";
      cell.number.text = row.floor;
      if (!row.tenant) return;
      tenant.show(row.tenant.pic, DUSK);
      cell.level.text = `Lv.${row.tenant.level}`;
      cell.name.text = row.tenant.name;
    };
    floors.show(rows, fill, { bucket: explain });
    floors.scrollTo(rows.length - 1);
  }
}
const wallOf = (row: Row): string =>
  typeof row === "object" && row.boss ? "boss" : String(1 + ((typeof row === "object" ? row.floor : 0) % WALLS));
