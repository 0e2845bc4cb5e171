// Colours by name. LC… are for light ground, DC… for dark; 60 to 67 are the qualities 0 to 7. Texts from tables and
// translations name them as well: <color=%3>.
import { SetColorTable } from "#engine/text";

const light = {
  1: "#f57300",
  2: "#040100",
  3: "#0a9d37",
  4: "#e44045",
  5: "#373f70",
  60: "#000000",
  61: "#6d7b86",
  62: "#0a9d37",
  63: "#0a96d7",
  64: "#e000e8",
  65: "#fb7e00",
  66: "#de1111",
  67: "#1b8af2",
  671: "#b35bde",
  71: "#fb9954",
  72: "#f266a3",
  73: "#50c5e5",
  74: "#c45ffc",
  75: "#527df9",
  76: "#ffffff",
  81: "#ff6666",
  82: "#69df70",
  83: "#de71fe",
  9: "#62626b",
  11: "#b9d95b",
  14: "#ff6161",
  15: "#66b5ff",
  16: "#61ff8a",
  17: "#f3e064",
  18: "#6edafa",
} as const;
const dark = {
  1: "#f9d759",
  2: "#ffffff",
  3: "#a6ff8a",
  4: "#ff6666",
  5: "#bdbeeb",
  60: "#000000",
  61: "#c6cfd2",
  62: "#44ea7f",
  63: "#44b9ea",
  64: "#f83cff",
  65: "#ff7f01",
  66: "#ff2727",
  67: "#5097f7",
  671: "#e2a7ff",
  71: "#f0c721",
  72: "#13d407",
  73: "#3da2ff",
  74: "#f8322a",
  75: "#527df9",
  76: "#ffffff",
  81: "#6d7b86",
  82: "#0a96d7",
  83: "#e3b286",
  84: "#e000e8",
  85: "#0a9d37",
  9: "#89899a",
  17: "#f9d759",
  18: "#ffffff",
} as const;

export type ColorName = `LC${keyof typeof light}` | `DC${keyof typeof dark}`;
const prefixed = (prefix: string, colors: object) => Object.entries(colors).map(([n, color]) => [prefix + n, color]);
export const singleColor: Readonly<Record<ColorName, string>> = Object.fromEntries([
  ...prefixed("LC", light),
  ...prefixed("DC", dark),
]);

const inTexts = (colors: object) => Object.fromEntries([...prefixed("%", colors), ...prefixed("#%", colors)]);
/** Once at the start: from then on rich texts know the names. */
export const InitColorTable = (): void => SetColorTable(inTexts(light), inTexts(dark));

/** A text written for one ground, for the other: [on light, on dark]. Two dark greens share a light one. */
const partners = [
  ["f57300", "f9d759"],
  ["040100", "ffffff"],
  ["0a9d37", "a6ff8a"],
  ["e44045", "ff6666"],
  ["373f70", "bdbeeb"],
  ["6d7b86", "b4d3e0"],
  ["0a96d7", "44b9ea"],
  ["e000e8", "f83cff"],
  ["fb7e00", "ff7f01"],
  ["de1111", "ff2727"],
] as const;
const toDark = new Map<string, string>(partners);
const toLight = new Map<string, string>([...partners.map(([l, d]) => [d, l] as const), ["44ea7f", "0a9d37"]]);
const replaceAll = (text: string, by: Map<string, string>) =>
  text.replace(new RegExp([...by.keys()].join("|"), "g"), (code) => by.get(code)!);

export const colorLToD = (text: string): string => text && replaceAll(text, toDark);
export const colorDToL = (text: string): string => text && replaceAll(text, toLight);
