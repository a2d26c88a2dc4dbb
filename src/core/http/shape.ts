import { getDeviceType } from "@/core/constants";
import { isRecord } from "@/core/utils";
import { type Headers, layerHeaders } from "./headers";
import { isApiHost, isOwnHost } from "./hosts";
import type { HttpRequestOptions, ShapedCall } from "./models";

const NO_CACHE = "max-age=0, no-cache, must-revalidate, proxy-revalidate";

/**
 * Adds the headers and parameters that the host needs. The caller's objects are copied and not changed, because the
 * caller may use them for further requests.
 */
export function shape(call: HttpRequestOptions): ShapedCall {
  const isOwn = isOwnHost(call.url);
  const device = isOwn ? { device_type: getDeviceType() } : {};
  const body = call.body ?? {};
  const hasBody = call.method !== "get" && call.method !== "head";
  const token = isOwn && call.authToken ? call.authToken : undefined;
  return {
    ...call,
    params: { ...call.params, ...device },
    body: hasBody ? (isRecord(body) ? { ...body, ...device } : body) : undefined,
    token,
    headers: headersOf(call, token),
  };
}

function headersOf({ url, headers }: HttpRequestOptions, token?: string): Headers {
  const bearer = `Bearer ${token}`;
  return layerHeaders(
    token ? { Authorization: bearer, TavoAuthorization: bearer } : undefined,
    headers,
    isApiHost(url) ? { "Cache-Control": NO_CACHE } : undefined,
  );
}
