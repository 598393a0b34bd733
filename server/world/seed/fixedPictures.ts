// The picture store: what the app asks for by name, through its `storedPicture`.
import type { Picture, Poster } from "../records";
import type { World } from "../world";

const poster = (width: number, height: number, mood: Poster["mood"], headline: string, line: string): Picture => ({
  kind: "poster",
  width,
  height,
  mood,
  headline,
  line,
});

const fixedPictures: Record<string, Picture> = {
  // Joining
  "welcome-campaign.jpg": poster(1050, 132, "gold", "入会キャンペーン", "期間限定のご優待"),

  // Likes and appeals

  // Looking for people

  // Certification

  // Plans and tickets
  "special-sale.jpg": poster(780, 129, "gold", "特別セール", "期間限定のご優待"),

  // News and campaigns

  // The my page
};

export function addFixedPictures(world: World) {
  for (const [name, picture] of Object.entries(fixedPictures)) world.pictures.set(name, { picture, form: "medium" });
}
