/*
 * Lays out the vehicle card with `thingCard`, for the group `bookView`.
 */
import { thingCard } from "../equipment/thingCard";

export default thingCard("bookView");
