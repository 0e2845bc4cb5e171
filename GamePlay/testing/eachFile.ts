// Runs with every test file that plays the game. They share it: each finds it as it was, and fails on what it leaves behind.
import { afterAll, vi } from "vitest";
import { errors } from "#testing";
import { begin, end } from "./startAnew";

afterAll(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  const left = end();
  begin();
  errors.length = 0;
  if (left.length) throw new Error(`This file leaves behind: ${left.join(", ")}`);
});
