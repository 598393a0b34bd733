/**
 * Types imported PNG and WebP pictures alike, as a number or an image source.
 */
declare module "*.png" {
  const source: number | import("expo-image").ImageSource;
  export default source;
}

declare module "*.webp" {
  export { default } from "*.png";
}
