/*
 * Puts the test platform in place once before the tests run, and imports ./kinds just for what
 * loading it does.
 */
import { beforeAll, expect, test } from "vitest";
import { build } from "./build";
import type { Component } from "./Component";
import type { NodeData } from "./data";
import "./kinds";
import { layout } from "./layout";
import { alive, Node } from "./Node";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";
import { box, col, grid, holder, label, mask, row, sprite } from "./prefab";

beforeAll(() => setPlatform(testPlatform()));
