import { apiErrorCodes } from "@/core/constants";
import type { RequestError } from "../../models/paymentModels";

/** These speak of the request and not of what it asks for. */
const OTHER_REFUSALS: unknown[] = [apiErrorCodes.UNAUTHORIZED, 408, 429];

/** The platform has understood the question, and says no. Any other failure tells nothing. */
export const isDenial = (error?: RequestError): boolean =>
  Number(error?.errorCode) >= 400 &&
  Number(error?.errorCode) < 500 &&
  !OTHER_REFUSALS.includes(error?.errorCode);
