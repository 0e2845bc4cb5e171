import { I18N, LocalizationManager } from "#main/text";
import { neighborNames } from "#shared/neighborNames";

const namesHere = () => neighborNames[LocalizationManager.CurrentLanguage];
/** A shop's or guild's name as the player can read it. */
export const nameHere = (name: string): string => namesHere()?.get(name) ?? name;
/** The other way round: what the server calls somebody whose name a player has read and typed. */
export const nameThere = (read: string): string =>
  [...(namesHere() ?? [])].find(([, said]) => said === read)?.[0] ?? read;
/** Whoever never chose a name has one from the server, in its language; whoever has gone has none. */
export const playerName = (name: string): string =>
  /^店长\d+$/.test(name) ? I18N(name) : nameHere(name) || I18N("神秘店长");
