// The plans and ticket packs, with made-up prices in yen.
const durations = [1, 3, 6, 12];

const plans = {
  Gold: { name: "ゴールド", prices: [9800, 21_800, 32_800, 46_800] },
  Platinum: { name: "プラチナ", prices: [14_800, 34_800, 52_800, 76_800] },
  Ladies: { name: "レディース", prices: [2900, 6900, 10_800, 16_800] },
};

// One price line of one plan takes four ids in a row, one for each duration. The app knows the same order.
// prettier-ignore
const lines: [plan: keyof typeof plans, percentOfRegular: number][] = [
  ["Gold", 100], ["Platinum", 100], // 1: in the app
  ["Gold", 80], ["Platinum", 80], // 9: sale
  ["Gold", 70], ["Platinum", 70], // 17: welcome back
  ["Gold", 85], ["Platinum", 85], // 25: second sale
  ["Gold", 60], ["Platinum", 60], // 33: special sale
  ["Gold", 90], ["Platinum", 90], // 41: on the web
  ["Ladies", 100], // 49
  ["Gold", 77], ["Platinum", 77], // 53: 77 sale
  ["Gold", 55], ["Platinum", 55], ["Platinum", 50], // 61: web special sale, and its upgrade
  ["Gold", 70], ["Platinum", 70], // 73: web welcome
  ["Gold", 65], ["Platinum", 65], // 81: web welcome back
  ["Gold", 90], ["Platinum", 90], // 89: the second generation of the web lines
  ["Gold", 55], ["Platinum", 55], ["Platinum", 50],
  ["Gold", 70], ["Platinum", 70],
  ["Gold", 65], ["Platinum", 65],
];

export const products = lines.flatMap(([type, percent], line) =>
  plans[type].prices.map((regular, place) => {
    const id = line * durations.length + place + 1;
    const duration = durations[place];
    return {
      id,
      type,
      duration,
      name: `${plans[type].name} ${duration}ヶ月`,
      price: Math.round((regular * percent) / 10_000) * 100,
      iosProductId: `plan_${id}`,
      androidProductIdV2: `plan_${id}`,
      androidProductIdV2OfferId: null,
    };
  }),
);

export const ticketMenus = [
  { id: 1, numberOfTicket: 10, price: 1600 },
  { id: 2, numberOfTicket: 30, price: 4200 },
  { id: 3, numberOfTicket: 100, price: 11_800 },
  { id: 4, numberOfTicket: 500, price: 49_800 },
  { id: 6, numberOfTicket: 60, price: 7800 },
  { id: 18, numberOfTicket: 50, price: 3000 },
  { id: 20, numberOfTicket: 10, price: 1200 },
  { id: 21, numberOfTicket: 30, price: 3200 },
  { id: 22, numberOfTicket: 60, price: 5800 },
  { id: 23, numberOfTicket: 100, price: 8800 },
  { id: 24, numberOfTicket: 500, price: 37_800 },
].map((pack) => ({
  ...pack,
  name: `チケット${pack.numberOfTicket}枚`,
  iosProductId: `tickets_${pack.id}`,
  androidProductId: `tickets_${pack.id}`,
}));
