// The income that was last given on this device. It outlives a logout, so that a person who signs up again soon
// with the same birth date need not be asked for it.
import type { IncomeEnum } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { DateUtils } from "~/core/dates/dates";
import { getItem, removeItem, setItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";

type RememberedIncome = { income: IncomeEnum; expiresAt: string; birthdayTimestamp: number };

const key = ASYNC_STORAGE_KEY.USER_INCOME;
const REMEMBERED_DAYS = 90;

// Installed apps hold the record as a JSON text inside the store's own JSON.
const write = (record: RememberedIncome) => setItem(key, JSON.stringify(record));

async function read(): Promise<RememberedIncome | undefined> {
  const text = await getItem<string>(key);
  return text ? JSON.parse(text) : undefined;
}

export function setIncome(income: IncomeEnum, birthdayTimestamp: number) {
  const expiresAt = DateUtils.addDays(DateUtils.now(), REMEMBERED_DAYS).toISOString();
  return write({ income, expiresAt, birthdayTimestamp });
}

export async function getIncome(birthdayTimestamp: number) {
  const record = await read().catch(reportError);
  if (record?.birthdayTimestamp !== birthdayTimestamp) return null;
  if (Date.now() <= Date.parse(record.expiresAt)) return record.income;

  await removeItem(key);
  return null;
}

const accessors = { getIncome, setIncome };
export const useIncomeStorage = () => accessors;
