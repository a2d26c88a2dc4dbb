/*
 * Checks which description lines become chapters, with `read` shortening each result to its start
 * time and name.
 */
import { constructChaptersDataForPlayer } from "./chapters";

const read = (description: string, duration = 1800) =>
  constructChaptersDataForPlayer(description, duration).map(({ startTime, name }) => `${startTime} ${name}`);

test("each line with a time is a chapter, unless it starts after the end of the lesson", () => {
  // 5:07 is 307 seconds. 1:02:03 is 3723, beyond the 1800 of the lesson, while 30:00 is exactly
  // its end and still counts.
  const description = "5:07 Roots<br>1:02:03 Bark<br>30:00 Leaf &amp; bud";
  expect(constructChaptersDataForPlayer(description, 1800)).toEqual([
    { startTime: "00:05:07", name: "Roots", timeFrame: 307, position: 307 / 1800 },
    { startTime: "00:30:00", name: "Leaf & bud", timeFrame: 1800, position: 1 },
  ]);
});

test.each([
  ["<p>0:10 <b>Sap</b></p><p>0:20 Wood</p>", ["00:00:10 Sap0:20 Wood"]],
  ["<p>0:10 Sap</p>\n<p>Wood 0:20</p>", ["00:00:10 Sap", "00:00:20 Wood"]],
  ["123:45 x<br/>1:2 y<BR>:30 z", []],
  ["<!-- 0:10 a --><script>'0:20 b<br>'</script>0:30 c<br>0:30 c", ["00:00:30 c", "00:00:30 c"]],
])("reads the chapters of %s", (description, chapters) => {
  // Adjacent paragraphs without a line break between them form one line, whose second time stays
  // in the name.
  expect(read(description)).toEqual(chapters);
});

test("a lesson without a duration has no chapters", () => expect(read("0:10 Sap", 0)).toEqual([]));
