import type { Label } from "#engine/text";

/** Writes a number on a dialog's chalkboard or menu. */
export function writeRow(cell: { name: Label; value: Label }, [name, value]: readonly [string, string]): void {
  cell.name.text = name;
  cell.value.text = value;
}
