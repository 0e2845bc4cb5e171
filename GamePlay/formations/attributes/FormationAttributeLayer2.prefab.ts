import { tradePage } from "./parts";

export default tradePage();
