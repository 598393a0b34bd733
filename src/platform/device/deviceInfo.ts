/*
 * Gathers the model name and system version that expo-device reads, either of which can be null.
 */
import { modelName, osVersion } from "expo-device";

export const deviceInfo = { modelName, osVersion };
