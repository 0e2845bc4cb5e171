import { C, mix } from "../colours";
import { circle, type Drawing, line, path, rect } from "../svg";

/** The cream paper that screens and dialogs are written on. */
export function panel(fill = C.cream): Drawing {
  const s = 88;
  const r = 32;
  return {
    svg:
      rect(0, 6, s, s, r, C.ink, 0.22) +
      rect(0, 0, s, s, r, C.ink) +
      rect(4, 4, s - 8, s - 8, r - 4, C.edge) +
      rect(4, 4, s - 8, s - 14, r - 4, "#FFFDF5") +
      rect(4, 8, s - 8, s - 18, r - 4, fill),
    w: s,
    h: s + 6,
    slice: [36, 36, 36, 42],
  };
}

/** A row or card on a panel. */
export const card = (fill = "#FFFBF0", edge = C.edge): Drawing => ({
  svg: rect(0, 0, 60, 60, 22, edge) + rect(3, 3, 54, 51, 19, fill),
  w: 60,
  h: 60,
  slice: [26, 26, 26, 26],
});

/** Around the one card that matters now, 10 larger on each side. */
export const light = (): Drawing => ({
  svg: rect(0, 0, 100, 100, 34, "#FF8A2B") + rect(4, 4, 92, 92, 30, "#FFE483"),
  w: 100,
  h: 100,
  slice: [40, 40, 40, 40],
});
/** A card that lies on the street itself, outlined like everything there. */
export const strip = (fill = "#FFFBF0", edge = C.edge): Drawing => ({
  svg: rect(0, 0, 60, 60, 22, C.ink) + rect(4, 4, 52, 52, 18, edge) + rect(4, 4, 52, 46, 18, fill),
  w: 60,
  h: 60,
  slice: [26, 26, 26, 26],
});

/** A hollow in a panel: a darker line at its top. */
export const inset = (fill = C.inset): Drawing => ({
  svg: rect(0, 0, 52, 52, 20, mix(C.edge, C.inset, 0.2)) + rect(0, 4, 52, 48, 20, fill),
  w: 52,
  h: 52,
  slice: [22, 24, 22, 22],
});

/** The frame of a window, over what is seen through it. */
export const frame = (): Drawing => ({
  svg:
    path("M2 24A22 22 0 0 1 24 2H28A22 22 0 0 1 50 24V32A22 22 0 0 0 28 14H24A22 22 0 0 0 2 32Z", C.ink, {
      "fill-opacity": 0.14,
    }) +
    path("M24 2H28A22 22 0 0 1 50 24V28A22 22 0 0 1 28 50H24A22 22 0 0 1 2 28V24A22 22 0 0 1 24 2Z", "none", {
      stroke: C.ink,
      "stroke-width": 4,
    }),
  w: 52,
  h: 52,
  slice: [25, 25, 25, 25],
});

/** A plain rounded shape, such as the pill under a text. */
export function pill(h: number, fill: string, { r = h / 2, outline = 0, alpha = 1 } = {}): Drawing {
  const side = Math.ceil(r) + 1;
  const w = 2 * side + 4;
  const svg = outline
    ? rect(0, 0, w, h, r, C.ink) + rect(outline, outline, w - 2 * outline, h - 2 * outline, r - outline, fill)
    : rect(0, 0, w, h, r, fill, alpha);
  const end = Math.min(side, Math.floor((h - 2) / 2));
  return { svg, w, h, slice: [side, end, side, end] };
}

/** The dark strip behind a number, with a soft light at its top. */
export const chip = (): Drawing => ({
  svg: rect(0, 0, 56, 48, 24, C.ink) + rect(3, 3, 50, 42, 21, C.nightRim) + rect(3, 7, 50, 38, 19, C.night),
  w: 56,
  h: 48,
  slice: [26, 22, 26, 22],
});

const stripe = 46;
const awningDrop = 34;
const awningColours = { red: [C.red, "#C22D26"], white: ["#FFF9EA", "#EBD6AC"] } as const;

/** Stripes of the shop's roof from x on, with a half-round hem. */
export function stripes(x: number, colours: (keyof typeof awningColours)[], drop = awningDrop, y = 4): string {
  const hem = stripe * 0.42;
  const arc = `a${stripe / 2} ${hem} 0 0 1 ${-stripe} 0Z`;
  const shapes = colours.map((c, i) => {
    const left = x + i * stripe;
    const [light, dark] = awningColours[c];
    return [
      path(`M${left} ${y}h${stripe}v${drop}${arc}`, C.ink, {
        stroke: C.ink,
        "stroke-width": 8,
        "stroke-linejoin": "round",
      }),
      path(`M${left} ${y}h${stripe}v${drop}${arc}`, light) + path(`M${left} ${y + drop - 4}h${stripe}v4${arc}`, dark),
    ];
  });
  return (
    shapes.map((s) => s[0]).join("") +
    shapes.map((s) => s[1]).join("") +
    rect(x, y, colours.length * stripe, 7, 0, C.white, 0.35)
  );
}
const awningHeight = 62;

