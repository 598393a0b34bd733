/*
 * Defines the shipping address and checks it field by field.
 */
import { isEmptyStrAfterTrim, isValidZipCode } from "~/core/text/textChecks";

/** Both as typed; the names are the server's. */
export type ShippingAddress = { shippmentZipCode: string; shippmentAddress: string };

/**
 * Both keys are present even when undefined, so callers must test the values, not count the keys.
 */
export const problemsOf = ({ shippmentZipCode, shippmentAddress }: ShippingAddress): Partial<ShippingAddress> => ({
  shippmentZipCode: isValidZipCode(shippmentZipCode) ? undefined : "7桁の数字で入力してください",
  shippmentAddress: isEmptyStrAfterTrim(shippmentAddress) ? "住所を入力してください" : undefined,
});
