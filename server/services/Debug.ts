/*
 * Turns a typed line into a command from one table and runs it for the calling player; help is put
 * together from the same table, so a new entry is listed without more work.
 */
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { type Call, Refusal, type Service } from "../Call";
import { grant } from "../items";
import { makeRich } from "../rich";

type Command = { help: string; run(call: Call, ...values: number[]): void };

const commands: { [name: string]: Command } = {
  item: { help: "item <id> <count>", run: (call, id = 0, count = 1) => grant(call, [[id, count]]) },
  stage: {
    help: "stage <id>",
    run({ player }, id = 0) {
      if (!tab.stage[id]) throw new Refusal(RET.Refused);
      player.battle.stageId = id;
    },
  },
  time: { help: "time <seconds>", run: ({ clock }, seconds = 0) => clock.shift(seconds * 1000) },
  rich: { help: "rich", run: makeRich },
};

/** Commands for development; a server that does not offer them refuses. */
export const Debug: Service<"DebugServer"> = {
  ReqCommand(call, { str }) {
    const [name = "", ...values] = str.trim().split(/\s+/);
    if (name === "help")
      return {
        str: Object.values(commands)
          .map(({ help }) => help)
          .join("\n"),
      };
    // Only the table's own keys count: a plain lookup would find inherited names such as toString
    // and try to run them.
    const command = Object.hasOwn(commands, name) ? commands[name] : undefined;
    if (!command) throw new Refusal(RET.Refused);
    // Words left out take the command's defaults: "item 5" grants one of item 5.
    command.run(call, ...values.map(Number));
    return { str: "ok" };
  },
};
