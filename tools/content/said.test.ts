import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test } from "vitest";
import { textsInCode } from "./said";

test("every text that players read is found, with gaps for what is filled in; logs and comments are none", () => {
  const folder = mkdtempSync(join(tmpdir(), "said-"));
  mkdirSync(join(folder, "deep"));
  // § stands for $
  const code = [
    "// 注释 `",
    'log("日志", name ? "这里" : `那里§{n}`);',
    'show(I18N("升级"), `第§{n}关 §{Lang("HERO_20")}和§{row.name}`, { a: `§{f({ b: "里面" })}` });',
  ];
  writeFileSync(join(folder, "deep/Screen.ts"), code.join("\n").replaceAll("§", "$"));
  writeFileSync(join(folder, "Screen.test.ts"), 'I18N("测试")');
  const found = textsInCode(folder);
  rmSync(folder, { recursive: true });
  expect(found.map(({ text }) => text).sort()).toEqual(["HERO_20", "升级", "第{0}关 {1}和{2}", "里面", "{0}"].sort());
  expect(found.every(({ at }) => at.endsWith("Screen.ts:3"))).toBe(true);
});
