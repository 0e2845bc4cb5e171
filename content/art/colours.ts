/** The colours everything is drawn with. */
export const C = {
  ink: "#3B2416",
  soft: "#7A5A3E",
  cream: "#FFF4DC",
  edge: "#E2B879",
  inset: "#F3DDB3",
  tan: "#C9975A",
  night: "#4A2F1E",
  nightRim: "#5B3B26",
  wood: "#A9682F",
  woodLight: "#C98845",
  woodDark: "#7C4519",
  red: "#F0433A",
  white: "#FFFFFF",
  trough: "#7A5C43",
};

/** Around whatever stands in front of something else: for `path`. */
export const outline = (width = 4) => ({ stroke: C.ink, "stroke-width": width, "stroke-linejoin": "round" });

/** What can be pressed: its face, the light rim above, the lip below, the outline of its text. */
export interface Face {
  face: string;
  rim: string;
  lip: string;
  ink: string;
}
export const faces = {
  main: { face: "#FFC629", rim: "#FFE483", lip: "#D98A0B", ink: "#6B3A05" },
  good: { face: "#5CC84B", rim: "#A2EB84", lip: "#2E8B2B", ink: "#17501A" },
  second: { face: "#5AA9F2", rim: "#A5D5FF", lip: "#2A6DB5", ink: "#163F70" },
  danger: { face: "#F0584C", rim: "#FF9C8A", lip: "#B52A22", ink: "#6B130E" },
  off: { face: "#C4BCAE", rim: "#DCD5C8", lip: "#968D7E", ink: "#6A6256" },
} satisfies Record<string, Face>;
export type FaceName = keyof typeof faces;

/** Tiles by quality, from low to high; the seventh stands in a rainbow frame. */
export const qualities: { tile: string; light: string; lip: string }[] = [
  { tile: "#A9B1B8", light: "#CBD2D7", lip: "#737C85" },
  { tile: "#58B368", light: "#93DB9B", lip: "#2F7F41" },
  { tile: "#4A90E2", light: "#8EC2FA", lip: "#285FA6" },
  { tile: "#A45DE0", light: "#CF9DF7", lip: "#6D2FA5" },
  { tile: "#F2A01F", light: "#FFCF70", lip: "#B46A05" },
  { tile: "#F0433A", light: "#FF8F7F", lip: "#A81F1A" },
  { tile: "#6A3FA0", light: "#8F5FD0", lip: "url(#rainbow)" },
];

const channels = (c: string) => [1, 3, 5].map((i) => Number.parseInt(c.slice(i, i + 2), 16));

/** The colour a share t of the way from a to b. */
export function mix(a: string, b: string, t: number): string {
  const to = channels(b);
  return `#${channels(a)
    .map((v, i) =>
      Math.round(v * (1 - t) + to[i]! * t)
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;
}
