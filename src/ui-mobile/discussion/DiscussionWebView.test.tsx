/*
 * Renders the discussion view with fake timers and looks at the HTML it hands to the web view. One
 * test lets time pass and redraws, to tell a needless reload from a needed one. The other plays
 * the page's part: it sends a download request as a message, then ends the download through the
 * callbacks the app received.
 */
import { act, render, screen } from "@testing-library/react-native";
import { androidPage } from "@/platform/webview/testing/androidPage";
import { OverlayHost } from "@/ui-mobile/overlay";
import { DiscussionWebView, type DiscussionWebViewProps } from ".";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const downloadTexts = { inProgress: "Downloading", downloaded: "Saved", failed: "Not saved" };

async function open(props: Partial<DiscussionWebViewProps> = {}) {
  // Taken once, so that each redraw shows a question of the same age.
  const createdAt = Date.now();
  const drawWith = (discussionText: string) => (
    <DiscussionWebView
      discussion={{ discussionId: 31, createdAt, discussionText }}
      comments={{ commentIds: [], commentDetails: {} }}
      discussionUtils={{ downloadTexts }}
      decodeServerData={(text) => text}
      refreshDiscussionDetails={jest.fn()}
      {...props}
    />
  );
  render(drawWith("Why?"), { wrapper: OverlayHost });
  await act(() => jest.advanceTimersByTimeAsync(2000));
  return drawWith;
}

const page = () => screen.getByTestId("page").props.source.html;

test("the page reloads when the discussion changes, but not because time passes", async () => {
  const drawWith = await open();
  const first = page();
  await act(() => jest.advanceTimersByTimeAsync(3_600_000));
  // The objects passed here are new but have equal content. Building the page again would turn "a
  // few seconds ago" into "an hour ago", so an unchanged page shows that it was kept.
  screen.rerender(drawWith("Why?"));
  expect(page()).toBe(first);
  screen.rerender(drawWith("Why not?"));
  expect(page()).toContain("an hour ago");
});

// The sixth argument of `downloadAttachment` is the callback for success, which takes the file's
// path, and the seventh is the one for failure.
test.each([
  ["Saved", (call: unknown[]) => (call[5] as (path: string) => void)("/files/a.pdf")],
  ["Not saved", (call: unknown[]) => (call[6] as () => void)()],
])("the result of a download is shown: %s", async (words, end) => {
  const downloadAttachment = jest.fn((..._call: unknown[]) => 1);
  await open({ downloadAttachment });
  const value = { attachmentUrl: "https://f.example/a.pdf", downloadState: "0", comment: "31", keyName: "k" };
  const data = JSON.stringify({ downloadAttachment: { value } });
  await androidPage.say(screen.getByTestId("page"), data, "file:///android_asset/");
  await act(async () => end(downloadAttachment.mock.calls[0]));
  expect(screen.getByText(words)).toBeTruthy();
});
