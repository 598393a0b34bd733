/**
 * Makes a value fit for HTML text and quoted attributes by turning each special sign into its
 * numeric reference, so "a<b" becomes "a&#60;b"; null and undefined become an empty string.
 */
export const escaped = (value: unknown) =>
  String(value ?? "").replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
