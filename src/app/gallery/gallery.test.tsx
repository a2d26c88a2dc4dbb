import { render, screen } from "@testing-library/react-native";
import { SectionView } from "./SectionView";
import { sections } from "./sections";

beforeEach(() => {
  // Lists and scrolling texts set timers, and pictures are fetched. Neither may affect the next test.
  jest.useFakeTimers();
  jest.spyOn(globalThis, "fetch").mockReturnValue(new Promise(() => undefined));
});
afterEach(() => jest.restoreAllMocks());

test.each(sections.map((section) => [section.title, section] as const))(
  "%s: every state renders on a phone",
  (title, section) => {
    const complaints = jest.spyOn(console, "error").mockImplementation();
    render(<SectionView section={section} />);
    expect(screen.getByRole("heading", { name: title })).toBeTruthy();
    expect(complaints.mock.calls).toEqual([]);
  },
);
