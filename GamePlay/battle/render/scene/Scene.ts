import { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { BattleConst } from "../../sim/BattleConst";
import { BattleRenderNode } from "../nodes/BattleRenderNode";
import { BattleSortingNode } from "../nodes/BattleSortingNode";

/** The field with its margins, in units. */
const WIDTH = 1520;
const HEIGHT = 2360;
/** A canvas of this height shows the field at its own size; players see it a little smaller at most. Two teams need more. */
const [FULL_HEIGHT, FOR_TEAMS] = [1600, 1680];
const LARGEST = 0.9;
const DESIGN_HEIGHT = 1560;

export interface Sides {
  left: number;
  right: number;
  top: number;
}

/** From the top of the screen to where nothing of the header covers the field. */
const HEADER = 212;

/** The nodes that a battle is drawn with, the lowest first. On layers a unit is a cell. */
export class Scene {
  /** What the screen puts under its battle node; the camera moves it. */
  readonly render_node = new Node("render_node");
  readonly shakeNode = this.render_node.add(new Node("shake"));
  readonly bg_node = this.shakeNode.add(new Node("bg_node"));
  /** Holds the layers. */
  readonly node = this.shakeNode.add(new Node("node"));
  /** What the camera's shaking leaves alone. */
  readonly effNode = this.render_node.add(new Node("eff"));
  logicNodeScale = 1;
  /** Two teams stand on it, one above the other. */
  private teams = false;

  readonly ground_node = this.layer(new Node("ground_node"));
  readonly drop_node = this.layer(new Node("drop_node"));
  readonly eff_down_node = this.layer(new Node("eff_down_node"));
  readonly role_node = this.layer(new BattleSortingNode("role_node"));
  readonly bunker_node = this.layer(new Node("bunker_node"));
  /** Heroes behind the main gun, guns, heroes in front of it. */
  readonly role_up_node = this.layer(new BattleSortingNode("role_up_node"));
  readonly role_bunker_node = this.layer(new BattleSortingNode("role_bunker_node"));
  readonly role_up_2_node = this.layer(new BattleSortingNode("role_up_2_node"));
  readonly role_air_node = this.layer(new BattleSortingNode("role_air_node"));
  readonly buff_node = this.layer(new Node("buff_node"));
  readonly bullet_node = this.layer(new Node("bullet_node"));
  readonly hit_node = this.layer(new Node("hit_node"));
  readonly drop_2_node = this.layer(new Node("drop_2_node"));
  readonly drop_3_node = this.layer(new Node("drop_3_node"));
  readonly eff_up_node = this.layer(new Node("eff_up_node"));
  readonly totem_node = this.layer(new Node("totem_node"));
  readonly hud_node = this.layer(new BattleRenderNode("hud_node"));
  /** In units. */
  readonly damage_node = this.layer(new Node("damage_node"), 1);
  readonly box_node = this.layer(new Node("box_node"));

  readonly standing = [
    this.role_node,
    this.role_up_node,
    this.role_bunker_node,
    this.role_up_2_node,
    this.role_air_node,
  ] as const;
  private readonly passing = [
    this.ground_node,
    this.drop_node,
    this.eff_down_node,
    this.bunker_node,
    this.buff_node,
    this.bullet_node,
    this.hit_node,
    this.drop_2_node,
    this.drop_3_node,
    this.eff_up_node,
    this.totem_node,
    this.damage_node,
    this.box_node,
    this.effNode,
  ];

  private layer<T extends Node>(layer: T, scale: number = BattleConst.CellSize): T {
    layer.setScaleXY(scale, scale);
    this.node.add(layer);
    return layer;
  }

  /** Shrinks the field about its middle; what a lower canvas lacks is cut off above and below alike. */
  SetLogicNodeScale(scale: number): void {
    this.logicNodeScale = scale;
    this.node.setScaleXY(scale, scale);
    this.node.setPositionXY(
      Math.trunc((WIDTH * (1 - scale)) / 2),
      Math.trunc((HEIGHT * (1 - scale)) / 2 - 0.5 * (DESIGN_HEIGHT - screen.h)),
    );
  }
  fit(teams = this.teams): void {
    this.teams = teams;
    this.SetLogicNodeScale(Math.min(screen.h / (teams ? FOR_TEAMS : FULL_HEIGHT), LARGEST));
  }

  /** The sides of the screen and the lower edge of its header, in units of the field. */
  sides(): Sides {
    const at = (x: number) => (x - this.render_node.x - this.node.x) / this.logicNodeScale;
    const top = BattleConst.CellSize * this.heightBelowTop(HEADER);
    return { left: at(-screen.w / 2), right: at(screen.w / 2), top };
  }
  /** The height on the field, in cells, that shows so many units below the top of the screen. */
  heightBelowTop(units: number): number {
    return (screen.h / 2 - units - this.render_node.y - this.node.y) / (BattleConst.CellSize * this.logicNodeScale);
  }

  /** Pooled things return to their pools as their nodes go. */
  clear(): void {
    for (const layer of [...this.standing, ...this.passing]) layer.deleteAllChildren();
    for (const layer of this.standing) layer.Sort();
    this.hud_node.Update([]);
  }
}
