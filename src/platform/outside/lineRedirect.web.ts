// The consent page opens in a second window. Back at this address, the entry hands the answer to the first one.
export const lineRedirect: typeof import("./lineRedirect").lineRedirect = () => ({
  address: `${location.origin}/line-auth`,
  linkScheme: "lineauth",
});
