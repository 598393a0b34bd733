import { isAge25To40, isIncomeGte500 } from "./targetGroups";

test("the target groups include their borders", () => {
  expect([24, 25, 40, 41].filter(isAge25To40)).toEqual([25, 40]);
  // An income is named for its upper end: "Lt750" begins at five million.
  const incomes = [undefined, "None", "Lt300", "Lt500", "Lt750", "Gt10000"] as const;
  expect(incomes.filter(isIncomeGte500)).toEqual(["Lt750", "Gt10000"]);
});
