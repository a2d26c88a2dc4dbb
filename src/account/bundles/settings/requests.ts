/*
 * Sends the requests of the settings screens: three that change the learner's data and one that
 * fetches the invoices. The changes share `change`, which patches the user's record, dispatches
 * the actions of the operation and afterwards tells other parts of the app what has changed. The
 * caller of a change gets the error back as the result of the promise, whereas the invoices go
 * through `run` and report their outcome by actions only.
 */
import { changePassword, type ProfileResponse } from "@/auth";
import { type Failed, run, send } from "@/core/app-state";
import { notifications, urls } from "@/core/constants";
import type { ApiResult } from "@/core/http";
import type { ActionContext, Bare, Bundle, Sent } from "@/core/store";
import type { Invoice } from "../../models";
import { type InvoicesAnswer, readInvoices } from "./invoices";
import { operations, type SettingsOperation } from "./operations";

declare global {
  interface StoreActions {
    /**
     * Changes the learner's profile. Missing or empty values don't change the stored ones; only `pan` can be
     * removed. If the request fails, the promise resolves to the error, as with `doModifyPassword` and
     * `doUpdateMarketingEmailSubscription`.
     */
    doEditProfile(
      name: string | null,
      mobile: string | null | undefined,
      profilePhoto: string | null,
      isNewsletterSubscribed: boolean,
      userId: number,
      email?: string,
      /** Null removes the stored tax id. */
      pan?: string | null,
      dob?: string,
    ): Sent;
    doModifyPassword(current: string, password: string, confirmation: string, userId: number): Sent;
    doUpdateMarketingEmailSubscription(isSubscribed: boolean, userId: number): Sent;
    doFetchInvoices(): Promise<void>;
  }
  interface StoreMessages {
    [operations.password.started]: Bare;
    [operations.password.succeeded]: Bare;
    [operations.password.failed]: Failed;
    [operations.profile.started]: Bare;
    [operations.profile.succeeded]: Bare;
    [operations.profile.failed]: Failed;
    [operations.schoolMails.started]: Bare;
    [operations.schoolMails.succeeded]: Bare;
    [operations.schoolMails.failed]: Failed;
    [operations.invoices.started]: Bare;
    [operations.invoices.succeeded]: { data: Invoice[] };
    [operations.invoices.failed]: Failed;
    [notifications.PROFILE_UPDATED]: { response: ProfileResponse };
    [notifications.MARKETING_EMAIL_SUBSCRIPTION_CHANGED]: { params: { isSubscribed: boolean } };
  }
}

const USERS = `${urls.API_BASE_URL}/learner/v4/users`;
const INVOICES = `${urls.API_BASE_URL}/learner/v9/learner_invoices`;

interface Change {
  /**
   * Invoices are excluded because their success action must carry data, while `change` dispatches
   * a success action that has only a type.
   */
  operation: Exclude<SettingsOperation, typeof operations.invoices>;
  userId: number;
  body: object;
  /**
   * Wraps the request. For example, if the response to a password change is lost, the wrapper checks whether
   * the new password is already valid.
   */
  by?: (request: () => Promise<ApiResult<object>>) => Promise<ApiResult<object>>;
}

/**
 * Changes the learner's data on the server. After a success, `tell` is called with the response, to update the data
 * in the app.
 */
async function change(
  context: ActionContext,
  { operation, userId, body, by = (request) => request() }: Change,
  tell: (answer: object) => void,
) {
  // `send` hands back only the error, so the response is caught here by the `succeed` callback for
  // use after the request.
  let answer: object | null = null;
  const refusal = await send<object>(context, {
    start: { type: operation.started },
    // The request is passed as a function, so `by` decides when it runs and can act on its result.
    // The default simply calls it.
    request: () => by(() => context.httpApi.patch(`${USERS}/${userId}`, body)),
    succeed: (response) => {
      answer = response;
      return { type: operation.succeeded };
    },
    fail: (error) => ({ type: operation.failed, error }),
  });
  // Other bundles hear of the change only after a success. The empty object stands in for a null
  // response, so `tell` can always spread its argument.
  if (!refusal) tell(answer ?? {});
  return refusal;
}

/**
 * Drops null, undefined and the empty string, so those members are absent from the request body.
 * `given({ name: "Asha", mobile: "" })` gives `{ name: "Asha" }`.
 */
const given = (members: Record<string, string | null | undefined>) =>
  Object.fromEntries(Object.entries(members).filter(([, text]) => text));

export const requests = {
  doEditProfile:
    (name, mobile, profile_photo, is_newsletter_subscribed, userId, email, pan, dob) => (context) => {
      // Kept apart from the body because it is needed again in the notification below.
      const photo = given({ profile_photo });
      // The newsletter flag bypasses `given`, which would drop the value false. A `pan` of null is
      // added back after the filter, as null is the order to remove it; an empty string or
      // undefined leaves the stored one alone.
      const body = {
        ...photo,
        is_newsletter_subscribed,
        ...given({ name, mobile, email, pan, dob }),
        ...(pan === null && { pan }),
      };
      // Later spreads win. The values sent fill in what the response omits, the response overrides
      // them, and the photo that was sent overrides the one in the response.
      return change(context, { operation: operations.profile, userId, body }, (answer) =>
        context.dispatch({
          type: notifications.PROFILE_UPDATED,
          response: { ...body, ...answer, ...photo },
        }),
      );
    },
  doModifyPassword: (current_password, password, password_confirmation, userId) => (context) => {
    const body = { current_password, password, password_confirmation };
    const by: Change["by"] = (request) => changePassword(context, { userId, password, request });
    // Nothing is announced after a password change; the success action of the operation is the
    // only sign in the store.
    return change(context, { operation: operations.password, userId, body, by }, () => undefined);
  },
  doUpdateMarketingEmailSubscription: (isSubscribed, userId) => (context) => {
    const body = { is_newsletter_subscribed: isSubscribed };
    return change(context, { operation: operations.schoolMails, userId, body }, () =>
      context.dispatch({
        type: notifications.MARKETING_EMAIL_SUBSCRIPTION_CHANGED,
        params: { isSubscribed },
      }),
    );
  },
  doFetchInvoices: () => (context) =>
    run<InvoicesAnswer>(context, {
      start: { type: operations.invoices.started },
      key: "invoices",
      request: () => context.httpApi.get<InvoicesAnswer>(INVOICES),
      // `readInvoices` runs before the success action exists, so the store receives the joined and
      // filtered list, not the raw answer.
      succeed: (answer) => ({ type: operations.invoices.succeeded, data: readInvoices(answer) }),
      fail: (error) => ({ type: operations.invoices.failed, error }),
    }),
} satisfies Partial<Bundle>;
