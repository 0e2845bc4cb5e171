// The server that is measured, in a process of its own: file, port, and the time by its clock, in seconds. Each further time
// that it is told it goes there, and says when all that happens then is done.
import { setTimeout as pause } from "node:timers/promises";
import { Clock } from "../../server/Clock";
import { startServer } from "../../server/start";

const [dataFile, port, time] = process.argv.slice(2);
const clock = new Clock();
clock.set(Number(time));
const { game, port: taken } = await startServer({ port: Number(port), dataFile, clock });
process.on("message", async (time: number) => {
  clock.set(time);
  game.catchUp();
  while (game.isBusy) await pause(10);
  process.send!(process.resourceUsage().maxRSS / 1024);
});
process.on("disconnect", () => process.exit());
process.send!(taken);
