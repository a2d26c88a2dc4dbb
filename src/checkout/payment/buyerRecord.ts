import { persist } from "@/core/storage";
import { FASTCHECKOUT_PERSIST_DATA } from "../constants";

export interface StateItem {
  key: string;
  value: string;
  label: string;
}

/** What the buyer typed at the checkout, kept for the next purchase. It is deleted when anybody signs in or out. */
export interface BuyerRecord {
  name?: string;
  email?: string;
  mobile?: string;
  address?: StateItem;
  pan?: string;
  dob?: string;
}

const KEY = FASTCHECKOUT_PERSIST_DATA.FASTCHECKOUT_USER_KEY;
const VERSION = 0;

export const keepBuyer = (record: BuyerRecord): void => void persist.setValue(KEY, record, VERSION);
export const findBuyer = (): BuyerRecord => persist.getValueSync<BuyerRecord>(KEY, VERSION, 0) ?? {};
