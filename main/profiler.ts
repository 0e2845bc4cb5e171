/*
 * Shows drawing statistics as text on a layer of its own while switched on. Showing makes the
 * label on first use, notes the clock and the frame count, and hands the refresh to the scheduler.
 * A refresh works out averages from what has passed since those two were noted, writes the text
 * and notes them anew, so a figure covers only the stretch since the last one.
 */
import { drawn } from "#engine/backend";
import { pace } from "#engine/frames";
import { frame } from "#engine/log";
import { Node } from "#engine/Node";
import { underway } from "#engine/pages";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { Label } from "#engine/text";
import type { TextStyle } from "#engine/textStyles";
import { ScheduleManager } from "./ScheduleManager";

const EVERY = 500;
/** From the upper left corner: below the bar that screens have there. */
const LEFT = 12;
const TOP = 110;
const style: TextStyle = { font: "monospace", size: 20, fill: "#FFFFFF", outline: { color: "#000000", width: 4 } };
/**
 * A count that is not known gives "-", while 0 bytes gives "0.0"; 1572864 bytes give "1.5".
 */
const megabytes = (bytes?: number) => (bytes === undefined ? "-" : (bytes / 2 ** 20).toFixed(1));

/** Seven lines about the drawing, while somebody wants to see them. */
export class Profiler {
  private lines: Label | undefined;
  private since = 0;
  private frames = 0;

  constructor(private readonly layer: Node) {
    layer.visible = false;
  }

  show(on: boolean): void {
    this.layer.visible = on;
    const schedule = ScheduleManager.Instance();
    // The label stays on the hidden layer and is used again at the next show.
    if (!on) return schedule.CleanDelayCall(this);
    if (!this.lines) {
      const node = this.layer.add(new Node("lines"));
      node.setAnchor(0, 1);
      this.lines = new Label(node);
      this.lines.align = "left";
      this.lines.setStyle(style);
    }
    // Must come before the first refresh, or its average would also cover the time while nothing
    // was shown.
    this.begin();
    schedule.DelayCall(EVERY, this, () => this.refresh());
  }

  private begin(): void {
    this.since = platform.now();
    this.frames = frame.count;
  }
  private refresh(): void {
    // Milliseconds a frame: 500 ms in which 30 frames were counted give 16.7 ms, and 60 frames a
    // second further down. With no frame in between, the division gives Infinity and the rate
    // reads 0.
    const time = (platform.now() - this.since) / (frame.count - this.frames);
    const { drawCalls = "-", triangles = "-", bufferMemory, textureMemory } = drawn();
    // Positions count from the middle of the screen with y upwards, so on a screen of 750 by 1334
    // the text starts at -363, 557. Doing this at each refresh follows a change of the screen's
    // size.
    this.lines!.node.setPositionXY(LEFT - screen.w / 2, screen.h / 2 - TOP);
    this.lines!.text = [
      `frame time      ${time.toFixed(1)} ms`,
      `triangles       ${triangles}`,
      `draw calls      ${drawCalls}`,
      `buffer memory   ${megabytes(bufferMemory)} MB`,
      `texture memory  ${megabytes(textureMemory)} MB`,
      `frames          ${Math.round(1000 / time)} / ${pace.rate}`,
      `files underway  ${underway.files}`,
    ].join("\n");
    this.begin();
  }
}
