import { Lang, LangWithParam } from "#main/text";

/** Things in a sentence, each with its count; several end it. */
export const thingsText = (things: readonly (readonly [name: string, count: number])[]): string =>
  things.map((thing) => LangWithParam("CHARGERETURN_THING", [...thing])).join(Lang("CHARGERETURN_AND")) +
  (things.length > 1 ? Lang("CHARGERETURN_END") : "");
