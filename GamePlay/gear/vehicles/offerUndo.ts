import { ShowDialog } from "#main/BaseView";
import type { VehicleRecord } from "./BookRecords";

interface Raising {
  ui: Record<"again" | "apart", { onTap(f: () => void): void }>;
  close(): void;
}
/** Whoever raises a vehicle can start over with it, or take others apart for it. */
export function offerUndo(dialog: Raising, vehicle: () => VehicleRecord): void {
  const { again, apart } = dialog.ui;
  again.onTap(() => {
    const itemData = vehicle();
    dialog.close();
    ShowDialog("bookView", "BookRecycleDialog", { itemData });
  });
  apart.onTap(() => {
    dialog.close();
    ShowDialog("bookView", "BookRecycleListDialog");
  });
}
