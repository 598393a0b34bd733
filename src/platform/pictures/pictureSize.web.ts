import { Image } from "react-native";

// A browser has one cache, and the other package's way would need the leave of each picture's server.
export const pictureSize: typeof import("./pictureSize").pictureSize = (url) =>
  new Promise((resolve, reject) => Image.getSize(url, (width, height) => resolve({ width, height }), reject));
