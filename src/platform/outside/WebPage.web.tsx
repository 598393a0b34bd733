// A frame does not tell where its page leads, so the local server's pages say it themselves:
//   parent.postMessage({ link: "velmoria://mypage" }, "*")
import { useEffect, useEffectEvent, useRef } from "react";
import { useWebPageRule } from "./webPageRule";

// Like a web view, the frame lets no page take the app's own window elsewhere.
const sandbox = "allow-scripts allow-same-origin allow-forms allow-popups";

export const WebPage: typeof import("./WebPage").WebPage = (props) => {
  const { uri, title, onLoadEnd } = props;
  const { isShown, visit } = useWebPageRule(props);
  const frame = useRef<HTMLIFrameElement>(null);

  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (!frame.current || source !== frame.current.contentWindow || origin !== new URL(uri).origin) return;
    if (typeof data?.link === "string") visit(data.link);
  });
  useEffect(() => {
    const listener = (message: MessageEvent) => hear(message);
    window.addEventListener("message", listener);
    return () => window.removeEventListener("message", listener);
  }, []);

  if (!isShown) return null;
  return (
    <iframe
      ref={frame}
      src={uri}
      title={title}
      sandbox={sandbox}
      onLoad={() => onLoadEnd?.()}
      style={{ flex: 1, width: "100%", border: 0 }}
    />
  );
};

// The browser itself asks for what the page needs.
export const askForPageCamera: typeof import("./WebPage").askForPageCamera = async () => {};
