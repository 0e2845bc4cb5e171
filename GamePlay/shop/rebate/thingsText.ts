/** Things in a sentence, each with its count; several end it. */
export const thingsText = (things: readonly (readonly [name: string, count: number])[]): string =>
  things.map(([name, count]) => `${name}*${count}`).join(",") + (things.length > 1 ? "。" : "");
