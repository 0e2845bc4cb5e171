/*
 * Gathers the services into one table, where a service and its method can be looked up by name.
 */
import type { Requests } from "#proto/gen/messages";
import type { Service } from "../Call";
import { Afk } from "./Afk";
import { Battle } from "./Battle";
import { Debug } from "./Debug";
import { Formation } from "./Formation";
import { Heroes } from "./Heroes";
import { Item } from "./Item";
import { Player } from "./Player";
import { Refresh } from "./Refresh";
import { Task } from "./Task";

/**
 * The name "AfkServer" gives the key Afk, whose value must then serve AfkServer; every key is
 * optional, so a service can be left out.
 */
type Services = { [S in keyof Requests as S extends `${infer Name}Server` ? Name : never]?: Service<S> };

/** By the names of the messages' services. */
const offered: Services = { Afk, Battle, Debug, Formation, Heroes, Item, Player, Refresh, Task };
/**
 * Under plain string keys any name can be asked for, so the type says that the result may be
 * undefined.
 */
export const services = offered as { [service: string]: { [method: string]: unknown } | undefined };
