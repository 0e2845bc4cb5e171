import { I18N } from "#main/text";

/** Whoever never chose a name has one from the server, in its language; whoever has gone has none. */
export const playerName = (name: string): string => (/^店长\d+$/.test(name) ? I18N(name) : name || I18N("神秘店长"));
