/*
 * Answers requests about communities: their lists and details, posts, members and associated
 * products. The `members` object of a community decides who belongs to it, and joining, banning
 * and removing all work by changing its keys and values. Posts live in one list for the whole
 * school and are tied to a community by id. Whatever sends a post back builds it with
 * `postAnswer`, which adds what depends on the caller. Posts and members can be read without a
 * learner, so those handlers must cope with an undefined `learner`, while changes go through
 * `forLearners`.
 */
import { isStaff } from "../account/data";
import { classmates } from "../catalog/classmates";
import { pricesOf } from "../courses/prices";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";
import type { Community, CommunityPost } from "./data";

const pageSize = 10;
/**
 * Has to equal `communityPost` in likes.ts, the type under which likes of posts are stored.
 * Otherwise `postAnswer` would no longer find them.
 */
const likedPost = 2;
const keptPost = 3;

const missing = () => refuse(404, "This community is no longer here.");
const noPost = () => refuse(404, "There is no further post.");
const notYours = () => refuse(403, "Only its author can do this.");

const statusOf = (isBanned?: boolean) => (isBanned ? "is_banned" : "is_permitted");
/**
 * `members` maps a learner's id to whether they are banned. An ordinary member has the value
 * false, so membership is tested by the key and not by the value.
 */
const isMember = ({ members }: Community, learner?: number) => learner !== undefined && learner in members;

/**
 * Pinned posts come first, then higher ids before lower ones: 5 (pinned), 7 and 9 become 5, 9, 7.
 * `filter` makes a new array, so sorting it leaves the school's own list in its order.
 */
const postsOf = ({ school }: Call, { id }: Community) =>
  school.communityPosts.list
    .filter((post) => post.community === id)
    .sort((one, other) => Number(other.pinned) - Number(one.pinned) || other.id - one.id);

/**
 * Takes members, rules and products out of the answer and gives just the number of members.
 * `members` is put back for `postsOf` to satisfy its type, as that function reads nothing but the
 * id.
 */
const headOf = (call: Call, { members, rules: _, products: __, ...community }: Community) => ({
  ...community,
  status: 1,
  member_count: Object.keys(members).length,
  post_count: postsOf(call, { ...community, members } as Community).length,
});

const findCommunity = ({ school, params }: Call) =>
  school.communities.find(({ id }) => id === Number(params.community));

function list(call: Call) {
  // Without a learner `isMember` is false for each community, so a visitor gets them all under
  // `communities` and an empty `student_communities`.
  const own = call.school.communities.filter((one) => isMember(one, call.learner?.id));
  const others = call.school.communities.filter((one) => !own.includes(one));
  return json({
    communities: others.map((one) => headOf(call, one)),
    student_communities: own.map((one) => headOf(call, one)),
  });
}

function details(call: Call) {
  // Stored slugs may be percent-encoded, so the request is compared with both their stored and
  // their decoded form. A stored `caf%C3%A9` is found for `Caf%C3%A9`, since both decode to `café`
  // in lower case.
  const slug = decodeURIComponent(call.params.slug).toLowerCase();
  const found = call.school.communities.find((one) =>
    [one.slug.toLowerCase(), decodeURIComponent(one.slug).toLowerCase()].includes(slug),
  );
  if (!found) return missing();
  const { learner } = call;
  return json({
    community: { ...headOf(call, found), rules: found.rules },
    member_detail:
      learner && isMember(found, learner.id) ? { status: statusOf(found.members[learner.id]) } : null,
    has_admin_permission: Boolean(learner && isStaff(learner)),
  });
}

/**
 * Builds a post as the caller sees it. `likes` is the post's base number, and the caller's own
 * like is added on top: 4 becomes 5 after liking and 4 again after taking it back, without a
 * change to the post.
 */
