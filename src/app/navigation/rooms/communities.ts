// Pages that share most of their code come as one file.
export { default as dashboard } from "@/communities/dashboard/page";
export { CommunityLikesPage as likes, default as bookmarks } from "@/communities/kept/page";
export { default as list } from "@/communities/list/page";
export { default as members } from "@/communities/members/page";
export { default as post } from "@/communities/post/page";
