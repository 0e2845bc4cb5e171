// Small sums written in texts, such as "120+15*(level-1)": + - * / % and parentheses, no leading minus.
const rank: Record<string, number> = { "+": 1, "-": 1, "*": 2, "/": 2, "%": 2 };
const apply: Record<string, (a: number, b: number) => number> = {
  "+": (a, b) => a + b,
  "-": (a, b) => a - b,
  "*": (a, b) => a * b,
  "/": (a, b) => a / b,
  "%": (a, b) => a % b,
};

/** The value; NaN where something is missing. Never fails: the texts come from translations. */
function calculate(expression: string): number {
  const values: number[] = [];
  const waiting: string[] = [];
  const settle = (until: (top: string) => boolean) => {
    while (waiting.length && !until(waiting.at(-1)!)) {
      const f = apply[waiting.pop()!];
      if (!f) continue; // a parenthesis that nobody closed
      const right = values.pop() ?? Number.NaN;
      values.push(f(values.pop() ?? Number.NaN, right));
    }
  };
  for (const [token] of expression.replace(/\s/g, "").matchAll(/[\d.]+|[-+*/%()]/g)) {
    if (token === "(") waiting.push(token);
    else if (token === ")") {
      settle((top) => top === "(");
      waiting.pop();
    } else if (rank[token]) {
      settle((top) => top === "(" || rank[top]! < rank[token]!);
      waiting.push(token);
    } else values.push(Number.parseFloat(token));
  }
  settle(() => false);
  return values[0] ?? Number.NaN;
}

export const MathUtils = { calculate };