function postAnswer(call: Call, post: CommunityPost) {
  const { school, learner } = call;
  const like = school.likes.list.find(
    (one) => one.user_id === learner?.id && one.content_type === likedPost && one.content_id === post.id,
  );
  const bookmark = school.notebooks.entries.find(
    (one) => one.user_id === learner?.id && one.product_type === keptPost && one.post_id === post.id,
  );
  const { author, likes, ...rest } = post;
  const home = school.communities.find(({ id }) => id === post.community);
  // An author without membership gets an empty `community_users`. Without this check
  // `statusOf(undefined)` would report them as permitted.
  const isThere = author && home && isMember(home, author.id);
  return {
    ...rest,
    total_discussions: school.discussions.questions.filter((question) => question.post === post.id).length,
    like_count: likes + Number(Boolean(like)),
    student_likes: like ? [{ id: like.id, content_id: post.id }] : [],
    student_bookmarks: bookmark ? [{ id: bookmark.id, post_id: post.id }] : [],
    user: author && {
      ...author,
      profile_photo_file_name: null,
      community_users: isThere ? [{ status: statusOf(home.members[author.id]) }] : [],
    },
  };
}

function listPosts(call: Call) {
  const found = findCommunity(call);
  if (!found) return missing();
  const posts = postsOf(call, found);
  // A missing, zero or non-numeric page counts as 1. With 23 posts, page 3 takes the positions 20
  // to 29, which hold the last three, and the page total is 2.3 rounded up to 3. A page after the
  // last one has no records.
  const page = Number(call.query.get("page")) || 1;
  return json({
    records: posts.slice((page - 1) * pageSize, page * pageSize).map((post) => postAnswer(call, post)),
    summary: {
      page_number: page,
      total_matched_pages: Math.ceil(posts.length / pageSize),
      total_matched_records: posts.length,
    },
  });
}

/** Returns all members on a single page. */
function listMembers(call: Call) {
  const found = findCommunity(call);
  if (!found) return missing();
  // Names come from the accounts and the classmates. A member id found in neither is left out, so
  // the total here can be lower than the `member_count` of the community.
  const people = [...call.school.accounts.list, ...classmates].filter(({ id }) => isMember(found, id));
  return json({
    records: people.map(({ id, name }) => ({ id, name, role_id: 4, status: Number(found.members[id]) })),
    summary: { page_number: 1, total_matched_pages: 1, total_matched_records: people.length },
  });
}

const findPost = ({ school, params }: Call) =>
  school.communityPosts.list.find(({ id }) => id === Number(params.post));

function showPost(call: Call) {
  const post = findPost(call);
  return post
    ? json({ community_content: postAnswer(call, post) })
    : refuse(404, "This post is no longer here.");
}

function showNeighbour(call: Call) {
  const found = findCommunity(call);
  // Sorts by id alone, which undoes the pinning of `postsOf`, so that paging follows the order in
  // which ids were given out. With 9, 7, 5 and the post 7, the next one is 5 and the previous one
  // 9. A step beyond either end gives an undefined id, which no post has, and so a 404.
  const ids = found
    ? postsOf(call, found)
        .map(({ id }) => id)
        .sort((one, other) => other - one)
    : [];
  const step = call.query.get("previous") ? -1 : 1;
  const id = ids[ids.indexOf(Number(call.params.post)) + step];
  const post = call.school.communityPosts.list.find((one) => one.id === id);
  return post ? json({ community_content: postAnswer(call, post) }) : noPost();
}

/**
 * The fields that `changePost` copies as they were sent. Id, community, author and number of likes
 * are missing on purpose of the rule that a change request must not touch them.
 */
const written = ["title", "summary", "featured_image", "attachment_url", "pinned", "is_answered"] as const;

function addPost(call: LearnerCall) {
  const found = findCommunity(call);
  const { school, learner, now } = call;
  const sent = (call.body.community_post ?? {}) as Record<string, string>;
  // An unknown community and a missing membership get the same answer. After this line `found` is
  // certain to exist.
  if (!found || !isMember(found, learner.id)) return refuse(403, "Join the community to write here.");
  if (!sent.title || !sent.content) return refuse(422, "Title and content cannot be empty");
  const post: CommunityPost = {
    id: school.communityPosts.next++,
    community: found.id,
    title: sent.title,
    slug: sent.slug,
    summary: sent.summary ?? "",
    published_content: sent.content,
    featured_image: sent.featured_image ?? null,
    attachment_url: sent.attachment_url ?? null,
    created_at: new Date(now).toISOString(),
    post_type_id: Number(sent.post_type_id),
    pinned: false,
    is_answered: false,
    likes: 0,
    author: { id: learner.id, name: learner.name },
  };
  school.communityPosts.list.push(post);
  return json({ post: postAnswer(call, post) });
}

