import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import "../GamePlay/battle/layouts/modes";
import { automatic, guidedHands, guidedOnly, tryStage } from "./battles/pace";

fillTab(tables);
const g1 = { lord: 1, level: 1, stage: 0, star: 1 };
const g2 = { lord: 10, level: 1, stage: 1, star: 1 };
const g4 = { lord: 10, level: 2, stage: 1, star: 1 };
const finger = (b: any) => {
  const p = b.nearestPawn ?? b.pawns.values().next().value;
  if (p) b.OnTouchStart(Math.round(p.x * 10) / 10, Math.round(p.y * 10) / 10);
};
for (const n of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]) {
  const g = n === 1 ? g1 : n < 4 ? g2 : g4;
  for (const [name, player] of Object.entries({ automatic, guidedHands, finger })) {
    const t = Array.from({ length: 8 }, (_, s) => tryStage(70100 + n, g, player as any, s + 1));
    console.log(
      n,
      name,
      tab.stage[70100 + n]!.morale!.toFixed(2),
      "won",
      t.filter((x) => x.won).length,
      "/8 seconds",
      Math.min(...t.map((x) => x.seconds)),
      Math.max(...t.map((x) => x.seconds)),
      "gun",
      t[0]!.gun,
    );
  }
}
