import { expect, test } from "vitest";
import { faults } from "./rules";

test.each([
  ["engine/node.ts", `import { log } from "#main/log";`, /knows no game/],
  ["GamePlay/battle/sim/agent.ts", `import { send } from "#net/ServerManager";`, /without engine/],
  ["GamePlay/battle/sim/agent.ts", `import { readFileSync } from "fs";`, /without engine/],
  ["GamePlay/battle/sim/agent.ts", "const a = Math.sin(1);", /same bits/],
  ["GamePlay/battle/sim/agent.ts", "const a = b ** 0.5;", /same bits/],
  [
    "GamePlay/battle/sim/agent.ts",
    `import type { Reply } from "#proto/gen/battle";\nconst a = Math.sqrt(4); // not Math.sin`,
    null,
  ],
  ["GamePlay/shell/Hud.ts", `import { HeroesModel } from "../heroes/HeroesModel";`, /by registered name/],
  [
    "GamePlay/shell/Hud.ts",
    `import type { HeroesModel } from "../heroes/HeroesModel";\nimport { power } from "../heroes/heroPower";`,
    null,
  ],
  ["server/features/mail.ts", "const a = { ...{ b, c }, d };", /hides unknown fields/],
  ["server/features/mail.ts", "const a = { ...(b ? { c } : {}), ...d };", null],
])("%s: %s", (file, code, want) => {
  const found = faults(file, code);
  if (want) expect(found.join()).toMatch(want);
  else expect(found).toEqual([]);
});
