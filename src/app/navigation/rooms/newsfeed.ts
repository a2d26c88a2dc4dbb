// Pages that share most of their code come as one file.

export { default as explanation } from "@/newsfeed/answer-explanation/page";
export { default as bookmarks } from "@/newsfeed/bookmarks/page";
export { default as embeddedPlayer } from "@/newsfeed/embed-player/page";
export { default as home } from "@/newsfeed/home/page";
export { default as likes } from "@/newsfeed/likes/page";
export { default as postDetails } from "@/newsfeed/post-details/page";
export { default as posts } from "@/newsfeed/posts/page";
export { default as liveVideos } from "@/newsfeed/videos/page";
export { default as widgetDashboard } from "@/newsfeed/widget-dashboard/page";
