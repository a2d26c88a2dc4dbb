/*
 * Checks against a running sample school that the URLs built for playing and downloading lead to
 * existing files. Both tests fetch products over HTTP, run them through the app's own conversion,
 * collect file URLs and pass them to `missing`, which signs and requests each one. The server in
 * `school` is started once and shared, so the helpers work only after `beforeAll`.
 */
import { type IncomingMessage, request } from "node:http";
import { type SampleSchool, startSampleSchool } from "../../sample-school/index";
import { signatureOf } from "../../sample-school/media/signatures";
import { setCourseDetails } from "./conversion/courseDetails";
import { getAllFilesToDownload } from "./lesson-files/downloadRequest";
import { constructSlideDataForLessonPlay } from "./lesson-files/playRecords";
import type { CourseDetails } from "./models/product";

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
});
afterAll(() => school.close());

/**
 * `agent: false` gives each request its own connection, so none is kept alive that could delay
 * closing the server.
 */
const ask = (method: string, address: string) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    request(encodeURI(address), { method, agent: false }, resolve).on("error", reject).end();
  });

const read = async (address: string) => {
  const response = await ask("GET", address);
  return (await response.setEncoding("latin1").toArray()).join("");
};

/** Fetches a product from the sample school and converts it. */
async function open(id: number): Promise<CourseDetails> {
  return setCourseDetails(
    JSON.parse(await read(`${school.settings.API_BASE_URL}/learner/v17/courses/${id}`)),
  );
}

const lessonsOf = ({ lessons }: CourseDetails) =>
  (lessons?.lessonIds ?? []).flatMap((id) => lessons?.lessonDetails[id] ?? []);

const isFile = (address: string) => address.startsWith(school.settings.CDNV6_BASE_URL);

/** Signs a URL as the school's server does for a learner. */
function signed(address: string): string {
  // The content path lies between the folder after `/v6/` and the last folder before `ldrm` or
  // `sdrm`: `/v6/x/12/34/5/ldrm/a.epdf` gives `12/34`. An existing query is replaced by the new
  // signature.
  const [, contentPath] = /\/v6\/\w+\/(.+)\/\w+\/[ls]drm\//.exec(address) ?? [];
  return `${address.split("?")[0]}?sig=${signatureOf(contentPath)}`;
}

async function missing(addresses: string[]) {
  // `Promise.all` keeps the order of the addresses, so `index` finds the URL that belongs to an
  // answer.
  const answers = await Promise.all(addresses.map((address) => ask("HEAD", signed(address))));
  return answers.flatMap(({ statusCode }, index) =>
    statusCode === 200 ? [] : [`${statusCode} ${addresses[index]}`],
  );
}

test("all products can be opened, and all files of their lessons exist at the player's URLs", async () => {
  const addresses = new Set<string>();
  for (const { id, members } of school.data().catalog.products) {
    const product = await open(id);
    // Comparing the id along with the members makes a failure name the product.
    expect([id, product.bundleCourses.allBundleCoursesIds]).toEqual([id, members]);
    const contentSignedUrl = product.paidContentSignedUrl;
    const shown = lessonsOf(product).filter(({ slides }) => slides.slideIds.length);
    for (const lesson of shown.slice(0, 40)) {
      const slides = constructSlideDataForLessonPlay(lesson, { courseId: id, contentSignedUrl });
      expect([lesson.id, slides.length]).toEqual([lesson.id, lesson.slides.slideIds.length]);
      for (const { uri } of slides) if (isFile(uri)) addresses.add(uri);
    }
  }
  // Without this lower bound, the next check would also pass if no URLs had been collected at all.
  expect(addresses.size).toBeGreaterThan(150);
  expect(await missing([...addresses])).toEqual([]);
});

test("a downloadable course has all files that its manifests name", async () => {
  const course = await open(1010);
  const wish = { courseId: 1010, storageDir: "/kept", isTrial: false, quality: "betterQuality" };
  const wanted = getAllFilesToDownload(course, { ...wish, signedUrl: course.paidDownloadSignedUrl });
  const files = wanted?.sections.flatMap(({ lessons }) => lessons.flatMap(({ slides }) => slides)) ?? [];
  expect(await missing(files.map(({ onlineUrl }) => onlineUrl).filter(isFile))).toEqual([]);

  const kept = files.map(({ downloadPath }) => downloadPath.split("/").at(-1));
  const manifests = files.filter(({ onlineUrl }) => onlineUrl.includes("OfflineDash"));
  const named = await Promise.all(
    manifests.map(async ({ onlineUrl }) =>
      [...(await read(signed(onlineUrl))).matchAll(/<BaseURL>(.*?)</g)].map(([, name]) => name),
    ),
  );
  expect(manifests).toHaveLength(6);
  // A manifest refers to its media files by name, so each must be stored on the device under
  // exactly that name.
  for (const names of named) expect(kept).toEqual(expect.arrayContaining(names));
  // A name that occurs in several manifests counts once, which leaves 11.
  expect(new Set(named.flat()).size).toBe(2 * 5 + 1);
});
