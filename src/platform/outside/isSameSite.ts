const siteOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/** Read as the browser reads it: "https://velmoria.example@other.example" is a page of the other site. */
export function isSameSite(one: string, other: string) {
  const site = siteOf(one);
  return site !== undefined && site === siteOf(other);
}
