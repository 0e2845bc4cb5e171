// Plays a battle without a screen and shows how it ended: npm run battle -- <case> [seed]
// Plays the whole main line with what a player has by each stage: npm run battle -- pace
// Measures anew how strong its enemies may be: npm run battle -- bearable
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import "../GamePlay/battle/layouts/modes";
import { enterBattle } from "../GamePlay/battle/fighters/enterBattle";
import type { BattleResultRecord, SkillStat } from "../GamePlay/battle/sim/types";
import { answerLimits, measureAll } from "./battles/bearable";
import { cases, mainLine, record } from "./battles/cases";
import { type Player, playLive } from "./battles/live";
import { tryAllStages } from "./battles/pace";

const [name = "", seed = "1"] = process.argv.slice(2);
const stage = Number(name);
if (!cases[name] && !stage && !["pace", "bearable"].includes(name)) {
  console.log(
    `npm run battle -- <case> [seed]\n\nA case is a stage of the main line (70101), the whole main line (pace), or one of:\n${Object.keys(cases).join(" ")}`,
  );
  process.exit(name ? 1 : 0);
}

fillTab(tables);
if (name === "pace") console.table(tryAllStages());
if (name === "bearable" && process.send) {
  answerLimits();
  await new Promise(() => {});
}
if (name === "bearable") await measureAll();
if (name === "pace" || name === "bearable") process.exit();
const server = stage ? mainLine(stage, stage, Number(seed)) : record(name, Number(seed));
const autoBattle: Player = (logic) => {
  if (!logic.GetAutoBattle()) logic.SetAutoBattle(true);
};
let result: BattleResultRecord | undefined;
do
  enterBattle(server, server.typeId, {
    BattleBegin: (info) => {
      const logic = playLive(info, autoBattle);
      result = logic.battleResult;
    },
  });
while (server.battleRound && !result);

/** What each fighter of a side did. */
const row = (name: string | undefined, { id, damage, heal, hurt, shield, ...rest }: SkillStat & { hp?: number }) => ({
  name: name ?? id,
  level: rest.level,
  damage,
  heal,
  hurt,
  shield,
  "hp %": rest.hp ?? "",
});

function show(title: string, { win, tick, battleTime, stat = [], rounds = [] }: BattleResultRecord): void {
  console.log(
    `\n${title}: ${win ? "won" : "lost"} after ${battleTime} s${tick === undefined ? "" : `, at tick ${tick}`}`,
  );
  for (const { playerName, dhp, hero, gun, skill } of stat) {
    console.log(`\n${playerName ?? ""}${dhp === undefined ? "" : `, damage to the boss: ${dhp}`}`);
    console.table([
      ...[...hero, ...gun].map((one) => row(tab.heroBase[one.id]?.name, one)),
      ...skill.map((one) => row(tab.skillPlayer[one.id]?.name, one)),
    ]);
  }
  rounds.forEach((round, i) => {
    show(`round ${i + 1}`, round);
  });
}

if (!result) throw new Error("the battle has no end");
show(`${name}, seed ${seed}`, result);
console.log(`\ncheck: ${result.check}`);
