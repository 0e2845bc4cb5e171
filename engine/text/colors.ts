// Colours inside rich texts: codes, two joined by "-" for a gradient, or names, which differ on light and dark ground.
export type Theme = "light" | "dark";
export type ColorTable = Readonly<Record<string, string>>;

const tables: Record<Theme, ColorTable> = { light: {}, dark: {} };
const common: ColorTable = { white: "#ffffff", black: "#000000", red: "#ff0000", green: "#00ff00", blue: "#0000ff" };

export function SetColorTable(light: ColorTable, dark: ColorTable): void {
  tables.light = light;
  tables.dark = dark;
}

/** "#RRGGBB", or nothing for a name that nobody defined. */
export function colorOf(value: string, theme: Theme): string | undefined {
  const named = tables[theme][value] ?? common[value];
  if (named) return named;
  return /^#?[\da-f]{6}([\da-f]{2})?$/i.test(value) ? `#${value.replace("#", "").slice(0, 6)}` : undefined;
}
