import { tab } from "#content/tab";

/** The text of a result code, empty when it has none. Development builds show the code before it. */
export function errorText(code: number, withCode: boolean): string {
  const text = tab.errorCode?.[code]?.lang ?? "";
  return text && withCode ? `[debugid:${code}]${text}` : text;
}
