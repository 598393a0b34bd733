// A made-up member's photo, as SVG. The face follows the person; clothes, place and framing change from photo to photo.
import type { Picture } from "../world/records";

const SIZE = 600;

// Left to itself, the style lets people cry, stare with an open mouth and wear hats.
const hair = {
  Man: ["shortFlat", "shortRound", "shortWaved", "shortCurly", "theCaesarAndSidePart"],
  Woman: ["bob", "curvy", "longButNotTooLong", "miaWallace", "straight01", "straight02", "straightAndStrand"],
} as const;
const eyes = ["default", "happy", "default"] as const;
const clothes = ["blazerAndShirt", "collarAndSweater", "shirtCrewNeck", "blazerAndSweater", "shirtVNeck"] as const;
const clothesColours = ["3c4f5c", "f4f1ea", "8fa3b0", "b98d7b", "5b6f5a", "d9c5a8", "262e33"];

const lights = (colour: string, spots: [x: number, y: number, radius: number][]) =>
  spots.map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}" opacity=".55"/>`).join("");

/** The colours at the top and the bottom, and what stands before them. */
const places = {
  cafe: [
    "#f3e6d3",
    "#d9bd9a",
    lights("#fff6df", [
      [70, 90, 46],
      [500, 70, 34],
      [555, 190, 52],
      [40, 250, 28],
    ]),
  ],
  park: [
    "#e9f1e2",
    "#b4cba6",
    lights("#8fb283", [
      [30, 90, 130],
      [580, 160, 140],
      [20, 420, 90],
      [590, 480, 80],
    ]),
  ],
  sea: [
    "#d7e8f2",
    "#f6f0e3",
    '<path d="M0 380H600V500Q300 530 0 510Z" fill="#a3c8d8"/>' +
      lights("#fff", [
        [90, 110, 44],
        [140, 120, 34],
      ]),
  ],
  window: [
    "#ece8e1",
    "#ddd6cb",
    '<path d="M400 0H520V200H400ZM540 0H600V200H540ZM400 220H520V430H400ZM540 220H600V430H540Z" fill="#fffdf6"/>',
  ],
  dusk: [
    "#d9d3e6",
    "#f6d9c2",
    '<path d="M0 600V380H50V320H110V410H470V350H530V290H600V600Z" fill="#b3a9c0" opacity=".7"/>',
  ],
  blossom: [
    "#f8ecec",
    "#ecd5d5",
    lights("#e9bfc4", [
      [50, 60, 80],
      [160, 10, 60],
      [560, 110, 70],
      [585, 250, 40],
    ]),
  ],
  studio: ["#e3e8ee", "#c3ccd8", lights("#fff", [[300, 270, 230]])],
} as const;

/** How large the figure stands in the photo, how far off the middle, and how it leans. The main photo comes first. */
const framings = [
  { scale: 0.94, shift: 0, lean: 0 },
  { scale: 0.78, shift: -70, lean: -2 },
  { scale: 1.04, shift: 20, lean: 4 },
  { scale: 0.82, shift: 65, lean: 0 },
];

export async function drawPortrait({ person, gender, outfit }: Extract<Picture, { kind: "portrait" }>) {
  const [{ createAvatar }, avataaars] = await Promise.all([import("@dicebear/core"), import("@dicebear/avataaars")]);
  // Women and men take turns among the ids.
  const forThisPhoto = <T>(choices: readonly T[]) => choices[(Math.floor(person / 2) + outfit) % choices.length]!;
  const [top, bottom, things] = forThisPhoto(Object.values(places));
  const { scale, shift, lean } = framings[outfit % framings.length]!;

  const figure = createAvatar(avataaars, {
    seed: `member-${person}`,
    size: SIZE,
    top: [...hair[gender]],
    hairColor: ["2c1b18", "2c1b18", "4a312c", "724133"],
    skinColor: ["ffdbb4", "f8d9bd", "edc4a0"],
    eyes: [forThisPhoto(eyes)],
    eyebrows: ["defaultNatural"],
    mouth: ["twinkle"],
    accessories: ["prescription02", "round"],
    accessoriesColor: ["3c4f5c"],
    accessoriesProbability: 12,
    facialHairProbability: 0,
    clothing: [forThisPhoto(clothes)],
    clothesColor: [forThisPhoto(clothesColours)],
  });

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
    <linearGradient id="place" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#place)"/>
    ${things}
    <g transform="translate(${SIZE / 2 + shift} ${SIZE + 18}) rotate(${lean}) scale(${scale}) translate(${-SIZE / 2} ${-SIZE})">${figure}</g>
  </svg>`;
}
