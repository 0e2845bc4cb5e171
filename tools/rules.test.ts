/*
 * Holds the import and code rules to small samples, given as a path and a source text. The first
 * table sends one file at a time through faults, where the path selects the rules that apply. The
 * second test gives upwards a whole map of files, because the order of features shows only in what
 * they import from each other.
 */
import { expect, test } from "vitest";
import { upwards } from "./folders";
import { faults } from "./rules";

// Each row is a path, its code and a pattern for the complaint; null means that nothing may be
// found. Those rows are near misses, such as Math.sin named only in a comment.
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
  ["server/cards.ts", `import { written } from "../GamePlay/uikit/numbers";`, /no part of it/],
  ["server/features/mail.ts", "const { player } = call.for(idOf(mail))!;", /has gone/],
  ["server/features/mail.ts", "for (const id of ids) if (!(call.for(id) !== call)) stop();", null],
  ["server/features/mail.ts", "const a = { ...{ b, c }, d };", /hides unknown fields/],
  ["server/features/mail.ts", "const a = { ...(b ? { c } : {}), ...d };", null],
])("%s: %s", (file, code, want) => {
  const found = faults(file, code);
  // The pattern may match any of the complaints, so further ones go unnoticed here, whereas a null
  // row fails on a single one.
  if (want) expect(found.join()).toMatch(want);
  else expect(found).toEqual([]);
});

test("features import downwards; rules, numbers and types may come from above", () => {
  const files = {
    "GamePlay/guide/steps.ts": `import "./texts";`,
    "GamePlay/guide/texts.ts": `import { I18N } from "#main/text";`,
    "GamePlay/guide/Guide.ts": `import "./finger";\nimport "../mail/ways";`,
    "GamePlay/guide/finger.ts": `import "./Guide";\nimport { tween } from "#engine/tween";`,
    "GamePlay/mail/ways.ts": `import "../guide/steps";\nimport type { Guide } from "../guide/Guide";\nimport "../guide/finger";`,
    "GamePlay/mail/samples.ts": `import "../guide/Guide";`,
    "GamePlay/harbour/ships.ts": "",
  };
  // The whole list is compared, so the other imports, such as ways.ts taking guide/steps, must
  // stay without complaint, and the order of the two messages counts.
  expect(upwards(new Map(Object.entries(files)))).toEqual([
    expect.stringMatching(
      /^GamePlay\/mail\/ways\.ts imports GamePlay\/guide\/finger\.ts: "guide" stands above "mail"$/,
    ),
    expect.stringMatching(/does not say where "harbour" stands/),
  ]);
});
