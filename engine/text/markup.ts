// Markup of rich texts: <color=#RRGGBB|name|top-bottom> <size=n> <outline color=c width=n> <on=name> (a part to tap)
// <img src=name height=n/>. What is no known tag is text.
import { colorOf, type Theme } from "./colors";
import type { Own } from "./looks";

export interface Run {
  text: string;
  own: Own;
  /** What a tap on it reports. */
  link?: string;
  /** A picture in place of text. */
  img?: { name: string; height: number };
}
type State = Pick<Run, "own" | "link">;
type Attributes = Record<string, string>;

const tags: Record<string, (now: State, a: Attributes, theme: Theme) => State> = {
  color: ({ own, link }, { value = "" }, theme) => {
    const [top = "", bottom] = value.split("-");
    const fill = colorOf(top, theme);
    return fill ? { own: { ...own, fill, down: bottom && colorOf(bottom, theme) }, link } : { own, link };
  },
  size: ({ own, link }, { value }) => ({ own: { ...own, size: Number(value) || own.size }, link }),
  outline: ({ own, link }, { color = "black", width }, theme) => ({
    own: { ...own, outline: { color: colorOf(color, theme) ?? "#000000", width: Number(width) || 2 } },
    link,
  }),
  on: ({ own }, { value }) => ({ own, link: value }),
};

const tag = /<(\/?)(color|size|outline|on|img)\b([^<>]*)>/g;
const attribute = /(\w*)\s*=\s*(?:'([^']*)'|"([^"]*)"|([^\s'"/]+))/g;
const marks: Record<string, string> = { "&lt;": "<", "&gt;": ">", "&amp;": "&" };
const plain = (text: string) => text.replace(/&(lt|gt|amp);/g, (m) => marks[m]!);

/** Makes what players wrote show as they wrote it, whatever it holds. */
export const escapeText = (text: string): string =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");

export function parse(text: string, theme: Theme): Run[] {
  const runs: Run[] = [];
  const open: { name: string; before: State }[] = [];
  let now: State = { own: {} };
  let from = 0;
  const textUpTo = (to: number) => {
    if (to > from) runs.push({ ...now, text: plain(text.slice(from, to)) });
  };
  for (const m of text.matchAll(tag)) {
    const [all, end, name = "", rest = ""] = m;
    textUpTo(m.index);
    from = m.index + all.length;
    if (end) {
      let at = open.length - 1;
      while (at >= 0 && open[at]!.name !== name) at--;
      if (at < 0) continue;
      now = open[at]!.before;
      open.length = at;
      continue;
    }
    const a: Attributes = {};
    for (const [, key, one, two, three] of rest.matchAll(attribute)) a[key || "value"] = one ?? two ?? three ?? "";
    if (name === "img") runs.push({ ...now, text: "", img: { name: a.src ?? "", height: Number(a.height) || 0 } });
    else {
      open.push({ name, before: now });
      now = tags[name]!(now, a, theme);
    }
  }
  textUpTo(text.length);
  return runs;
}

/** What is read when nothing is marked up. */
export const plainText = (text: string): string =>
  parse(text, "light")
    .map((run) => run.text)
    .join("");
