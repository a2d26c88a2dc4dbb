import type { Product } from "../catalog/data";
import type { LearnerCall } from "../kernel/routes";
import { describeClass } from "../live/classes";
import { accessOf } from "./holds";
import type { LessonRecord } from "./slides";
import { syllabusOf } from "./syllabus";

type Asked = Pick<LearnerCall, "school" | "settings" | "now"> & { learner?: { id: number } };

const published = 2;

function lessonAnswer({ slides, attachments, live, ...lesson }: LessonRecord, startedAt: number) {
  return {
    ...lesson,
    ...(live && describeClass(live, startedAt)),
    resource_lesson_id: lesson.id,
    version: 1,
    lesson_data: JSON.stringify(slides),
    pdf_file_name: JSON.stringify(attachments),
    thumbnail_file_name: null,
    quiz_id: null,
    like_id: null,
    created_at: "2026-01-05T08:00:00.000Z",
  };
}

/** A product with all that lies in it, as this learner may see it. */
export function productAnswer({ school, settings, now, learner }: Asked, product: Product) {
  const access = accessOf(school, learner?.id, product);
  const { sections, lessons } = syllabusOf(product);
  const files = `${settings.CDNV6_BASE_URL}/v5/trial/7/${product.id}/ndrm/*?sig=${product.id}`;
  return {
    id: product.id,
    course_type: product.course_type,
    school_id: 7,
    resource_school_id: 7,
    resource_course_id: product.id,
    title: product.title,
    seo_title: product.seo_title,
    seo_page_title: product.title,
    seo_description: product.short_description,
    description: `<p>${product.short_description}.</p>`,
    short_description: product.short_description,
    image_url: product.image_url.replace("{{CDN_BASE_URL}}", settings.CDN_BASE_URL),
    promo_url: null,
    rating: 4.5,
    status: published,
    signup_type: 1,
    is_free: product.price === 0,
    sell_individual: 1,
    new_course_access_type: 3,
    sell_on_device: 7,
    supported_browsers_bin_int_value: 7,
    download_supported_devices_bin_int_value: 7,
    current_time: new Date(now).toISOString(),
    ...access,
    content_signed_url: files,
    download_signed_url: files,
    live_signed_url: null,
    url_token: `files-of-${product.id}`,
    enc_key: "",
    sections: sections.map(({ id, title }) => ({ id, title, resource_section_id: id })),
    lessons: lessons.map((lesson) => lessonAnswer(lesson, school.startedAt)),
    quizzes: [],
    codes: [],
    is_certificate_enabled: true,
    is_disscussion_enabled: true,
    is_notes_enabled: true,
    is_reviews_enabled: true,
    is_lesson_likes_enabled: true,
    no_of_faqs: 3,
    no_of_teachers: 1,
  };
}