/** Two stripes, to be repeated and never stretched. */
export const awning = (): Drawing => ({
  svg: stripes(-stripe, ["white", "red", "white", "red"]),
  w: 2 * stripe,
  h: awningHeight,
});
/** The part of the awning that hangs into the screen from above. */
export const eaves = (): Drawing => ({
  svg: stripes(-stripe, ["white", "red", "white", "red"], 18, 0),
  w: 2 * stripe,
  h: 42,
});
/** The ends of an awning: the left one is its outline, the right one closes it with a red stripe. */
export const awningEnd = (side: "left" | "right"): Drawing =>
  side === "left"
    ? { svg: stripes(4, ["red"]), w: 4, h: awningHeight }
    : { svg: stripes(0, ["red"]), w: stripe + 4, h: awningHeight };

/** The wooden board with a title. */
export const sign = (): Drawing => ({
  svg:
    rect(0, 5, 176, 76, 20, C.ink, 0.25) +
    rect(0, 0, 176, 76, 20, C.ink) +
    rect(4, 4, 168, 68, 16, C.woodDark) +
    rect(4, 4, 168, 61, 16, C.woodLight) +
    rect(4, 8, 168, 57, 15, C.wood) +
    `<g opacity=".55">${line("M24 27H72M108 50H146", 3, C.woodDark)}</g>` +
    circle(18, 18, 4, "#FFE483") +
    circle(158, 18, 4, "#FFE483"),
  w: 176,
  h: 81,
  slice: [80, 38, 80, 42],
});

const torn = (w: number) => {
  const tooth = 34;
  let d = `M0 0H${w}V12`;
  for (let x = w; x > 0; x -= tooth) d += `L${x - tooth / 2} 28L${x - tooth} 12`;
  return `${d}Z`;
};
const receiptWidth = 646;
/** A till receipt: its paper, and the torn foot that closes it. */
export const receipt = (): Drawing => ({
  svg: rect(0, 0, 40, 40, 0, C.ink) + rect(4, 4, 32, 36, 0, C.cream),
  w: 40,
  h: 40,
  slice: [8, 8, 8, 8],
});
export const receiptFoot = (): Drawing => ({
  svg:
    path(torn(receiptWidth), C.ink, { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" }) +
    path(torn(receiptWidth), C.cream) +
    rect(-4, 0, 8, 12, 0, C.ink) +
    rect(receiptWidth - 4, 0, 8, 12, 0, C.ink),
  w: receiptWidth,
  h: 33,
});
/** One dash; repeated, it is where a receipt is torn off. */
export const dash = (): Drawing => ({ svg: rect(0, 0, 12, 4, 2, C.edge), w: 20, h: 4 });
export const barcode = (): Drawing => ({
  svg: [0, 8, 14, 20, 33, 39, 47, 51, 58, 66, 72].map((x, i) => rect(x, 0, i % 3 ? 4 : 6, 32, 0, C.ink)).join(""),
  w: 78,
  h: 32,
});

export const bubble = (): Drawing => ({
  svg: rect(0, 0, 72, 72, 28, C.ink) + rect(4, 4, 64, 64, 24, C.white),
  w: 72,
  h: 72,
  slice: [32, 32, 32, 32],
});
/** Put over the bubble's lower edge, or its upper one. */
export function bubbleTail(up = false): Drawing {
  const d = "M12 5L6 31L44 5Z";
  const svg =
    path(d, C.ink, { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" }) +
    rect(12, 0, 32, 6, 0, C.white) +
    path(d, C.white);
  return { svg: up ? `<g transform="matrix(1 0 0 -1 0 36)">${svg}</g>` : svg, w: 54, h: 36 };
}

/** Till paper for one line, torn off at both ends. */
export function slip(): Drawing {
  const teeth = (x: number, out: number, down: boolean) =>
    Array.from({ length: 4 }, (_, i) => {
      const at = (k: number) => (down ? 4 + 14.5 * k : 62 - 14.5 * k);
      return `L${x + out} ${at(i + 0.5)}L${x} ${at(i + 1)}`;
    }).join("");
  const d = `M14 4H66${teeth(66, 8, true)}H14${teeth(14, -8, false)}Z`;
  const edge = { stroke: C.ink, "stroke-width": 5, "stroke-linejoin": "round" };
  return { svg: path(d, C.cream, edge), w: 80, h: 68, slice: [30, 0, 30, 0] };
}

/** A price tag on a string hole, for discounts. */
export function priceTag(): Drawing {
  const d = "M4 4H70L92 26L70 48H4Z";
  return {
    svg:
      path(d, C.red, { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" }) +
      path(d, C.red) +
      rect(4, 4, 66, 5, 0, "#FF9C8A") +
      circle(74, 26, 4, C.white),
    w: 97,
    h: 52,
    slice: [10, 20, 40, 20],
  };
}

/** Light diagonal stripes: the calm ground of screens. */
export const ground = (): Drawing => ({
  svg:
    rect(0, 0, 64, 152, 0, "#BFE0E6") +
    path("M-64 0h32l64 152h-32ZM0 0h32l64 152h-32ZM-128 0h32l64 152h-32Z", "#B2D8E0"),
  w: 64,
  h: 152,
});
