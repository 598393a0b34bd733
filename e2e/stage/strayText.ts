/**
 * Runs in the page. Text that stands directly in a view, such as the 0 of `count && …`, is drawn by a browser
 * and refused by the phone: here it becomes an uncaught error.
 */
export function refuseStrayText() {
  function check(added: Node) {
    // Every view begins with the same generated class as the outermost one.
    const viewClass = document.querySelector("#root > div")?.classList[0];
    const texts = document.createNodeIterator(added, NodeFilter.SHOW_TEXT);
    for (let text = texts.nextNode(); text && viewClass; text = texts.nextNode()) {
      if (!text.parentElement?.classList.contains(viewClass)) continue;
      throw new Error(
        `"${text.textContent}" stands outside a Text, in: ${text.parentElement.textContent?.slice(0, 80)}`,
      );
    }
  }
  new MutationObserver((changes) => changes.forEach(({ addedNodes }) => addedNodes.forEach(check))).observe(document, {
    childList: true,
    subtree: true,
  });
}
