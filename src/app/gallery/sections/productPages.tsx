/*
 * Shows the building blocks of a product page with hand-written data in the shapes the components
 * take. Only the search heading holds state and is passed as a component; the rest are elements
 * made at module load. Formatting and image lookup are handed in as functions, so the data here
 * stays raw.
 */
import { useState } from "react";
import { fetchStatus } from "@/core/constants";
import { CourseType } from "@/core/enums";
import { secondsToHHMMSS } from "@/core/utils";
import {
  CourseContentMeta,
  CourseDetailsHeader,
  CoursePreview,
  Faq,
  LabelActionRow,
  ProductAuthors,
  ProductDescription,
  SectionHeaderWithSearch,
} from "@/ui-mobile/product-page";
import type { GallerySection } from "../section";

/**
 * No search takes place: the text alone decides whether the not-found state shows. "len" has 3
 * characters and leaves it off, "lens" has 4 and turns it on. The close icon empties the text,
 * which also clears that state.
 */
function SearchHeader() {
  const [text, setText] = useState("");
  return (
    <SectionHeaderWithSearch
      title="Tests"
      placeholder="Search tests"
      value={text}
      searchResultNotFound={text.length > 3}
      onChangeText={setText}
      onCloseIconPress={() => setText("")}
    />
  );
}

/**
 * Passed to CourseContentMeta next to the secondsToHHMMSS helper. The play time is a plain number,
 * and 5400 seconds would be 1 hour 30 minutes.
 */
const course = {
  totalLessons: 12,
  totalQuizzes: 1,
  courseType: CourseType.COURSE,
  courseAccessType: { download: true },
  coursePlayTimeRestrictionDetails: { isPlayTimeRestrictionEnabled: true, courseAllocatedPlayTime: 5400 },
};

/**
 * Both authors lack an image, and getProfileImage returns null as well. The spread yields one flat
 * object, so the first author has a bio and one social name, while the second has three social
 * names and no bio.
 */
const authorsData = [
  {
    ...{ authorId: 1, authorName: "Jane Doe", authorImage: null, linkedIn: "jane.doe" },
    bio: "Answers in the discussions.",
  },
  { authorId: 2, authorName: "Ada Brook", authorImage: null, fb: "ada", youtube: "ada", twitter: "ada" },
];

/**
 * The questions are there from the start, so the Faq specimen passes SUCCESS as its fetch status
 * and no request is needed.
 */
const faqData = [
  { question: "Do I need anything before I start?", answer: "Shoes that may get wet, and a pencil." },
  { question: "May I ask the teacher?", answer: "Yes, below every lesson." },
];

/**
 * Called as a plain function, not rendered as a component, so it must not use hooks. Only the
 * promo value differs between the two previews; the callbacks object is empty, so no press is
 * handled here.
 */
const preview = (coursePromoUrl: string) => (
  <CoursePreview
    data={{ courseDetails: { courseTitle: "Field Biology", coursePromoUrl }, leftText: "Courses" }}
    callbacks={{}}
  />
);

/**
 * All specimens set isWide, so a new one without it would be the exception in this section.
 */
export const productPages: GallerySection = {
  title: "Parts of product pages",
  specimens: [
    { name: "A preview across the screen", isWide: true, show: preview("") },
    { name: "With a film", isWide: true, show: preview("aB-_9") },
    {
      name: "The bar above one",
      isWide: true,
      show: <CourseDetailsHeader leftText="Back" centerText="Reviews" rightText="Delete" />,
    },
    {
      name: "A description",
      isWide: true,
      show: (
        <ProductDescription
          heading
          string="A year of looking closely at what grows near you"
          fullDescription="<h2>What you see</h2><p>Moss, <a href='https://example.org'>mostly</a>.</p>"
        />
      ),
    },
    {
      name: "What it holds",
      isWide: true,
      show: <CourseContentMeta data={{ courseDetails: course }} helper={{ secondsToHHMMSS }} />,
    },
    {
      name: "Its authors",
      isWide: true,
      show: (
        <ProductAuthors
          authorData={{ authorsData }}
          isAuthorDetailsfetchInProgress={false}
          isAuthorDetailsFetchFailed={false}
          getProfileImage={() => null}
        />
      ),
    },
    {
      name: "Questions",
      isWide: true,
      show: <Faq currentFaqData={{ faqData }} faqDataFetchStatus={fetchStatus.SUCCESS} />,
    },
    { name: "A heading with a search", isWide: true, show: SearchHeader },
    {
      name: "The way to a part",
      isWide: true,
      show: <LabelActionRow label="FAQs" onPress={() => undefined} />,
    },
  ],
};
