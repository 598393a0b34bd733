/*
 * Checks the remembered income against the raw text in AsyncStorage, with the clock frozen at the
 * moment the income is given. A fresh record is written before each test, which may then move the
 * clock, ask for another birthday or replace the text.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { removeItem } from "~/core/store/deviceStore";
import { getIncome, setIncome } from "./rememberedIncome";

const birthday = 0;
const givenAt = new Date(2027, 2, 1, 10);
/**
 * Months count from 0, so this is 30 May: 90 days after 1 March.
 */
const expiresAt = new Date(2027, 4, 30, 10);
const stored = () => AsyncStorage.getItem("USER_INCOME");

beforeEach(async () => {
  jest.useFakeTimers({ now: givenAt });
  await setIncome("Lt750", birthday);
});
afterEach(() => jest.useRealTimers());

test("the record is stored as installed apps hold it", async () => {
  const record = `{"income":"Lt750","expiresAt":"${expiresAt.toISOString()}","birthdayTimestamp":0}`;
  expect(await stored()).toBe(JSON.stringify(record));
});

test.each([
  { asked: birthday, msPastExpiry: 0, income: "Lt750", isKept: true },
  { asked: birthday, msPastExpiry: 1, income: null, isKept: false },
  { asked: birthday + 1, msPastExpiry: 0, income: null, isKept: true },
  { asked: birthday + 1, msPastExpiry: 1, income: null, isKept: true }, // not this person's to delete
])("birthday $asked, $msPastExpiry ms past the expiry: $income", async ({ asked, msPastExpiry, income, isKept }) => {
  jest.setSystemTime(expiresAt.getTime() + msPastExpiry);
  expect(await getIncome(asked)).toBe(income);
  expect(!!(await stored())).toBe(isKept);
});

// A broken inner text, an inner null, and an object where the inner text belongs: each must end in
// null, not in a rejected promise.
test.each(['"{broken"', '"null"', '{"income":"Lt750"}'])("%s remembers nothing", async (text) => {
  await removeItem("USER_INCOME");
  await AsyncStorage.setItem("USER_INCOME", text);
  expect(await getIncome(birthday)).toBeNull();
});