/**
 * A post without an author can be changed by staff alone, because undefined equals no learner's
 * id.
 */
const mayChange = (post: CommunityPost, { learner }: LearnerCall) =>
  post.author?.id === learner.id || isStaff(learner);

function changePost(call: LearnerCall) {
  const post = findPost(call);
  if (!post) return refuse(404, "This post is no longer here.");
  if (!mayChange(post, call)) return notYours();
  const sent = (call.body.community_post ?? {}) as Record<string, unknown>;
  // Testing with `in` lets a field be set to false, null or an empty text, so `{ pinned: false }`
  // unpins a post. The content below is tested by its value instead, so an empty one leaves the
  // old text in place.
  for (const name of written) if (name in sent) Object.assign(post, { [name]: sent[name] });
  if (sent.content) post.published_content = String(sent.content);
  return json({ post: postAnswer(call, post) });
}

function removePost(call: LearnerCall) {
  const post = findPost(call);
  if (!post) return refuse(404, "This post is no longer here.");
  if (!mayChange(post, call)) return notYours();
  const { list } = call.school.communityPosts;
  list.splice(list.indexOf(post), 1);
  return json({});
}

function join(call: LearnerCall) {
  const found = findCommunity(call);
  if (!found) return missing();
  // Assigns only if there is no entry yet. A banned member who joins again keeps the value true
  // and stays banned.
  found.members[call.learner.id] ??= false;
  return json({ member: { id: call.learner.id, created_at: new Date(call.now).toISOString() } });
}

function setMember(call: LearnerCall) {
  const found = findCommunity(call);
  const member = Number(call.params.member);
  if (!found || !isStaff(call.learner)) return refuse(403, "Only managers can do this.");
  const { status } = (call.body.community_user ?? {}) as { status?: string };
  // Any status other than `is_banned` stores false and so lifts a ban. An id without an entry
  // becomes a member by this.
  found.members[member] = status === "is_banned";
  return json({ community_user: { user_id: member, status } });
}

function removeMember(call: LearnerCall) {
  const found = findCommunity(call);
  if (!found || !isStaff(call.learner)) return refuse(403, "Only managers can do this.");
  // The key itself has to go, since the value false would still mean an ordinary member.
  delete found.members[Number(call.params.member)];
  return json({});
}

function listProducts(call: Call) {
  const { school, query } = call;
  const found = school.communities.find(({ id }) => id === Number(query.get("entity_id")));
  // An unknown `entity_id` leaves `found` undefined, which lets no product through, so the answer
  // is an empty list and no error.
  const products = school.catalog.products.filter(({ id }) => found?.products.includes(id));
  return json({
    products: products.map((product) => ({
      ...product,
      price: pricesOf(call, product).price,
      discount_price: pricesOf(call, product).discount_price || null,
      is_free: product.price === 0,
      validity: 365,
    })),
  });
}

const token = ({ params }: Call) => json({ url_token: `files-of-community-${params.community}` });

const base = "/learner/v4/communities";
const posts = `${base}/:community/community_contents`;
const members = `${base}/:community/community_users`;

/**
 * The fixed path `url_token` has as many segments as `:post` and stands before it, so that it is
 * not taken for a post's id if routes are tried in order.
 */
export const communityRoutes = [
  forAll("GET", base, list),
  forAll("GET", "/learner/v5/communities/community_detail/:slug", details),
  forAll("GET", "/learner/v5/communities/:community/community_contents", listPosts),
  forLearners("GET", `${posts}/url_token`, token),
  forLearners("GET", "/admin/v4/communities/:community/community_contents/url_token", token),
  forAll("GET", `${posts}/:post/fetch_consecutive_post`, showNeighbour),
  forAll("GET", `${posts}/:post`, showPost),
  forLearners("POST", posts, addPost),
  forLearners("PATCH", `${posts}/:post`, changePost),
  forLearners("DELETE", `${posts}/:post`, removePost),
  forAll("GET", members, listMembers),
  forLearners("POST", members, join),
  forLearners("PATCH", `${members}/:member`, setMember),
  forLearners("DELETE", `${members}/:member`, removeMember),
  forAll("GET", "/learner/v3/associated_products", listProducts),
];
