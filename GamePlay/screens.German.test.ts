import { testScreens } from "./testing/screens";

testScreens("German");
