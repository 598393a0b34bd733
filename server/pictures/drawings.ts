// The pictures of the made-up world, as SVG.
import type { Picture } from "../world/records";

// Left to itself, the style lets people cry, vomit and wear hats.
const hair = {
  Man: ["shortFlat", "shortRound", "shortWaved", "shortCurly", "theCaesar", "theCaesarAndSidePart"],
  Woman: ["bob", "bun", "curvy", "longButNotTooLong", "miaWallace", "straight01", "straight02", "straightAndStrand"],
} as const;
const clothes = [
  "blazerAndShirt",
  "collarAndSweater",
  "shirtCrewNeck",
  "blazerAndSweater",
  "shirtVNeck",
  "hoodie",
] as const;
const clothesColours = ["3c4f5c", "f4f1ea", "8fa3b0", "b98d7b", "5b6f5a", "d9c5a8", "262e33"];
const grounds = ["efe3d3", "dde7e3", "e9dcdc", "dbe2ec", "eee9d5"];

export async function drawPortrait({ person, gender, outfit }: Extract<Picture, { kind: "portrait" }>) {
  const [{ createAvatar }, { avataaars }] = await Promise.all([
    import("@dicebear/core"),
    import("@dicebear/collection"),
  ]);
  // The face follows the person; clothes and ground change from photo to photo.
  const forThisPhoto = <T>(choices: readonly T[]) => [choices[(person + outfit) % choices.length]!];
  return createAvatar(avataaars, {
    seed: `member-${person}`,
    size: 600,
    scale: 92,
    translateY: 5,
    top: [...hair[gender]],
    hairColor: ["2c1b18", "2c1b18", "4a312c", "724133"],
    skinColor: ["ffdbb4", "f8d9bd", "edc4a0"],
    eyes: ["default", "default", "happy"],
    eyebrows: ["defaultNatural", "default"],
    mouth: ["smile", "default", "twinkle"],
    accessories: ["prescription02", "round"],
    accessoriesColor: ["3c4f5c"],
    accessoriesProbability: 12,
    facialHairProbability: 0,
    clothing: forThisPhoto(clothes),
    clothesColor: forThisPhoto(clothesColours),
    backgroundColor: forThisPhoto(grounds),
  }).toString();
}

/** A golden band; the app writes a sale's text and deadline itself. */
export const drawBand = (width: number, height: number) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="gold"><stop stop-color="#A37A52"/><stop offset=".5" stop-color="#DFBC99"/><stop offset="1" stop-color="#A37A52"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#gold)"/>
    <g fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="${height / 40}">
      <circle cx="${width - height * 0.75}" cy="50%" r="${height * 0.3}"/>
      <circle cx="${width - height * 0.4}" cy="50%" r="${height * 0.3}"/>
    </g>
  </svg>`;
