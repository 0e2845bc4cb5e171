// Commands for development; a server that does not offer them refuses.
import { tab } from "#content/tab";
import { log } from "#engine/log";
import { RET } from "#proto/RET";
import { type Call, type Feature, Refusal } from "../Feature";
import { makeRich } from "../rich";
import { grant } from "./items";

type Command = { help: string; run(call: Call, ...values: string[]): void };

function number(text = ""): number {
  const value = Number(text);
  if (!text || !Number.isSafeInteger(value)) throw new Refusal(RET.Refused);
  return value;
}

const commands: { [name: string]: Command } = {
  item: { help: "item <id> <count>", run: (call, id, count = "1") => grant(call, [[number(id), number(count)]]) },
  stage: {
    help: "stage <id>",
    run({ player }, id) {
      if (!tab.stage[number(id)]) throw new Refusal(RET.Refused);
      player.battle.stageId = number(id);
    },
  },
  time: {
    help: "time <seconds>, time 2027-03-13 19:58",
    run({ clock }, ...words) {
      try {
        if (/^-?\d+$/.test(words.join(" "))) clock.shift(Number(words[0]) * 1000);
        else clock.set(clock.read(words.join(" ")));
      } catch (e) {
        log((e as Error).message);
        throw new Refusal(RET.Refused);
      }
    },
  },
  rich: { help: "rich", run: makeRich },
};

export default {
  services: {
    Debug: {
      ReqCommand(call, { str }) {
        const [name = "", ...values] = str.trim().split(/\s+/);
        if (name === "help")
          return {
            str: Object.values(commands)
              .map(({ help }) => help)
              .join("\n"),
          };
        const command = Object.hasOwn(commands, name) ? commands[name] : undefined;
        if (!command) throw new Refusal(RET.Refused);
        command.run(call, ...values);
        return { str: "ok" };
      },
    },
  },
} satisfies Feature;
