import { bytes } from "../kernel/reply";
import { open } from "../kernel/routes";

const TEN_MEGABYTES = 10_000_000;
const video = Buffer.alloc(TEN_MEGABYTES, 1);

/** Disables caching, because a cached response would say nothing about the connection. */
const unkept = (body: Buffer, type: string) => ({
  ...bytes(body, type),
  headers: { "Cache-Control": "no-store" },
});

/** Files that the app fetches to measure the speed of the connection. */
export const speedTestRoutes = [
  open("stream", "GET", "/speedtest/check_internet_access.txt", () =>
    unkept(Buffer.from("There is a way."), "text/plain"),
  ),
  open("stream", "GET", "/speedtest/10mb.mp4", () => unkept(video, "video/mp4")),
];
