// The plans and ticket packs, with made-up prices in yen.
const durations = [1, 3, 6, 12];

const names = { Gold: "ゴールド", Platinum: "プラチナ", Ladies: "レディース" };

/** `monthly` is the price of one month, for each of the durations. A single month never is on sale. */
type Line = { type: keyof typeof names; monthly: number[] };

const goldAndPlatinum = (gold: number[], platinum: number[]): Line[] => [
  { type: "Gold", monthly: [9800, ...gold] },
  { type: "Platinum", monthly: [19_800, ...platinum] },
];

const regular = goldAndPlatinum([6300, 4300, 3000], [13_800, 9900, 6900]);
const sale = goldAndPlatinum([5000, 3400, 2400], [11_000, 7900, 5500]);
const welcomeBack = goldAndPlatinum([4700, 3200, 2200], [10_400, 7400, 5200]);
const special = goldAndPlatinum([4400, 3000, 2000], [9900, 6900, 4900]);
const upgrade = special.filter(({ type }) => type === "Platinum");
const ladies: Line[] = [{ type: "Ladies", monthly: [2980, 2500, 2000, 1500] }];

// One price line of one plan takes four ids in a row, one for each duration. The app knows the same order.
// prettier-ignore
const lines = [
  regular, sale, welcomeBack, sale, special, // 1: in the app; the second `sale` is the second welcome
  regular, // 41: on the web
  ladies, // 49
  special, // 53: the 77 sale
  special, upgrade, sale, welcomeBack, // 61: the web's sales
  regular, special, upgrade, sale, welcomeBack, // 89: the second generation of the web's lines
].flat();

export const products = lines.flatMap(({ type, monthly }, line) =>
  monthly.map((perMonth, place) => {
    const duration = durations[place]!;
    const id = line * durations.length + place + 1;
    return {
      id,
      type,
      duration,
      name: `${names[type]} ${duration}ヶ月`,
      price: duration * perMonth,
      iosProductId: `plan_${id}`,
      androidProductIdV2: `plan_${id}`,
      androidProductIdV2OfferId: null,
    };
  }),
);

export const ticketMenus = [
  { id: 1, numberOfTicket: 10, price: 1900 },
  { id: 2, numberOfTicket: 30, price: 5400 },
  { id: 3, numberOfTicket: 100, price: 15_200 },
  { id: 4, numberOfTicket: 500, price: 66_500 },
  { id: 6, numberOfTicket: 60, price: 10_200 },
  { id: 18, numberOfTicket: 50, price: 4750 },
  { id: 20, numberOfTicket: 10, price: 1520 },
  { id: 21, numberOfTicket: 30, price: 4275 },
  { id: 22, numberOfTicket: 60, price: 7980 },
  { id: 23, numberOfTicket: 100, price: 12_350 },
  { id: 24, numberOfTicket: 500, price: 57_000 },
].map((pack) => ({
  ...pack,
  name: `チケット${pack.numberOfTicket}枚`,
  iosProductId: `tickets_${pack.id}`,
  androidProductId: `tickets_${pack.id}`,
}));
