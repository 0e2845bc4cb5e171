// The few web pages that the game shows: about terms, privacy and accounts.
import { ShowDialog } from "#main/BaseView";
import { LocalizationManager } from "#main/text";
import { GameConfig } from "../../startup/GameConfig";

/** What to load: a page of the site, or an address of the web; nothing else may be opened. */
export function webAddress(address: string): string | undefined {
  const whole = /^[\w-]+\.html(\?|$)/.test(address) ? GameConfig.SITE_URL + address : address;
  if (!/^https?:\/\/\S+$/i.test(whole)) return undefined;
  return `${whole}${whole.includes("?") ? "&" : "?"}language=${LocalizationManager.CurrentLanguage}`;
}
export const openWebPage = (title: string, address: string): void =>
  ShowDialog("common", "ShowWebView", { title, address });
