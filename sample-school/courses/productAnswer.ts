/*
 * Assembles the full answer for one product page. `headOf` supplies the fields that come mostly
 * from the product itself, and `productAnswer` spreads the partial answers for prices, access,
 * features, pace and syllabus over them. Where two parts share a field name, the later spread
 * wins, so their order matters.
 */
import type { Product } from "../catalog/data";
import { accessOf } from "../catalog/holds";
import { isBundle, productKind } from "../catalog/kinds";
import type { Call } from "../kernel/routes";
import { filesOf } from "./addresses";
import { agreementOf, favouriteOf, featuresOf } from "./features";
import { bundlesAround, membersOf } from "./members";
import { pricesOf } from "./prices";
import { curriculumOf, syllabusAnswer } from "./syllabusAnswer";
import { keyOf, paceOf } from "./traits";

const published = 2;

/**
 * Each platform is a different power of two, so a sum stands for a set of platforms.
 */
const platform = { android: 1, ios: 2, web: 4 } as const;
/**
 * 1 + 2 + 4 = 7, which means all three platforms. Product 1012 gets 2 instead, so it is sold on
 * iOS alone.
 */
const everywhere = platform.android + platform.ios + platform.web;

/**
 * The rating is a fixed 4.5 as soon as the product has any review, approved or not, and 0
 * otherwise. It is not an average.
 */
const headOf = (call: Call, product: Product) => ({
  id: product.id,
  course_type: product.course_type,
  school_id: product.school,
  resource_school_id: null,
  resource_course_id: null,
  title: product.title,
  seo_title: product.seo_title,
  seo_page_title: product.title,
  seo_description: product.short_description,
  description: product.short_description && `<p>${product.short_description}.</p>`,
  short_description: product.short_description,
  image_url: product.image_url,
  promo_url: product.id === 1002 ? `${call.settings.CDNV6_BASE_URL}/short.mp4` : null,
  rating: call.school.courses.reviews.some(({ course_id }) => course_id === product.id) ? 4.5 : 0,
  status: published,
  signup_type: product.isPrivate ? 2 : 1,
  is_free: product.price === 0,
  sell_individual: product.isSoldAlone ? 1 : 0,
  new_course_access_type: 3,
  sell_on_device: product.id === 1012 ? platform.ios : everywhere,
  supported_browsers_bin_int_value: 7,
  download_supported_devices_bin_int_value: 7,
  start_time: null,
  end_time: null,
  current_time: new Date(call.now).toISOString(),
  course_events: [],
  url_token: `files-of-${product.id}`,
  enc_key: keyOf(product),
});

export function productAnswer(call: Call, product: Product) {
  const { school, learner, query } = call;
  // 0 stands for no bundle, both here and in `access_bundle_id`.
  const bundle = Number(query.get("bundle_id") ?? 0);
  const files = filesOf(call, product);
  const access = accessOf(school, learner?.id, product, bundle);
  // The requested bundle is repeated in the answer only if it is among these, so an unrelated
  // `bundle_id` comes back as 0.
  const bundles = bundlesAround(school, product);
  const isGroup = product.course_type === productKind.telegram;
  // A bundle lists its member courses and has no quizzes, while other products get sections,
  // lessons, quizzes and codes from `syllabusAnswer`. The curriculum is added only when the query
  // says exactly `true`.
  return {
    ...headOf(call, product),
    ...pricesOf(call, product),
    ...access,
    access_bundle_id: bundles.some(({ id }) => id === bundle) ? bundle : 0,
    telegram_invite_link:
      isGroup && access.is_bought ? `https://example.org/join/${product.seo_title}` : null,
    content_signed_url: files,
    download_signed_url: files,
    // Recordings of live streams are in another folder than the course's other files, but the same signature is valid
    // for both.
    live_signed_url: product.id === 1003 ? `${call.settings.CDNV6_BASE_URL}/v5/live/7/1003/*?sig=1003` : null,
    ...featuresOf(product, bundle),
    ...agreementOf(call, product),
    ...paceOf(school, product, learner?.id),
    ...(isBundle(product.course_type)
      ? { bundle_courses: membersOf(school, product), quizzes: [] }
      : syllabusAnswer(call, product)),
    bundles,
    bookmark: favouriteOf(call, product),
    curriculums: query.get("curriculums") === "true" ? curriculumOf(product) : null,
  };
}
