import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { Clock } from "./Clock";
import { Game } from "./Game";
import { memoryStore } from "./storage/Store";

const ID = 1000004;

test("who played before there was gear keeps line-ups, skills and paid tasks, and can use what is new", () => {
  fillTab(tables);
  const store = memoryStore();
  const lines = readFileSync(new URL("testing/earlierPlayer.txt", import.meta.url), "utf8")
    .trim()
    .split("\n");
  store.write(lines.map((line) => line.split(/ (.*)/) as [string, string]));
  const game = new Game(new Clock(), store);
  game.arrive(ID);
  const { data, own } = game.read(ID);
  let sn = own.asked.last;
  const ask = (what: string, request = {}) =>
    game.answer(ID, rpcMap[what]!, { ...request, head: { sn: ++sn, guide: 9 } }).result.code;

  const [form] = data.forms.forms;
  expect(form!.team[0]!.skills).toEqual({ 1: { id: 1 }, 2: { id: 2 }, 3: { id: 3 } });
  expect(ask("Formation.Save", { form }), "the line-up").toBe(RET.Success);
  expect(ask("Equip.DisLevel", { gridId: 1 }), "equipment").toBe(RET.Success);

  const news = () => {
    const { battle, clDBSave } = game.read(ID).data;
    const rows = Object.values(tab.systemOpen).filter((row) => row!.btn && !clDBSave.systemOpen[row!.id]);
    return rows.filter((row) => row!.OB! <= battle.stageId).length;
  };
  expect(news(), "new doors to be told of").toBe(3);
  // Who was here between two updates has heard of none that came with the second.
  game.change(ID, ({ own, player }) => {
    own.upToDate = 5;
    player.clDBSave.systemOpen = {};
  });
  expect(news(), "later doors to be told of").toBe(3);

  const { jobs } = data.major;
  const paid = jobs.filter(({ hasTake }) => hasTake).map(({ id }) => tab.taskContent[id]!.des);
  expect(new Set(paid)).toEqual(
    new Set([
      ...["点击街道，让主炮瞄准3次", "到达主线第2关", "升级2次", "到达主线第5关"],
      ...["领取打工收入", "店长升到5级", "到达主线第10关"],
    ]),
  );
  for (const { id, progs } of jobs) expect(progs[0]!.type).toBe(tab.taskContent[id]!.cd[0]![0]);
});
