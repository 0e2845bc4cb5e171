// Built into one script and run by other JavaScript engines, which know neither modules nor a console.
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import "../../GamePlay/battle/layouts/modes";
import { cases } from "./cases";
import { playRecorded } from "./live";

declare const print: (line: string) => void;

fillTab(tables);
for (const name in cases) for (const seed of [1, 2]) print(`${name} ${seed} ${playRecorded(name, seed).result.check}`);
