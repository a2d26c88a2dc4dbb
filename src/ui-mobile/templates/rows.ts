import { type Kit, Kits } from "@/ui-mobile/theme";

/**
 * A screen whose layout a school can choose. The page's module passes in the components:
 *
 *     export const StoreScreen = templateSelector("StoreScreen", { default: Store, categoryBased: CategoryStore });
 *
 * If `watched` only contains some values of the prop `data`, components inside the template must read all
 * other values with `usePlainState`.
 */
export interface TemplateRow {
  id: string;
  /**
   * Names of the variants, each with the pricing models (kits) for which it exists. The first variant is the fallback.
   * Most screens have only one variant.
   */
  variants?: Readonly<Record<string, readonly Kit[]>>;
  /** Name of the page's prop that contains the variant. */
  variantProp?: string;
  /** Name of the entry in the school's template configuration that contains the variant. */
  variantEntry?: string;
  /**
   * Whether to ignore the variant that the app context has for this screen. Only the page's prop and the
   * school's template configuration then choose the variant.
   */
  isContextIgnored?: boolean;
  /**
   * Paths of values inside the prop `data`. The template only gets new props if one of these values changes.
   * With "all", it gets new props after every change.
   */
  watched?: readonly string[] | "all";
  /** Whether the template also gets the new `data` if none of the watched values has changed. */
  isDataBound?: boolean;
  /** Whether the template gets the `dispatch` function of the store that `usePlainState` reads. */
  hasDispatch?: boolean;
}

const both = [Kits.marketplace, Kits.subscription] as const;
const marketplace = [Kits.marketplace] as const;

/** The default for `variants`: a single variant, which exists for both pricing models. */
export const onlyDefault = { default: both } as const;

const signInRows = {
  AuthScreen: { id: "@ui-mobile/modules/Authentication/Templates/Auth-Screen" },
  EmailAuth: { id: "@ui-mobile/modules/Authentication/Templates/Email-Auth" },
  ForgotPassword: { id: "@ui-mobile/modules/Authentication/Templates/ForgotPassword" },
  ResetPassword: { id: "@ui-mobile/modules/Authentication/Templates/ResetPassword" },
  EmailConfirm: { id: "@ui-mobile/modules/Authentication/Templates/EmailConfirm" },
  OtpConfirm: { id: "@ui-mobile/modules/Authentication/Templates/OtpVerification" },
  ProfileFields: { id: "@ui-mobile/modules/Authentication/Templates/ProfileFields" },
} as const satisfies Record<string, TemplateRow>;

/**
 * A product's page has two layouts, `default` and `tessilQuarn`. The school's template configuration selects one of
 * them.
 */
const layoutsOf = <Key extends string>(key: Key) =>
  ({
    id: `@ui-mobile/templates/products/allDashboardSales/${key}`,
    variants: { default: marketplace, tessilQuarn: marketplace },
    variantEntry: key,
    isContextIgnored: true,
  }) as const;

const productPageRows = {
  CourseSalesScreen: layoutsOf("courseSales"),
  BundleSalesScreen: layoutsOf("bundleSales"),
  TestSalesScreen: layoutsOf("testSales"),
  TestSeriesSalesScreen: layoutsOf("testSeriesSales"),
  CourseDashboardScreen: layoutsOf("courseDashboard"),
  BundleDashBoardScreen: layoutsOf("bundleDashboard"),
  TestDashBoardScreen: layoutsOf("testDashboard"),
  TestSeriesDashBoardScreen: layoutsOf("testSeriesDashboard"),
} as const satisfies Record<string, TemplateRow>;

