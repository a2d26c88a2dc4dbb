import {
  getCustomerConfig,
  getErrorMessageFromApi,
  isSchoolConfigResponse,
  type SchoolConfigResponse,
} from "@/core/config";
import { APP_CONFIG_VERSION, SCHOOL_CONFIG_URL } from "@/core/constants";
import { HttpFailure, type HttpReply, sendRequest } from "@/core/http";

const TIMEOUT = 20_000;

export type FetchedConfig =
  | (HttpReply & { data: SchoolConfigResponse; isSuccess: true; isFailed?: undefined })
  | {
      error: { errorMessage?: string };
      isFailed: true;
      isSuccess?: undefined;
      /** True if the school's server didn't respond or had an internal error, false if it rejected the school's id. */
      isUnanswered?: boolean;
    };

/** Fetches a school's configuration. Works without a session and before the store exists. Never rejects. */
export async function fetchSchoolConfig(
  headers: Record<string, string> = {},
  schoolId = 0,
): Promise<FetchedConfig> {
  try {
    const reply = await sendRequest({
      method: "get",
      url: SCHOOL_CONFIG_URL,
      headers,
      params: {
        school_id: schoolId || getCustomerConfig().SCHOOL_ID,
        ui_attribute_version: APP_CONFIG_VERSION,
      },
      timeout: TIMEOUT,
    });
    // A Wi-Fi network can respond with its own sign-in page and status 200, so the content of the response is checked.
    if (reply.isUnreadable) throw new HttpFailure("noReply", "Somebody else has answered");
    if (!isSchoolConfigResponse(reply.data)) throw new Error("The answer is no school configuration");
    return { ...reply, data: reply.data, isSuccess: true };
  } catch (error) {
    console.log("school config fetch fail", error);
    return { error: describeFailure(error), isFailed: true, isUnanswered: isUnanswered(error) };
  }
}

const isUnanswered = (error: unknown) =>
  error instanceof HttpFailure && (!error.reply || error.reply.status >= 500);

const describeFailure = (error: unknown) =>
  error instanceof HttpFailure && error.reply
    ? getErrorMessageFromApi(error.reply)
    : { errorMessage: "Please check your internet connection and try again." };
