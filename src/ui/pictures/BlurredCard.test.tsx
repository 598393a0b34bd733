/*
 * Checks on both sides of Android's API 31 that the card uses one kind of blur and not the other:
 * the photo's own, or a `BlurView`.
 */
import { render, screen } from "@testing-library/react-native";
import { BlurView } from "expo-blur";
import { Image as NativeImage } from "expo-image";
import { Platform } from "react-native";
import { BlurredCard } from "./BlurredCard";
import { Image } from "./Image";

// On 30 the intensity of 50 is halved to a radius of 25. On 31 no context value is provided, so
// the photo's stays undefined.
test.each([
  { version: 30, photoBlur: 25, views: 0 },
  { version: 31, photoBlur: undefined, views: 1 },
])("on Android's API $version the photo's own blur is $photoBlur", ({ version, photoBlur, views }) => {
  jest.spyOn(Platform, "Version", "get").mockReturnValue(version);
  render(
    <BlurredCard intensity={50}>
      <Image source="https://images.example/face.jpg" />
    </BlurredCard>,
  );
  expect(screen.UNSAFE_getByType(NativeImage).props.blurRadius).toBe(photoBlur);
  expect(screen.UNSAFE_queryAllByType(BlurView)).toHaveLength(views);
});
