import { receiptScreen } from "./receiptScreen";

export default receiptScreen({});
