// Like a web view, the frame lets no page take the app's own window elsewhere.
const sandbox = "allow-scripts allow-same-origin allow-forms allow-popups";

export const WebPage: typeof import("./WebPage").WebPage = ({ uri, title }) => (
  <iframe src={uri} title={title} sandbox={sandbox} style={{ flex: 1, width: "100%", border: 0 }} />
);
