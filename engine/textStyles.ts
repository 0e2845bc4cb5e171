// Looks of text by name. The game defines them once; screens name them.

export interface TextStyle {
  /** Font families, the first that has a letter draws it; or the bitmap font's name when `bitmap` is set. */
  font: string;
  bitmap?: boolean;
  size: number;
  /** "#RRGGBB" */
  fill: string;
  /** Lower colour of a vertical gradient. */
  down?: string;
  /** A stroke behind the letters: half its width shows around them. */
  outline?: { color: string; width: number };
  shadow?: { color: string; x: number; y: number };
  /** Distance between base lines as a factor of the size; 1.3 by default. */
  line?: number;
}

/** Filled by the game: declare module "#engine/textStyles" { interface TextStyles { title: 1 } } */
export interface TextStyles {}
export type StyleName = keyof TextStyles & string;

const styles = new Map<string, TextStyle>();
const plain: TextStyle = { font: "sans-serif", size: 26, fill: "#3B2416" };

/** Gives them back, so that their names can be told. */
export function defineStyles<Named extends Record<string, TextStyle>>(named: Named): Named {
  for (const name in named) styles.set(name, named[name]!);
  return named;
}
/** One shared record a name: what draws text keeps one texture style for all labels of a look. */
export const textStyle = (name: string): TextStyle => styles.get(name) ?? plain;
