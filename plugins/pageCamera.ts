// The web view package hands camera and microphone to every page as soon as the app has them, and has no setting for it.
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { CodeGenerator, type ConfigPlugin, withDangerousMod } from "expo/config-plugins";

/** The native id of the only web view that may ask for them. */
export const cameraPageId = "identity-check";

const client = "node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview";

const refusal = `
        View page = (View) mWebView.getParent();
        if (page == null || !"${cameraPageId}".equals(page.getTag(com.facebook.react.R.id.view_tag_native_id))) {
            request.deny();
            return;
        }
`;

const withPageCamera: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    "android",
    (mod) => {
      const file = join(mod.modRequest.projectRoot, client, "RNCWebChromeClient.java");
      const { contents } = CodeGenerator.mergeContents({
        src: readFileSync(file, "utf8"),
        tag: "page-camera",
        newSrc: refusal,
        anchor: /public void onPermissionRequest\(/,
        offset: 1,
        comment: "        //",
      });
      writeFileSync(file, contents);
      return mod;
    },
  ]);

export default withPageCamera;
