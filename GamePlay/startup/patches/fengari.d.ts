/**
 * Types for the Lua machine and its bridge to JavaScript values, as far as Lua.ts uses them.
 * Values travel over the stack of a state: pushes add on top, and negative indexes count down from
 * there, -1 being the top.
 */
declare module "fengari" {
  /** Bytes, as Lua keeps its texts. */
  type LuaText = Uint8Array;
  type State = object;
  export const to_luastring: (text: string) => LuaText;
  export const lua: {
    readonly LUA_OK: number;
    readonly LUA_MASKCOUNT: number;
    /**
     * Gives a status instead of throwing; when it is not LUA_OK, the error value lies on top of
     * the stack.
     */
    lua_pcall(L: State, args: number, results: number, handler: number): number;
    lua_pop(L: State, n: number): void;
    lua_setglobal(L: State, name: LuaText): void;
    lua_sethook(L: State, hook: (L: State) => void, mask: number, count: number): void;
    lua_pushnil(L: State): void;
    lua_pushcfunction(L: State, f: (L: State) => number): void;
    lua_setfield(L: State, index: number, name: LuaText): void;
    /**
     * Takes the key from the top and pushes the next key and its value, or gives 0 and pushes
     * nothing at the end.
     */
    lua_next(L: State, index: number): number;
    lua_istable(L: State, index: number): boolean;
    lua_isfunction(L: State, index: number): boolean;
  };
  export const lauxlib: {
    luaL_newstate(): State;
    luaL_getmetatable(L: State, name: LuaText): void;
    luaL_requiref(L: State, name: LuaText, open: (L: State) => number, global: number): void;
    luaL_loadbuffer(L: State, code: LuaText, size: null, name: LuaText): number;
    luaL_error(L: State, text: LuaText): number;
  };
  type Open = (L: State) => number;
  export const lualib: Record<
    "luaopen_base" | "luaopen_table" | "luaopen_string" | "luaopen_math" | "luaopen_utf8",
    Open
  >;
}
declare module "fengari-interop" {
  export const push: (L: object, value: unknown) => void;
  export const tojs: (L: object, index: number) => any;
  export const luaopen_js: (L: object) => number;
}
