/*
 * Builds the thunk behind requesting, resending and checking a one-time password. The positional
 * arguments are gathered into one `Order`, `send` turns that into an HTTP call, and `run` receives
 * the call together with the actions for start, success and failure. A first request is a POST
 * that creates the code, while a resend or a check is a PATCH on the id of the existing one.
 */
import { type Failed, run } from "@/core/app-state";
import type { HttpApi } from "@/core/http";
import type { Bare, Bundle } from "@/core/store";
import { authActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import { type OtpRequestType, otpRequestType } from "../constants";
import type { OtpResponse } from "../record/answers";
import type { Given } from "./bodies";

declare global {
  interface StoreActions {
    doRequestOtp(
      otpReqType: OtpRequestType,
      mobile: Given<string>,
      otpSessionId: number,
      code: Given<string | number>,
      isEmailOtp: boolean,
      email: Given<string>,
      userId: number,
      otpSentType?: Given<string>,
      isCall?: boolean,
      countryCode?: Given<string>,
    ): Promise<void>;
  }
  interface StoreMessages {
    [authActions.AUTH_REQUEST_OTP]: Bare;
    [authActions.AUTH_REQUEST_OTP_SUCCESS]: {
      data: OtpResponse;
      otpReqType: OtpRequestType;
      mobile: Given<string>;
      isEmailOtp: boolean;
    };
    [authActions.AUTH_REQUEST_OTP_FAILED]: Failed & { otpReqType: OtpRequestType };
  }
}

interface Order {
  otpReqType: OtpRequestType;
  isEmailOtp: boolean;
  /** For a phone number, the id that the server has given to the code. For an e-mail address, the learner's id. */
  id: number;
  email: Given<string>;
  mobile: Given<string>;
  country_code?: string;
  code: string;
  isCall?: boolean;
}

/**
 * An empty country code is left out of the body instead of being sent as an empty field.
 */
const phoneFields = ({ mobile, country_code }: Order) => ({ mobile, ...(country_code && { country_code }) });
const emailFields = ({ email }: Order) => ({ is_email_verification: true, email });

/**
 * Builds the PATCH body. Checking the code 1234 for a phone gives just `{ code: "1234" }`, since
 * the id in the URL identifies it, whereas an e-mail check repeats the address and its flag. A
 * resend by voice call gives `{ mobile, resend: 1, on_call: true }`; `isCall` has no effect for
 * e-mail.
 */
function changeOf(order: Order) {
  const { otpReqType, isEmailOtp, isCall, code } = order;
  if (otpReqType !== otpRequestType.REQUEST_RESEND_OTP)
    return isEmailOtp ? { ...emailFields(order), code } : { code };
  if (isEmailOtp) return { ...emailFields(order), resend: 1 };
  return { ...phoneFields(order), resend: 1, ...(isCall && { on_call: true }) };
}

const send = (httpApi: HttpApi, order: Order) =>
  order.otpReqType === otpRequestType.REQUEST_OTP
    ? httpApi.post<OtpResponse>(
        API_URLS.AUTH_OTP_URL,
        order.isEmailOtp ? { email: order.email } : phoneFields(order),
      )
    : httpApi.patch<OtpResponse>(`${API_URLS.AUTH_OTP_URL}/${order.id}`, changeOf(order));

/** Requests, resends or verifies a one-time password, depending on `otpReqType`. */
const doRequestOtp: Bundle["doRequestOtp"] =
  (otpReqType, mobile, otpSessionId, code, isEmailOtp, email, userId, ...more) =>
  (context) => {
    const [, isCall, countryCode] = more;
    // `??` keeps a numeric code of 0 as "0", while null and undefined become an empty string.
    const order = {
      otpReqType,
      isEmailOtp,
      id: isEmailOtp ? userId : otpSessionId,
      email,
      mobile,
      country_code: countryCode || undefined,
      code: String(code ?? ""),
      isCall,
    };
    return run(context, {
      start: { type: authActions.AUTH_REQUEST_OTP },
      request: () => send(context.httpApi, order),
      succeed: (data) => ({
        type: authActions.AUTH_REQUEST_OTP_SUCCESS,
        data,
        otpReqType,
        mobile,
        isEmailOtp,
      }),
      fail: (error) => ({ type: authActions.AUTH_REQUEST_OTP_FAILED, error, otpReqType }),
    });
  };

export const otpActions = { doRequestOtp } satisfies Partial<Bundle>;