const productRows = {
  AllDashboardSales: {
    id: "@ui-mobile/templates/products/allDashboardSales",
    variants: { default: both, productList: marketplace, coursePurchase: marketplace },
    variantProp: "templateVariant",
  },
  Certificate: { id: "@ui-mobile/templates/products/features/certificate" },
  AllProducts: { id: "@ui-mobile/templates/products/allProducts", watched: ["productsFetchStatus"] },
  CourseAttachment: { id: "@ui-mobile/templates/products/feature/courseAttachment" },
  AttachmentDownload: { id: "@ui-mobile/templates/products/feature/AttachmentDownload" },
  AddReviews: { id: "@ui-mobile/templates/products/feature/addReviews" },
  CourseReview: { id: "@ui-mobile/templates/products/feature/CourseReview" },
  FaqPage: { id: "@ui-mobile/templates/products/feature/FaqPage" },
  Enrollments: {
    id: "@ui-mobile/templates/products/enrollments",
    variants: { default: marketplace },
    watched: ["productFetchStatus", "inAppNotificationsLatestCount"],
  },
  StoreScreen: {
    id: "@ui-mobile/templates/products/store",
    variants: { default: marketplace, categoryBased: marketplace },
    variantEntry: "store",
    isContextIgnored: true,
    watched: ["productsFetchStatus", "inAppNotificationsLatestCount"],
  },
  CoursePlayerScreen: {
    id: "@ui-mobile/templates/products/player",
    watched: ["courseData.currentCourseFetchStatus", "moreViewData.courseReviewData.fetchStatus"],
    isDataBound: true,
  },
  AllDiscussionScreen: {
    id: "@ui-mobile/templates/products/allDiscussion",
    watched: ["discussion.discussionFetchStatus"],
    isDataBound: true,
  },
  DiscussionDetails: { id: "@ui-mobile/templates/products/discussionDetails" },
  AllNoteBookScreen: {
    id: "@ui-mobile/templates/products/allNotesAndBookmark",
    watched: ["noteBooks.currentLessonNoteBookFetchStatus"],
    isDataBound: true,
  },
  TestSeries: { id: "@ui-mobile/templates/products/practise", watched: ["productFetchStatus"] },
  Courses: { id: "@ui-mobile/templates/products/classes", watched: ["productFetchStatus"] },
  Tests: { id: "@ui-mobile/templates/products/tests", watched: ["productFetchStatus"] },
  AllCategories: { id: "@ui-mobile/templates/products/allCategories" },
  CategoryProducts: { id: "@ui-mobile/templates/products/categoryProducts", watched: ["isLoading"] },
  AllCategoryProducts: { id: "@ui-mobile/templates/products/allCategoryProducts", watched: ["isLoading"] },
  Sections: {
    id: "@ui-mobile/templates/products/courseDetails/Sections",
    variants: { default: both, sectionsMultiList: both },
    variantEntry: "newsfeedCourseDetailsSections",
  },
  Lessons: {
    id: "@ui-mobile/templates/products/courseDetails/Lessons",
    variants: { default: both, lessonsGridList: both },
    variantEntry: "newsfeedCourseDetailsLessons",
  },
  LegacyProducts: { id: "@ui-mobile/templates/products/legacyProducts", watched: ["productFetchStatus"] },
} as const satisfies Record<string, TemplateRow>;

const paymentRows = {
  Checkout: { id: "Modules/Payment/Templates/Checkout" },
  WebviewCheckout: { id: "Modules/Payment/Templates/WebviewCheckout" },
  AddressForm: { id: "Modules/Payment/Templates/AddressForm" },
  Subscription: { id: "Modules/Payment/Templates/Subscription" },
  SubscriptionPlans: { id: "Modules/Payment/Templates/SubscriptionPlans" },
  FastCheckout: { id: "Modules/Payment/Templates/FastCheckout" },
} as const satisfies Record<string, TemplateRow>;

const accountRows = {
  InviteAndEarn: { id: "@ui-mobile/templates/referral/inviteAndEarn" },
  Wallet: { id: "@ui-mobile/templates/wallet" },
  SettingsScreen: { id: "@ui-mobile/templates/settings" },
  DownloadLocation: { id: "@ui-mobile/templates/settings/downloadLocation" },
  ProfileEditScreen: { id: "@ui-mobile/templates/settings/profileEdit" },
  ModifyPasswordScreen: { id: "@ui-mobile/templates/settings/modifyPassword" },
  InvoicesScreen: { id: "@ui-mobile/templates/settings/invoices" },
  SupportTickets: { id: "@ui-mobile/templates/support/supportTickets" },
  SupportTicket: { id: "@ui-mobile/templates/support/supportTicket" },
  TroubleShoot: { id: "@ui-mobile/templates/support/troubleShoot" },
  SystemConfigurationCheck: { id: "@ui-mobile/templates/troubleShootWizard/systemConfigurationCheck" },
} as const satisfies Record<string, TemplateRow>;

