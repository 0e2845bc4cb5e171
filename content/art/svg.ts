// The few shapes that all pictures are drawn with. Everything returns SVG text; units are those of the game's canvas, y down.

/** Left, top, right and bottom border that keep their size when the picture is stretched. */
export type Slice = [left: number, top: number, right: number, bottom: number];

export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface Drawing {
  svg: string;
  w: number;
  h: number;
  /** Upper left corner of what is kept; 0, 0 when left out. */
  x?: number;
  y?: number;
  slice?: Slice;
  /**
   * What is really drawn: less than the box where most of it is empty, more where parts reach out of it and are cut off.
   * The renderer fails on parts that lie wholly outside.
   */
  drawn?: Box;
}

const attributes = (more?: Record<string, string | number>) =>
  more
    ? Object.entries(more)
        .map(([k, v]) => ` ${k}="${v}"`)
        .join("")
    : "";

/** Three decimals at most: keeps the text short and equal on every machine. */
export const num = (v: number) => Math.round(v * 1000) / 1000;

export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, alpha = 1) =>
  `<rect x="${num(x)}" y="${num(y)}" width="${num(w)}" height="${num(h)}" rx="${num(r)}" fill="${fill}"${alpha < 1 ? ` fill-opacity="${alpha}"` : ""}/>`;

export const circle = (x: number, y: number, r: number, fill: string, alpha = 1) =>
  `<circle cx="${num(x)}" cy="${num(y)}" r="${num(r)}" fill="${fill}"${alpha < 1 ? ` fill-opacity="${alpha}"` : ""}/>`;

export const path = (d: string, fill: string, more?: Record<string, string | number>) =>
  `<path d="${d}" fill="${fill}"${attributes(more)}/>`;

/** A line with round ends. */
export const line = (d: string, width: number, colour: string) =>
  path(d, "none", { stroke: colour, "stroke-width": width, "stroke-linecap": "round", "stroke-linejoin": "round" });

export const at = (x: number, y: number, inner: string, { scale = 1, turn = 0, alpha = 1 } = {}) =>
  `<g transform="translate(${num(x)} ${num(y)})${turn ? ` rotate(${num(turn)})` : ""}${scale !== 1 ? ` scale(${num(scale)})` : ""}"${alpha < 1 ? ` opacity="${alpha}"` : ""}>${inner}</g>`;

export const times = (n: number, draw: (i: number) => string): string =>
  Array.from({ length: n }, (_, i) => draw(i)).join("");
/** A picture that turns around what lies at 0, 0. */
export const around = (half: number, draw: () => string) => (): Drawing => ({
  svg: draw(),
  x: -half,
  y: -half,
  w: 2 * half,
  h: 2 * half,
});

/** Names a clip by its shape, so equal drawings are equal text wherever they stand. */
const nameOf = (shape: string) => {
  let h = 0x811c9dc5;
  for (let i = 0; i < shape.length; i++) h = Math.imul(h ^ shape.charCodeAt(i), 0x01000193);
  return `c${(h >>> 0).toString(36)}${shape.length}`;
};
export const clip = (shape: string, inner: string) => {
  const id = nameOf(shape);
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${inner}</g>`;
};

const rainbow = ["#FF6B6B", "#FFC04D", "#6BD66B", "#5AB0FF", "#C77DFF"];
const gradients = `<defs><linearGradient id="rainbow" x1="0" y1="0" x2="1" y2="1">${rainbow
  .map((c, i) => `<stop offset="${i / 4}" stop-color="${c}"/>`)
  .join("")}</linearGradient></defs>`;

/** The whole document of a drawing. */
export const document = ({ svg, w, h, x = 0, y = 0 }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${num(x)} ${num(y)} ${num(w)} ${num(h)}" width="${num(w)}" height="${num(h)}">${svg.includes("#rainbow") ? gradients : ""}${svg}</svg>`;
