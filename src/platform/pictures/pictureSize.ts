import { Image } from "expo-image";

type Size = { width: number; height: number };

/** Of a picture on the web, which this loads into the cache that it is drawn from. React Native's own has another. */
export async function pictureSize(url: string): Promise<Size> {
  const picture = await Image.loadAsync(url);
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
