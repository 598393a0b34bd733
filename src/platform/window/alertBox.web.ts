// `Alert` does nothing in a browser. A modal <dialog> lies above every window of the app and keeps the focus.
const css = `
  .alert-box { width: 312px; max-width: calc(100vw - 48px); box-sizing: border-box; padding: 24px 24px 12px; border: 0;
    border-radius: 14px; outline: 0; color: #3E3A39; font-family: system-ui, sans-serif; white-space: pre-wrap;
    overflow-wrap: anywhere; word-break: auto-phrase; box-shadow: 0 8px 32px rgba(0, 0, 0, 0.24); }
  .alert-box::backdrop { background: rgba(0, 0, 0, 0.4); }
  .alert-box h2 { margin: 0; font-size: 17px; line-height: 25px; }
  .alert-box p { margin: 10px 0 0; font-size: 14px; line-height: 22px; }
  .alert-box div { display: flex; flex-wrap: wrap; justify-content: flex-end; margin: 12px -12px 0 0; }
  .alert-box button { min-width: 56px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px;
    background: none; color: #A37A52; font: inherit; font-size: 15px; font-weight: bold; cursor: pointer; }
  .alert-box button:active { background: #FAF9F0; }
  .alert-box button.destructive { color: #DB4E3B; }
`;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, fields: Partial<HTMLElementTagNameMap[Tag]> = {}) {
  return Object.assign(document.createElement(tag), fields);
}

function addStyles() {
  const id = "alert-box-styles";
  if (!document.getElementById(id)) document.head.append(element("style", { id, textContent: css }));
}

/** The second click of a double one was meant for what stood there before this alert came up. */
const isOwnClick = (click: MouseEvent) => click.detail < 2;

export const showAlertBox: typeof import("./alertBox").showAlertBox = ({ title, message, buttons }, onAnswer) => {
  const box = element("dialog", { className: "alert-box", role: "alertdialog", ariaLabel: title, tabIndex: -1 });
  const answer = (position?: number) => {
    if (!box.isConnected) return;
    box.close();
    box.remove();
    onAnswer(position);
  };

  const row = element("div");
  row.append(
    ...buttons.map(({ text, style = "default" }, position) =>
      element("button", {
        textContent: text,
        className: style,
        onclick: (click) => isOwnClick(click) && answer(position),
      }),
    ),
  );
  box.append(element("h2", { textContent: title }), message ? element("p", { textContent: message }) : "", row);

  // Only a button answers. A key that got out would close the modal below.
  box.onkeydown = (event) => {
    if (event.key === "Escape") event.preventDefault();
  };
  box.onkeyup = (event) => event.stopPropagation();
  box.onclose = () => answer();

  addStyles();
  document.body.append(box);
  box.showModal();
  box.focus();
};
