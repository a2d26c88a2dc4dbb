import type { Product } from "../catalog/data";
import type { Call } from "../kernel/routes";
import { schemeOf } from "./traits";

/** Returns the signed URL of a course's files, with "*" in place of the path of a file. */
export function filesOf({ settings }: Pick<Call, "settings">, { id }: Pick<Product, "id">) {
  const folder = { v5: `v5/trial/7/${id}/ndrm`, v6: "v6/trial", legacy: `trial/7/${id}/ldrm` }[schemeOf(id)];
  return `${settings.CDNV6_BASE_URL}/${folder}/*?sig=${id}`;
}
