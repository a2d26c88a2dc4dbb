// Pages that share most of their code come as one file.
export { default as coursePlayer } from "@/player/course-player/page";
export { default as liveRoom } from "@/player/media/live/room/page";
export { default as webinar } from "@/player/media/live/webinar/page";
export { default as packages } from "@/player/media/packages/page";
export { default as documents } from "@/player/media/pdf/page";
export { default as scannedContent } from "@/player/qr-code/content/page";
export { default as scanner } from "@/player/qr-code/scan/page";
