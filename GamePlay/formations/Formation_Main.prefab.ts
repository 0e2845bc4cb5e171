import { board } from "./board/parts";

export default board();
