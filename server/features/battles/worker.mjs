// What a worker starts with: Node.js 20 can't begin with a file in TypeScript.
import { register } from "tsx/esm/api";

register();
await import("./worker.ts");
