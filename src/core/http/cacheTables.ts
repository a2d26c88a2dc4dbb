import { urls } from "@/core/constants";

/** Version of all cached responses. Raising it invalidates the whole cache. */
export const API_CACHE_VERSION = 5;

const api = (path: string) => urls.API_BASE_URL + path;

const courses = api("/learner/v17/courses/");
export const COURSE_API = api("/learner/v17/courses/:courseId");
const addresses = api("/learner/v4/addresses");
const reviews = api("/learner/v6/reviews");
const notebooks = api("/learner/v9/notebooks");
const posts = api("/learner/v10/post");
const community = api("/learner/v4/communities/:communityId");
const communityContents = `${community}/community_contents`;
const communityPost = `${communityContents}/:postId`;
const communityUsers = `${community}/community_users`;
const likes = api("/learner/v9/user_likes");

/** URL patterns of the GET requests whose responses are cached. */
export const API_TO_CACHE: readonly string[] = [
  courses,
  COURSE_API,
  api("/learner/v4/teachers"),
  api("/learner/v4/appstore_reviews"),
  api("/learner/v8/app_versions/:app_version_id"),
  addresses,
  reviews,
  api("/learner/v4/faqs"),
  api("/learner/v8/certificates"),
  posts,
  notebooks,
  api("/learner/v10/post/look_by_slug"),
  api("/learner/v10/post/post_types/:slug"),
  api("/learner/v10/post/post_types"),
  api("/learner/v10/categories"),
  community,
  communityContents,
  communityPost,
  communityUsers,
  api("/learner/v1/product_pricings/default_product_pricings"),
  api("/learner/v17/courses/access_data/:courseId"),
];

const shownWithNotes = [notebooks, communityContents, posts, COURSE_API];
/**
 * URL patterns of responses that contain likes. Courses are included because their responses tell which lessons the
 * learner likes.
 */
const shownWithLikes = [likes, communityPost, communityContents, posts, COURSE_API];

/**
 * URL pattern of a single post. Its cached response is only used if the network request fails, because
 * editing a stale text would overwrite changes from another device. The request for an upload token
 * (`community_contents/url_token`) also matches this pattern.
 */
export const COMMUNITY_POST = communityPost;

/** URL patterns of writes, each with the patterns of the cached responses that a successful write invalidates. */
export const OnRequestApiCachedRecordNeedToBeDeleted: readonly (readonly [
  write: string,
  cached: readonly string[],
])[] = [
  [`${reviews}/:reviewId`, [reviews]],
  [reviews, [reviews]],
  [`${notebooks}/:bookMarkId`, shownWithNotes],
  [notebooks, shownWithNotes],
  [likes, shownWithLikes],
  [`${likes}/:likeId`, shownWithLikes],
  [communityContents, [communityContents, community]],
  [communityPost, [communityContents, communityPost, community]],
  [communityUsers, [communityUsers, community, communityPost]],
  [addresses, [addresses]],
  [`${addresses}/:addressId`, [addresses]],
];
