import { bytes } from "../kernel/reply";
import { open } from "../kernel/routes";

const TEN_MEGABYTES = 10_000_000;
const video = Buffer.alloc(TEN_MEGABYTES, 1);

/** A copy that somebody kept would tell nothing of the connection. */
const unkept = (body: Buffer, type: string) => ({
  ...bytes(body, type),
  headers: { "Cache-Control": "no-store" },
});

/** What a phone fetches to measure its connection. */
export const speedTestRoutes = [
  open("stream", "GET", "/speedtest/check_internet_access.txt", () =>
    unkept(Buffer.from("There is a way."), "text/plain"),
  ),
  open("stream", "GET", "/speedtest/10mb.mp4", () => unkept(video, "video/mp4")),
];
