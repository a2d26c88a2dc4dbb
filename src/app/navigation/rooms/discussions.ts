// Pages that share most of their code come as one file.
export { default as allDiscussions } from "@/discussions/all/page";
export { default as allNotes } from "@/discussions/notes/page";
export { default as thread } from "@/discussions/thread/page";
