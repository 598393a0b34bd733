import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from "expo/config-plugins";

/** The colour of the system's own alert buttons, text cursors and selections, which are teal otherwise. */
const withAccentColor: ConfigPlugin<string> = (config, value) =>
  withAndroidStyles(config, (mod) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    const item = { add: true, parent, name: "colorAccent", value };
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, item);
    return mod;
  });

export default withAccentColor;
