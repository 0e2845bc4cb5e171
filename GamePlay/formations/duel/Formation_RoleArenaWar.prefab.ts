import { twoTeamsBoard } from "./parts";

export default twoTeamsBoard();
