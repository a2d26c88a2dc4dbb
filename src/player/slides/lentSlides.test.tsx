/*
 * Checks that a slide lent under a navigation id reaches the screen opened with this id, and that
 * closing the lesson ends the loan.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ContentType } from "@/core/enums";
import { ConnectStandalonePlayer, lendSlide, type PlayerStore, type SlideProps } from "../core";
import { useLessonStore } from "./useLessonStore";

const source = {
  slideData: [{ uri: "https://c.test/a.pdf", fileType: ContentType.UNENCRYPTED_PDF, slideState: 4 }],
  lessonData: { lessonId: 88, lr_token: "maya's" },
  lessonBookmarkData: {},
} as unknown as Parameters<typeof useLessonStore>[0];

let store: PlayerStore;
function Lesson() {
  // Hands the store of the mounted lesson to the test, because the loan has to refer to the same
  // store that closes on unmount.
  ({ store } = useLessonStore(source));
  return null;
}
const Screen = ConnectStandalonePlayer(({ params }: SlideProps) => <Text>{params.lr_token}</Text>);
const open = () => render(<Screen route={{ params: { navigationId: 5 } }} />);

test("passes a slide to its separate screen, and nothing after the lesson has closed", () => {
  const lesson = render(<Lesson />);
  const slide = { ...source, data: { mySlideId: 0 }, params: source.lessonData, store };
  lendSlide(5, slide as unknown as Parameters<typeof lendSlide>[1]);
  open();
  expect(screen.getByText("maya's")).toBeTruthy();
  // Lent again just before closing, so that the empty screen below can't come from a loan that the
  // first screen used up.
  lendSlide(5, slide as unknown as Parameters<typeof lendSlide>[1]);
  lesson.unmount();
  open();
  expect(screen.toJSON()).toBeNull();
});
