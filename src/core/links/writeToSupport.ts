/*
 * Opens a mail to support; a failure to open it is reported, not thrown.
 */
import { Linking } from "react-native";
import { reportError } from "../crash/crashReporter";
import { settings } from "../settings/environment";

export const writeToSupport = () => Linking.openURL(`mailto:${settings.supportEmail}`).catch(reportError);
