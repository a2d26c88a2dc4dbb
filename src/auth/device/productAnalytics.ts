/*
 * Builds the descriptions of analytics events for signing in, signing up and filling in the
 * profile. Each builder returns a plain object with the event's name, the person's details and the
 * provider's label. The functions that would send such an object are empty here, so the builders
 * have no side effects.
 */
import { mixPanelEventNames, mixpanelPeopleProperties, type ProductEventName } from "@/core/constants";
import { socialLoginType, userLoginType } from "../constants";

const { AUTH_PROVIDER_EMAIL, AUTH_PROVIDER_FB, AUTH_PROVIDER_GOOGLE, IIT_EXAM_YEAR } =
  mixpanelPeopleProperties;

// These functions do nothing, because this app doesn't report to a product analytics service.
export const addMixPanel = (): void => {};
export const sendMixPanelEvent = (_eventName: ProductEventName, _properties?: object): void => {};
export const mixpanelAddUserIdentifier = (): void => {};

interface Person {
  email?: string | null;
  name?: string | null;
}

/**
 * The caller passes the numbers for Facebook and Google, because sign-in and profile events use
 * different numberings. Any other value counts as e-mail, also undefined or, at sign-in, Apple's
 * 3.
 */
const provider = (value: unknown, facebook: number, google: number): string => {
  if (value === facebook) return AUTH_PROVIDER_FB;
  return value === google ? AUTH_PROVIDER_GOOGLE : AUTH_PROVIDER_EMAIL;
};

export const getSignInEventDetails = ({
  email,
  name,
  socialSignupType,
}: Person & { socialSignupType?: number }) => ({
  eventName: mixPanelEventNames.USER_LOGIN,
  email,
  name,
  authenticationType: provider(
    socialSignupType,
    socialLoginType.FACEBOOK_LOGIN,
    socialLoginType.GOOGLE_LOGIN,
  ),
});

export const getSignUpEventDetails = ({ email, name }: Person) => ({
  eventName: mixPanelEventNames.SIGNUP_COMPLETE,
  authenticationType: AUTH_PROVIDER_EMAIL,
  email,
  name,
});

/**
 * The exam year is taken from the second answer, so it depends on the order of the questions. With
 * no answers, or an empty second one, the property is left out.
 */
export const getProfileFilledEventDetails = (
  { name, phone, mobile }: { name?: string; phone?: string; mobile?: string },
  answers: readonly ({ value?: unknown } | undefined)[] | undefined,
  loginType: number,
) => ({
  name,
  phone,
  mobile,
  authenticationType: provider(loginType, userLoginType.FACEBOOK_LOGIN, userLoginType.GOOGLE_LOGIN),
  eventName: mixPanelEventNames.PROFILE_FILLED,
  ...(answers?.[1]?.value ? { [IIT_EXAM_YEAR]: answers[1].value } : {}),
});
