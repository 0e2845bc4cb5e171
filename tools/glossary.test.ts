import { expect, test } from "vitest";
import { wrongWords } from "./glossary";

const voice = `
| Terms                         | English                             | German                      |
| ----------------------------- | ----------------------------------- | --------------------------- |
| 店长 (the player, never 老板) | Chef                                | Chef                        |
| 商场老板的亲戚们              | Mall Family                         | Kaufhaus-Clan               |
| 战力; 士气                    | power (never might); mood (never morale) | Stärke (never Kraft); Laune |
| 名次, 第{0}名                 | place (never rank)                  | Platz                       |
`;

test.each([
  ["老板，早！", "Morning, Chef!", "Morgen, Chef!", "老板"],
  ["商场老板的亲戚们来了", "Here comes the Mall Family", "Der Kaufhaus-Clan kommt", undefined], // a name
  ["总战力", "Total power", "Kraft gesamt", "Kraft"],
  ["总战力", "Total power", "Stärke gesamt", undefined],
  ["士气不错", "Good morale", "Gute Laune", "morale"],
  ["力气多一倍", "Twice the strength", "Doppelte Kraft", undefined], // speaks of something else
  ["第 {1} 名", "Rank {1}", "Platz {1}", "rank"],
  ["进阶", "Next rank", "Nächster Rang", undefined],
])("%s | %s | %s", (chinese, english, german, wrong) => {
  const found = [{ [chinese]: [english, german] }, { KEY: [chinese, english, german] }] as const;
  for (const texts of found)
    expect(wrongWords(voice, texts).map((line) => line.split(":")[0])).toEqual(wrong ? [wrong] : []);
});
