import { ActCashGiftDialog } from "./ActCashGiftDialog";

/** The same every day and every week. */
export class ActDailyBenefitsLayer extends ActCashGiftDialog {}
