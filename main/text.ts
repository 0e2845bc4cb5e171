// Localised texts: by key, or by the Chinese source text.
import { translator } from "#content/translate";
import { withHours } from "./hours";

/** Languages by their English names. */
export const Language = { Chinese: "Chinese", English: "English", German: "German" } as const;

let texts: Readonly<Record<string, string>> = {};
/** Finds what was filled before it came here, as the server does. */
let translate: (source: string) => string | undefined = () => undefined;
let language: string = Language.Chinese;

export const LocalizationManager = {
  get CurrentLanguage(): string {
    return language;
  },
  use(name: string, dictionary: Readonly<Record<string, string>>): void {
    language = name;
    texts = Object.assign(Object.create(null), dictionary); // players may call themselves "constructor"
    translate = translator(dictionary);
  },
};

/** The text of a key, or the key itself when it has none. */
export const Lang = (key: string): string => withHours(texts[key] ?? key, language);
/** Its translation, or the source text itself. "1号街" is found by "{0}号街". */
export const I18N = (source: string): string => withHours(texts[source] ?? translate(source) ?? source, language);

/** Every "{0}" becomes the first value, every "{1}" the second … */
export const format = (text: string, ...values: readonly unknown[]): string =>
  text.replace(/\{(\d+)\}/g, (whole, i) => (i < values.length ? String(values[i]) : whole));
/** The first "{0}", "{1}" … of the key's text filled in. What is filled in stays as it is: a player may be called "{1}". */
export function LangWithParam(key: string, params: readonly unknown[]): string {
  const done = new Set<string>();
  return Lang(key).replace(/\{(\d+)\}/g, (whole, i) => {
    if (i >= params.length || done.has(i)) return whole;
    done.add(i);
    return String(params[i]);
  });
}
