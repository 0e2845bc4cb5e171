import { testScreens } from "./testing/screens";

testScreens("Chinese");
