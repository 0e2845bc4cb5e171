// Runs one of the commands, after writing the code that it is built from: on a fresh clone there is none yet.
import { resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { generateMessages } from "./protoGen";
import { listServerFeatures } from "./serverList";
import { listStrengths } from "./strengthList";
import { listTables } from "./tableList";

const [command, ...args] = process.argv.slice(2);
generateMessages();
listTables();
listServerFeatures();
listStrengths();
const program = resolve(import.meta.dirname, `${command}.ts`);
process.argv = [process.argv[0]!, program, ...args];
await import(pathToFileURL(program).href);
