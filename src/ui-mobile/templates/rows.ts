import { type Kit, Kits } from "@/ui-mobile/theme";

export interface TemplateRow {
  id: string;
  /** Variant names with the kits they stand for; the first is the one to fall back to. Most screens have one. */
  variants?: Readonly<Record<string, readonly Kit[]>>;
  /** The prop in which a page names the variant. */
  variantProp?: string;
  /** The entry of the school's template configuration whose `variant` counts. */
  variantEntry?: string;
  /** The variant comes from nowhere but the two sources above. */
  isContextIgnored?: boolean;
  /** Paths inside `data`: only a change of one of these draws the template anew. "all" means every change. */
  watched?: readonly string[] | "all";
  /** New `data` reaches the template at once, whatever is watched. */
  isDataBound?: boolean;
  /** The template may write to its private store. */
  hasDispatch?: boolean;
}

const both = [Kits.marketplace, Kits.subscription] as const;
const marketplace = [Kits.marketplace] as const;

/** The variants of a row that names none. */
export const onlyDefault = { default: both } as const;

const signIn = "@ui-mobile/modules/Authentication/Templates";
const payment = "Modules/Payment/Templates";
const products = "@ui-mobile/templates/products";
const newsfeed = "@ui-mobile/templates/newsfeed";
const settings = "@ui-mobile/templates/settings";
const support = "@ui-mobile/templates/support";

const signInRows = {
  AuthScreen: { id: `${signIn}/Auth-Screen` },
  EmailAuth: { id: `${signIn}/Email-Auth` },
  ForgotPassword: { id: `${signIn}/ForgotPassword` },
  ResetPassword: { id: `${signIn}/ResetPassword` },
  EmailConfirm: { id: `${signIn}/EmailConfirm` },
  OtpConfirm: { id: `${signIn}/OtpVerification` },
  ProfileFields: { id: `${signIn}/ProfileFields` },
} as const satisfies Record<string, TemplateRow>;

const productRows = {
  AllDashboardSales: {
    id: `${products}/allDashboardSales`,
    variants: { default: both, productList: marketplace, coursePurchase: marketplace },
    variantProp: "templateVariant",
  },
  Certificate: { id: `${products}/features/certificate` },
  AllProducts: { id: `${products}/allProducts`, watched: ["productsFetchStatus"] },
  CourseAttachment: { id: `${products}/feature/courseAttachment` },
  AttachmentDownload: { id: `${products}/feature/AttachmentDownload` },
  AddReviews: { id: `${products}/feature/addReviews` },
  CourseReview: { id: `${products}/feature/CourseReview` },
  FaqPage: { id: `${products}/feature/FaqPage` },
  Enrollments: {
    id: `${products}/enrollments`,
    variants: { default: marketplace },
    watched: ["productFetchStatus", "inAppNotificationsLatestCount"],
  },
  StoreScreen: {
    id: `${products}/store`,
    variants: { default: marketplace, categoryBased: marketplace },
    variantEntry: "store",
    isContextIgnored: true,
    watched: ["productsFetchStatus", "inAppNotificationsLatestCount"],
  },
  CoursePlayerScreen: {
    id: `${products}/player`,
    watched: ["courseData.currentCourseFetchStatus", "moreViewData.courseReviewData.fetchStatus"],
    isDataBound: true,
  },
  AllDiscussionScreen: {
    id: `${products}/allDiscussion`,
    watched: ["discussion.discussionFetchStatus"],
    isDataBound: true,
  },
  DiscussionDetails: { id: `${products}/discussionDetails` },
  AllNoteBookScreen: {
    id: `${products}/allNotesAndBookmark`,
    watched: ["noteBooks.currentLessonNoteBookFetchStatus"],
    isDataBound: true,
  },
  TestSeries: { id: `${products}/practise`, watched: ["productFetchStatus"] },
  Courses: { id: `${products}/classes`, watched: ["productFetchStatus"] },
  Tests: { id: `${products}/tests`, watched: ["productFetchStatus"] },
  AllCategories: { id: `${products}/allCategories` },
  CategoryProducts: { id: `${products}/categoryProducts`, watched: ["isLoading"] },
  AllCategoryProducts: { id: `${products}/allCategoryProducts`, watched: ["isLoading"] },
  Sections: {
    id: `${products}/courseDetails/Sections`,
    variants: { default: both, sectionsMultiList: both },
    variantEntry: "newsfeedCourseDetailsSections",
  },
  Lessons: {
    id: `${products}/courseDetails/Lessons`,
    variants: { default: both, lessonsGridList: both },
    variantEntry: "newsfeedCourseDetailsLessons",
  },
  LegacyProducts: { id: `${products}/legacyProducts`, watched: ["productFetchStatus"] },
} as const satisfies Record<string, TemplateRow>;

const paymentRows = {
  Checkout: { id: `${payment}/Checkout` },
  WebviewCheckout: { id: `${payment}/WebviewCheckout` },
  AddressForm: { id: `${payment}/AddressForm` },
  Subscription: { id: `${payment}/Subscription` },
  SubscriptionPlans: { id: `${payment}/SubscriptionPlans` },
  FastCheckout: { id: `${payment}/FastCheckout` },
} as const satisfies Record<string, TemplateRow>;

const accountRows = {
  InviteAndEarn: { id: "@ui-mobile/templates/referral/inviteAndEarn" },
  Wallet: { id: "@ui-mobile/templates/wallet" },
  SettingsScreen: { id: settings },
  DownloadLocation: { id: `${settings}/downloadLocation` },
  ProfileEditScreen: { id: `${settings}/profileEdit` },
  ModifyPasswordScreen: { id: `${settings}/modifyPassword` },
  InvoicesScreen: { id: `${settings}/invoices` },
  SupportTickets: { id: `${support}/supportTickets` },
  SupportTicket: { id: `${support}/supportTicket` },
  TroubleShoot: { id: `${support}/troubleShoot` },
  SystemConfigurationCheck: { id: "@ui-mobile/templates/troubleShootWizard/systemConfigurationCheck" },
} as const satisfies Record<string, TemplateRow>;

const newsfeedRows = {
  Feeds: {
    id: `${newsfeed}/feeds`,
    watched: ["inAppNotificationsLatestCount", "feedsBundleData.feedsAllPostFetchStatus"],
  },
  NewsfeedEmbedPlayer: { id: `${newsfeed}/NewsfeedEmbedPlayer` },
  NewsfeedAnswerExplanation: { id: `${newsfeed}/NewsfeedAnswerExplanation` },
  WidgetDashboard: { id: `${newsfeed}/WidgetDashboard` },
  NewsfeedBookmarks: { id: `${newsfeed}/newsfeedBookmarks` },
  NewsfeedLikes: { id: `${newsfeed}/newsfeedLikes` },
  VideoViewAll: { id: `${newsfeed}/VideoViewAll` },
  NewsfeedPostDetails: {
    id: `${newsfeed}/NewsfeedPostDetails`,
    watched: ["feedsBundleData.currentFeedsPostFetchStatus"],
  },
  NewsfeedPosts: {
    id: `${newsfeed}/NewsfeedPosts`,
    variants: { default: both, multiList: both },
    variantEntry: "posts",
    watched: ["feedsBundleData.currentPostTypeFeedsFetchStatus"],
  },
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

/** The screens whose layout a school can choose, by the names of their selectors. */
export const templateRows = {
  ...signInRows,
  ...productRows,
  ...paymentRows,
  ...accountRows,
  ...newsfeedRows,
  ...otherRows,
} as const satisfies Record<string, TemplateRow>;

export type TemplateName = keyof typeof templateRows;
