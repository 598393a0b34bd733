import { setStringAsync } from "expo-clipboard";

const isLocalPicture = (url: string) => /^(data|blob):/.test(url);

/** The address of a picture in this page would mean nothing to whoever gets it: the picture goes as a file. */
async function withPicture(text: string, url: string): Promise<ShareData> {
  const picture = await (await fetch(url)).blob();
  const files = [new File([picture], picture.type.replace("/", "."), { type: picture.type })];
  return navigator.canShare?.({ files }) === false ? { text } : { text, files };
}

export const openShareSheet: typeof import("./share").openShareSheet = async ({ title, message, url = "" }) => {
  if (!navigator.share) return setStringAsync(!url || isLocalPicture(url) ? message : `${message} ${url}`);

  try {
    await navigator.share(
      isLocalPicture(url)
        ? await withPicture(message, url)
        : { ...(title && { title }), text: message, ...(url && { url }) },
    );
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === "AbortError") return false;
    throw error;
  }
};
