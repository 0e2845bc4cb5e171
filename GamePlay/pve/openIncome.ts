/*
 * Opens the income dialog through the helper of the later screens.
 */
import { showLaterDialog } from "../later/screens";

export function openIncome(): void {
  showLaterDialog("afkDialog", "AfkDialog");
}
