// Leaves out of packages what a game never uses and what can't run without a page: Lua's way to files and to the system,
// pixi's search for its surroundings.
import type { Plugin } from "vite";

const parts = [
  {
    from: /fengari\/src/,
    what: /^\.\/(loadlib|liolib|loslib)\.js$/,
    instead: "const none = () => 0; export { none as luaopen_package, none as luaopen_io, none as luaopen_os };",
  },
  {
    from: /fengari(-interop)?\/src/,
    what: /^(fs|os|util|path|child_process|readline-sync)$/,
    instead: "export default {};",
  },
  {
    from: /pixi\.js\/lib\/index\.mjs$/,
    what: /environment-(browser|webworker)\/\w+Ext\.mjs$/,
    instead:
      "const none = { extension: { type: 'environment', name: 'none', priority: -1 }, test: () => true, load: async () => {} }; export { none as browserExt, none as webworkerExt };",
  },
];
const PREFIX = "\0slim:";

export const slim = (): Plugin => ({
  name: "slim",
  enforce: "pre",
  apply: "build",
  resolveId(id, from = "") {
    const part = parts.findIndex((p) => p.from.test(from) && p.what.test(id));
    return part < 0 ? null : PREFIX + part;
  },
  load: (id) => (id.startsWith(PREFIX) ? parts[Number(id.slice(PREFIX.length))]!.instead : null),
});
