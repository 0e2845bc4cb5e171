// Prefab sources: plain functions that return data. The types carry which named node is what; nothing of them exists at
// run time.
import type { Picture } from "#content/pictures.gen";
import type { Clips } from "./clip";
import type { Bar, EditBox, Pages, ScrollView, Slider, Toggle } from "./controls";
import type { Flow, NodeData, Place } from "./data";
import type { TableView } from "./list/TableView";
import type { Mask, MaskShape } from "./Mask";
import type { ParticleKind, Particles } from "./Particles";
import type { SkeletonView } from "./SkeletonView";
import type { Box, Sprite } from "./Sprite";
import type { Label, RichText } from "./text";
import type { StyleName } from "./textStyles";

/** H: what the class gets under the node's name. N: the named nodes inside it that belong to the same screen. */
export interface Spec<H = unknown, N = never> {
  d: NodeData;
  h?: H;
  n?: N;
}
export type Kids = { [name: string]: Spec<any, any> };
type Both<U> = (U extends unknown ? (u: U) => void : never) extends (u: infer I) => void ? I : never;
type Own<K extends Kids, P extends keyof K = Exclude<keyof K, `_${string}`>> = { [X in P]: NonNullable<K[X]["h"]> };
export type Names<K extends Kids> = Own<K> & Both<NonNullable<K[keyof K]["n"]>>;
type Flat<N> = [N] extends [never] ? {} : { [K in keyof N]: N[K] } & {}; // one plain list of names, for readable messages
/** The named nodes of a prefab, a part of one or a record of parts: what a class gets as `this.ui`. */
export type Ui<P extends { n?: any }> = Flat<NonNullable<P["n"]>>;

export type BoxOptions = Place & {
  pic?: Picture;
  tint?: number;
  /** Animations of what is inside, by name, and the one that plays from the start. */
  clips?: Clips;
  play?: string;
};
export type TextOptions = Place & {
  /** Where lines stand in a width that is given. */
  align?: "left" | "centre" | "right";
  /** One line only: too long ones shrink, or end in "…". */
  fit?: "shrink" | "cut";
};

const node = (t: string, o: object, kids?: Kids): any => ({
  d: { t, ...o, ...(kids && { k: Object.entries(kids).map(([n, s]) => ({ ...s.d, n })) }) },
});

export const box = <K extends Kids>(o: BoxOptions, k: K): Spec<Box, Names<K>> => node("box", o, k);
export const row = <K extends Kids>(o: BoxOptions & Flow, k: K): Spec<Box, Names<K>> =>
  node("box", { dir: "row", ...o }, k);
export const col = <K extends Kids>(o: BoxOptions & Flow, k: K): Spec<Box, Names<K>> =>
  node("box", { dir: "col", ...o }, k);
export const grid = <K extends Kids>(columns: number, o: BoxOptions & Flow, k: K): Spec<Box, Names<K>> =>
  node("box", { columns, ...o }, k);
/** An empty place that code fills: a figure, a battle, a layer. */
export const holder = (o: Place = {}): Spec<Box> => node("box", o);
export const sprite = (
  pic: Picture | "",
  o: Place & { tint?: number; tiled?: boolean; flipX?: boolean; fill?: "bar" | "column" | "radial" } = {},
): Spec<Sprite> => node("sprite", { pic, ...o });
export const label = (text = "", style?: StyleName, o: TextOptions = {}): Spec<Label> =>
  node("label", { text, style, ...o });
/** `theme`: the ground it stands on, for colours by name. */
export const rich = (
  text = "",
  o: TextOptions & { style?: StyleName; theme?: "light" | "dark" } = {},
): Spec<RichText> => node("rich", { text, ...o });
export const bar = (pic: Picture, o: Place & { back?: Picture } = {}): Spec<Bar> => node("bar", { pic, ...o });
export const toggle = (o: Place & { group?: string } = {}): Spec<Toggle> => node("toggle", o);
export const slider = (o: Place = {}): Spec<Slider> => node("slider", o);
export const edit = (hint = "", o: Place & { max?: number; lines?: boolean; secret?: boolean } = {}): Spec<EditBox> =>
  node("edit", { hint, ...o });
/** Cuts off what reaches beyond its edges. */
export const mask = <K extends Kids>(o: Place & { shape?: MaskShape; pic?: Picture }, k: K): Spec<Mask, Names<K>> =>
  node("mask", o, k);
/** Scrolls one tall (or, with `dir: "row"`, wide) content. */
export const scroll = <K extends Kids>(o: Place & Flow, k: K): Spec<ScrollView, Names<K>> => node("scroll", o, k);
export const pages = <K extends Kids>(o: Place, k: K): Spec<Pages, Names<K>> => node("pages", o, k);
export const skeleton = (path: string, o: Place & { play?: string } = {}): Spec<SkeletonView> =>
  node("skeleton", { path, ...o });
/** Sparks, dust, confetti. */
export const particles = (kind: ParticleKind, o: Place = {}): Spec<Particles> => node("particles", { kind, ...o });
/**
 * A virtual list: as many cells as fit and a small margin, whatever the number of rows. `dir: "row"` scrolls sideways,
 * `columns` are cells to a line, `pages` stops at whole lines.
 * @example
 * letters: list({ w: "fill", h: "fill", gap: 10 }, box({ w: "fill", h: 90 }, { name: label("", "heading") })),
 * // and in the screen's class:
 * this.ui.letters.show(mails, (cell, mail) => (cell.name.text = mailTitle(mail)), { name: (mail) => this.open(mail) });
 */
export const list = <N>(o: Place & Flow & { pages?: boolean }, cell: Spec<any, N>): Spec<TableView<Flat<N>>> =>
  node("list", { ...o, cell: cell.d });

/** The classes of finished pieces by name; whoever adds a piece adds its class here (declare module). */
export interface Pieces {}
type Made<C> = C extends { prototype: infer P } ? P : never;
/**
 * A finished piece: its inner names stay its own; its class gives screens a few fitting operations.
 * @example
 * // The class is `class Odds extends Piece<Names<typeof oddsKids>>`, and the feature's pieces.ts makes it known.
 * export const oddsKids = { left: label("", "chip", { left: 0 }), right: label("", "chip", { right: 0 }) };
 * export const odds = (o: Place) => piece("Odds", { w: 212, h: 80, ...o }, oddsKids);
 */
export const piece = <P extends keyof Pieces>(name: P, o: BoxOptions & Flow, k: Kids): Spec<Made<Pieces[P]>> =>
  node(name, { scope: true, ...o }, k);

export interface Prefab<G extends string = string, N = unknown> {
  group: G;
  d: NodeData;
  n?: N;
}
/**
 * A screen or a part of one, by the name of its file. Of the group "eff": an effect, for any screen to show (PrefabLoader).
 * @example
 * // The class reaches `this.ui.name`; `_bell` is only seen.
 * export default prefab("mail", { w: "fill", h: 300 }, {
 *   _bell: sprite("tex/mail/bell", { top: 20 }),
 *   name: label("", "heading", { bottom: 20 }),
 * });
 */
export const prefab = <G extends string, K extends Kids>(
  group: G,
  o: BoxOptions & Flow,
  k: K,
): Prefab<G, Names<K>> => ({ group, d: node("box", o, k).d });
