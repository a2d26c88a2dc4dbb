/*
 * Holds the fixed names and numbers that analytics events and user profiles are labelled with.
 * Code refers to the keys, while the texts and numbers are the values meant for the events, so
 * changing a value separates new data from data already recorded under the old one. The objects
 * are flat and frozen, and `as const` keeps the literal types from which `ProductEventName` is
 * derived.
 */
import type { ValueOf } from "./valueOf";

/** Event names of a product-analytics service. */
export const mixPanelEventNames = Object.freeze({
  COURSE: "Course info",
  QUIZ: "Quiz info",
  BUNDLE: "Bundle info",
  TEST_START: "Test Started",
  TEST_SUBMIT: "Test Submitted",
  VIDEO_WATCHED: "Video Watched",
  APP_OPEN: "App Open",
  COURSE_VIEW: "Course Viewed",
  SYLLABUS_VIEW: "Syllabus Viewed",
  TEST_RESULT_VIEW: "Test Results Viewed",
  QUESTION_POSTED: "Question Posted",
  REPLY_POSTED: "Reply Posted",
  DISCUSSION_VIEW: "Discussion Forum Viewed",
  NOTIFICAITON_VIEW: "Notification Clicked",
  CHAT_VIEWED: "Chat Tab Viewed",
  SIGNUP_COMPLETE: "Sign-up Completed",
  ORDERS_SUMMARY_VIEW: "Order Summary Viewed",
  COUPON_CODE_APPLIED: "Coupon Code Applied",
  PAYMENT_GATEWAY_VIEWED: "Payment Gateway Screen Viewed",
  PAYMENT_SUCCESS: "Payment Successful",
  PAYMENT_CANCELLED: "Payment Cancelled",
  BUY_CLICKED: "user clicks on buy bundle button",
  DISCUSSION_DETAILED_VIEWED: "Reply in Discussion Viewed",
  PAYMENT_FAILED: "Payment Failed",
  USER_LOGIN: "User Login",
  PROFILE_FILLED: "Profile Filled",
} as const);
/**
 * The union of the event texts, not of the keys: "Course info" is a valid value, "COURSE" is not.
 * A new event has to be added to the object above before typed code accepts it.
 */
export type ProductEventName = ValueOf<typeof mixPanelEventNames>;

/**
 * Keys and texts can differ: `SECTION_NAME` stands for "Chapter Name". `COURSE_NAME` and
 * `PURCHASED_PRODUCT_NAME` share the text "Course name", so in one event object the one set later
 * overwrites the other. `COURSE_TYPE_PAID` and `COURSE_TYPE_FREE` are worded as values for a
 * property, not as property names.
 */
export const mixpanelEventProperties = Object.freeze({
  BUNDLE_NAME: "Bundle Name",
  QUIZ_NAME: "Quiz name",
  COURSE_NAME: "Course name",
  PAGE_VIEW: "Page View",
  PAGE_NAME: "Page Name",
  PAGE_TYPE: "Page Type",
  LESSON_NAME: "Lesson Name",
  SECTION_NAME: "Chapter Name",
  COURSE_TYPE: "Course Type",
  COUPOUN_APPLIED: "Coupon Applied",
  PRICE: "Listed Price",
  DISCOUNT_PRICE: "Discount Price",
  COUPOUN_CODE: "Coupon Code",
  PURCHASED_PRICE: "Purchase Price",
  PURCHASED_PRODUCT_NAME: "Course name",
  FIRST_LOGIN: "First Login",
  ACCOUNT_CREATED: "Account Created",
  ACCOUNT_CREATED_ON: "First Login",
  LOGIN_COUNT: "Login Count",
  AUTH_PROVIDER: "Login Type",
  USER_EMAIL: "Email",
  LAST_SEEN_ON: "Last Login",
  USER_ACCOUNT_TYPE: "Account type",
  MOBILE: "Mobile",
  COURSE_TYPE_PAID: "Paid",
  COURSE_TYPE_FREE: "Free",
} as const);

/**
 * Names that start with "$" are reserved by Mixpanel for its built-in profile fields and must keep
 * this exact spelling. The others are custom properties, mixed with values for them, such as
 * "Trial" and "Paid" for the account type.
 */
export const mixpanelPeopleProperties = Object.freeze({
  EMAIL: "$email",
  NAME: "$name",
  PHONE: "$phone",
  SIGNUP_PLATFORM: "Sign-up Platform",
  SIGNUP_DATE: "Sign-up Date",
  CREATED: "$created",
  AUTH_PROVIDER: "Authentication Type",
  AUTH_PROVIDER_EMAIL: "Email",
  AUTH_PROVIDER_FB: "Facebook",
  AUTH_PROVIDER_GOOGLE: "Google",
  ACCOUNT_TYPE: "Account Type",
  ACCOUNT_TYPE_TRIAL: "Trial",
  ACCOUNT_TYPE_PAID: "Paid",
  IIT_EXAM_YEAR: "IIT Exam Year",
  PAYMENT_PLATFORM: "Payment Platform",
  PAYMENT_DATE: "Payment Date",
  AMOUNT_PAID: "Amount Paid",
  DISCOUNT_RECEIVED: "Discount Received",
  COURSE_PURCHASED: "Course Purchased",
} as const);

export const TAVOAnalyticsAPPType = Object.freeze({ ANDROID: 1, IOS: 2, WEB: 3 } as const);

/** Storage key of a visitor's id in a browser. */
export const UNIQUE_VISITOR_ID_PERSIST_KEY = "TAVO_VISITOR_ID";

/** Values in events about push messages: what happened to the message, and the channel it came from. */
export const TAVOPushMessageActionType = Object.freeze({ DELIVERED: 1, CLICKED: 2 } as const);
export const TAVOPushMessageChannelType = Object.freeze({ PUSH_MESSAGE: 3 } as const);

/** Sent in analytics events if the visitor's e-mail address is unknown. */
export const VISITOR_EMAIL = "visitor@unavailable.invalid";
