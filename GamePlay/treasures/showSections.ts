import type { Ui } from "#engine/prefab";
import type { Section } from "./describe";
import type { sections } from "./parts";

type Sections = Ui<{ n?: { s: NonNullable<ReturnType<typeof sections>["h"]> } }>["s"];

export function showSections(ui: Sections, all: readonly Section[]): void {
  ui.show(all, (part, { title, note = "", icon, dark, lines, tap, explain }) => {
    part.title.text = title;
    part.note.text = note;
    part.note.visible = !!note;
    part.icon.visible = !!icon;
    if (icon) part.icon.show({ icon, locked: dark });
    part.icon.onTap(tap);
    part.info.visible = !!explain;
    part.info.onTap(explain);
    part.lines.show(lines, (line, { text, value = "", gain = "", locked }) => {
      line.text.text = text;
      line.value.text = value;
      line.value.visible = !!value;
      line.gain.text = gain;
      line.gain.visible = !!gain;
      line.lock.visible = !!locked;
      line.text.node.opacity = line.value.node.opacity = locked ? 150 : 255;
    });
  });
}
