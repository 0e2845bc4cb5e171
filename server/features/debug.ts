// Commands for development; a server that does not offer them refuses.
import { tab } from "#content/tab";
import { log } from "#engine/log";
import { RET } from "#proto/RET";
import { type Call, type Feature, Refusal } from "../Feature";
import { makeRich } from "../rich";
import { grant } from "./items";

/**
 * Runs typed commands by name and answers with text. ReqCommand splits the line, looks the name up
 * in the table and passes the remaining words on as strings, which each command checks for itself.
 * A new entry in the table can be called at once and shows up in the help.
 */
interface Command {
  help: string;
  /** What to write behind "=", a value after the other. */
  values?: string;
  /** Answers "ok" unless it has more to say. */
  run(call: Call, ...values: string[]): unknown;
}

/**
 * Empty text has to be caught apart, since Number("") is 0. "1.5" and "abc" are refused as well.
 */
function number(text = ""): number {
  const value = Number(text);
  if (!text || !Number.isSafeInteger(value)) throw new Refusal(RET.Refused);
  return value;
}

const commands: { [name: string]: Command } = {
  item: {
    help: "puts into the bag",
    values: "id count",
    // Without a count, one is given.
    run: (call, id, count = "1") => grant(call, [[number(id), number(count)]]),
  },
  stage: {
    help: "goes to a stage",
    values: "id",
    run({ player }, id) {
      if (!tab.stage[number(id)]) throw new Refusal(RET.Refused);
      player.battle.stageId = number(id);
    },
  },
  time: {
    help: "moves the clock, by seconds or to a time",
    values: "2027-03-13 19:58",
    run({ clock }, ...words) {
      try {
        // The line was split at its spaces, so a date and time are joined again before they are
        // read. A lone whole number is a shift in seconds: "-60" moves the clock by -60000 ms.
        if (/^-?\d+$/.test(words.join(" "))) clock.shift(Number(words[0]) * 1000);
        else clock.set(clock.read(words.join(" ")));
      } catch (e) {
        // The reason goes to the log, while the caller gets the same refusal as for other bad
        // input.
        log((e as Error).message);
        throw new Refusal(RET.Refused);
      }
    },
  },
  rich: { help: "gives everything", run: makeRich },
  getFtPower: {
    help: "power by team and seat",
    values: "formation",
    run({ player }, type = "0") {
      const form = player.forms.forms.find((one) => one.type === number(type));
      if (!form) throw new Refusal(RET.Refused);
      // Teams are numbered from 1 although the list starts at 0. A first team with power 500 on
      // seat 2 gives {"1":{"2":{"总战力":500}}}.
      const powerOf = (grid: (typeof form.team)[0]["grid"]) =>
        Object.fromEntries(Object.entries(grid).map(([seat, { power }]) => [seat, { 总战力: power }]));
      return JSON.stringify(Object.fromEntries(form.team.map(({ grid }, i) => [i + 1, powerOf(grid)])));
    },
  },
};

/** A line each, as the developers' console reads them. */
const help = (): string =>
  Object.entries(commands)
    .map(([name, { help, values }]) => `[${help}]:${name}${values ? `=${values}` : ""}`)
    .join("\n");

export default {
  services: {
    Debug: {
      /** "name", "name=values" or "name values". */
      ReqCommand(call, { str }) {
        if (call.world.site.isPublic) throw new Refusal(RET.Refused);
        // "item=5 3" becomes the name "item" with the values "5" and "3".
        const [name = "", ...values] = str.trim().split(/[\s=]+/);
        if (name === "help") return { str: help() };
        // Only the table's own names count; a plain lookup of "toString" would find what every
        // object inherits.
        const command = Object.hasOwn(commands, name) ? commands[name] : undefined;
        if (!command) throw new Refusal(RET.Refused);
        const answer = command.run(call, ...values);
        return { str: typeof answer === "string" ? answer : "ok" };
      },
    },
  },
} satisfies Feature;
