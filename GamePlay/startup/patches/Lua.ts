// Small Lua 5.3 scripts beside the game: no files, no system, no endless loops.
import { lauxlib, lua, lualib, to_luastring } from "fengari";
import { luaopen_js, push, tojs } from "fengari-interop";

/** Instructions of one call: about a second on a slow phone. */
const LONGEST = 3_000_000;
const libraries = { _G: "base", table: "table", string: "string", math: "math", utf8: "utf8" } as const;

/** `this` of a call is the Lua function's first argument. */
export type LuaFunction = { apply(self: unknown, args: unknown[]): unknown };

export class Lua {
  private readonly state = lauxlib.luaL_newstate();

  /** `globals`: what scripts can use beside the language's own. */
  constructor(globals: Record<string, (...args: any[]) => unknown>) {
    const { state } = this;
    const open = (name: string, f: (L: object) => number) => {
      lauxlib.luaL_requiref(state, to_luastring(name), f, 1);
      lua.lua_pop(state, 1);
    };
    for (const [name, library] of Object.entries(libraries)) open(name, lualib[`luaopen_${library}`]);
    open("js", luaopen_js);
    this.hideConstructors();
    for (const name of ["js", "load", "loadfile", "dofile"]) {
      lua.lua_pushnil(state);
      lua.lua_setglobal(state, to_luastring(name));
    }
    for (const name in globals) {
      push(state, (...args: unknown[]) => globals[name]!(...args));
      lua.lua_setglobal(state, to_luastring(name));
    }
  }

  /** Through a constructor's constructor a script could make any code of its own. */
  private hideConstructors(): void {
    const { state } = this;
    lauxlib.luaL_getmetatable(state, to_luastring("js object"));
    lua.lua_pushcfunction(state, (L) => {
      const [object, key] = [tojs(L, 1), String(tojs(L, 2))];
      push(L, key === "constructor" ? undefined : object[key]);
      return 1;
    });
    lua.lua_setfield(state, -2, to_luastring("__index"));
    lua.lua_pop(state, 1);
  }

  /** Runs a script; gives the functions of the table that it returns. */
  run(name: string, script: string): Record<string, LuaFunction> {
    const { state } = this;
    this.limit();
    let status = lauxlib.luaL_loadbuffer(state, to_luastring(script), null, to_luastring(`@${name}`));
    if (status === lua.LUA_OK) status = lua.lua_pcall(state, 0, 1, 0);
    if (status !== lua.LUA_OK) {
      const why = tojs(state, -1);
      lua.lua_pop(state, 1);
      throw new Error(String(why));
    }
    const functions: Record<string, LuaFunction> = {};
    if (lua.lua_istable(state, -1))
      for (lua.lua_pushnil(state); lua.lua_next(state, -2); lua.lua_pop(state, 1))
        if (lua.lua_isfunction(state, -1)) functions[tojs(state, -2)] = this.limited(tojs(state, -1));
    lua.lua_pop(state, 1);
    return functions;
  }

  private limited(f: LuaFunction): LuaFunction {
    return {
      apply: (self, args) => {
        this.limit();
        return f.apply(self, args);
      },
    };
  }
  private limit(): void {
    const stop = (L: object) => void lauxlib.luaL_error(L, to_luastring("runs too long"));
    lua.lua_sethook(this.state, stop, lua.LUA_MASKCOUNT, LONGEST);
  }
}
