import { entriesOf } from "@/core/utils";
import type { SupportType } from "./models";

/** The server sends one row for each issue type, with its category. */
export interface SupportRow {
  id?: number;
  support_type?: number;
  support_name?: string;
  description?: string;
  custom_description?: unknown;
}

const isOther = ({ supportName }: SupportType) => supportName.trim().toLowerCase().startsWith("other");

/**
 * Groups the rows by category, in order of first appearance. The category for issues that fit no other category comes
 * last.
 */
export function toSupportTypes(rows?: (SupportRow | null)[] | null): SupportType[] {
  const types = new Map<number, SupportType>();
  for (const row of entriesOf(rows)) {
    if (!row?.support_type) continue;
    const known = types.get(row.support_type);
    const type = known ?? {
      supportType: row.support_type,
      supportName: row.support_name ?? "",
      subTypes: [],
    };
    types.set(row.support_type, type);
    type.subTypes.push({
      id: row.id ?? 0,
      subTypeName: row.description ?? "",
      customDescription: row.custom_description,
    });
  }
  const all = [...types.values()];
  const other = all.find(isOther);
  return other ? [...all.filter((type) => type !== other), other] : all;
}
