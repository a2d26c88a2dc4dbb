import { lookUp, sendOnce } from "@/core/app-state";
import type { ApiResult } from "@/core/http";
import { noteAt } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { entriesOf } from "@/core/utils";
import { constructFormObject } from "../../addresses/constructFormObject";
import { paymentApis } from "../../constants";
import type { NewAddressRequest, ServerAddressRecord } from "../../models/addresses";

const NOTES = "address:added:";

/** Storage keys for addresses that were sent without getting a response. Each address type has its own key. */
export const addedAddresses = `${NOTES}*`;

/**
 * Adds an address of a type that the learner doesn't have yet. If the response to an earlier attempt was
 * lost, the server may already have such an address. This address is then updated, which avoids a duplicate.
 */
export async function addAddress(
  context: ActionContext,
  address: NewAddressRequest | ServerAddressRecord,
): Promise<ApiResult<ServerAddressRecord>> {
  const { httpApi } = context;
  const kind = Number(address.address_type);
  let isAnswered = false;
  const result = await sendOnce<ServerAddressRecord>({
    note: noteAt(NOTES + kind),
    post: async () => {
      const answer = await httpApi.post<ServerAddressRecord>(paymentApis.ADDRESS, address);
      isAnswered = true;
      return answer;
    },
    find: async (_, timeout) => {
      const query = { forceRefresh: true };
      const held = await lookUp<ServerAddressRecord[]>(context, paymentApis.ADDRESS, query, timeout);
      return entriesOf(held).find(({ id, address_type }) => id && Number(address_type) === kind);
    },
  });
  if (isAnswered) return result;
  const current = result.response;
  const values = "address" in address ? address.address : address;
  const slot = { kind, current, userId: current.user_id ?? 0 };
  return httpApi.put(`${paymentApis.ADDRESS}/${current.id}`, constructFormObject(values, slot));
}