const newsfeedRows = {
  Feeds: {
    id: "@ui-mobile/templates/newsfeed/feeds",
    watched: ["inAppNotificationsLatestCount", "feedsBundleData.feedsAllPostFetchStatus"],
  },
  NewsfeedEmbedPlayer: { id: "@ui-mobile/templates/newsfeed/NewsfeedEmbedPlayer" },
  NewsfeedAnswerExplanation: { id: "@ui-mobile/templates/newsfeed/NewsfeedAnswerExplanation" },
  PostTypesWidget: {
    id: "@ui-mobile/templates/PostTypesWidget",
    variants: { default: both, ombrexa: both },
    variantProp: "layout",
    isContextIgnored: true,
  },
  WidgetDashboard: { id: "@ui-mobile/templates/newsfeed/WidgetDashboard", watched: "all" },
  NewsfeedBookmarks: { id: "@ui-mobile/templates/newsfeed/newsfeedBookmarks" },
  NewsfeedLikes: { id: "@ui-mobile/templates/newsfeed/newsfeedLikes" },
  VideoViewAll: { id: "@ui-mobile/templates/newsfeed/VideoViewAll" },
  NewsfeedPostDetails: {
    id: "@ui-mobile/templates/newsfeed/NewsfeedPostDetails",
    watched: ["feedsBundleData.currentFeedsPostFetchStatus"],
  },
  NewsfeedPosts: {
    id: "@ui-mobile/templates/newsfeed/NewsfeedPosts",
    variants: { default: both, multiList: both },
    variantEntry: "posts",
    watched: ["feedsBundleData.currentPostTypeFeedsFetchStatus"],
  },
} as const satisfies Record<string, TemplateRow>;

const communityRows = {
  CommunitiesScreen: { id: "@ui-mobile/templates/communities" },
  CommunityDashboardScreen: { id: "@ui-mobile/templates/Communities/CommunityDashboard" },
  CommunityPostDetailsScreen: { id: "@ui-mobile/templates/Communities/CommunityPostDetails" },
  CommunitiesLikesScreen: { id: "@ui-mobile/templates/communities/communitiesLikes" },
  CommunitiesBookmarksScreen: { id: "@ui-mobile/templates/communities/CommunitiesBookmarks" },
} as const satisfies Record<string, TemplateRow>;

const otherRows = {
  SegmentScreen: { id: "@ui-mobile/templates/courses/segment" },
  QRCodeComponent: { id: "@ui-mobile/templates/qrCodeScanner/qrCodeComponent" },
  QrPlayerComponent: { id: "@ui-mobile/templates/qrCodeScanner/qrPlayer" },
  AnswerExplanationScreen: { id: "@ui-mobile/modules/AnswerExplanation/Templates/AnswerExplanation" },
  InstituteTemplate: { id: "@ui-mobile/templates/institutePage" },
  SchoolReviews: { id: "@ui-mobile/templates/SchoolReviews" },
  InAppNotificationsScreen: { id: "@ui-mobile/templates/inAppNotifications" },
  GlobalSearch: { id: "@ui-mobile/templates/GlobalSearch", watched: "all", hasDispatch: true },
} as const satisfies Record<string, TemplateRow>;

/** The screens whose layout a school can choose. The keys are the names for `templateSelector`. */
export const templateRows = {
  ...signInRows,
  ...productRows,
  ...productPageRows,
  ...paymentRows,
  ...accountRows,
  ...newsfeedRows,
  ...communityRows,
  ...otherRows,
} as const satisfies Record<string, TemplateRow>;

export type TemplateName = keyof typeof templateRows;
