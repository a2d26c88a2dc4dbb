/*
 * Fixes the exact output of `safeHtml` for single inputs, and its running time for long ones. The
 * expected strings depend on two stages: `escapeSigns` first decides which "<" are text, then the
 * tokenizer pass drops, keeps or closes elements. A change in either stage can therefore break
 * cases that seem to concern the other.
 */
import { safeHtml } from "./safeHtml";

// Some results follow from the order of the steps. In `<scr<script>ipt>`, the name `scr` is
// followed by "<", so its sign is escaped as text; the real `<script>` then removes everything up
// to `</script>`, including `ipt>`. The script in a formula is removed rather than escaped,
// because the text is split before `</script>`, which leaves `\(` without its end marker.
test.each([
  ["plain text with signs", "a < b & c > d", "a &lt; b & c &gt; d"],
  ["a script", "Hi<script>steal()</script> there", "Hi there"],
  ["a script that never ends", "Hi<script>steal()", "Hi"],
  ["a tag inside a tag's name", "<scr<script>ipt>steal()</script> there", "&lt;scr there"],
  [
    "an event handler",
    '<img src="https://a.example/x.png" onerror=steal()>',
    '<img src="https://a.example/x.png">',
  ],
  ["a picture without an address", "<img src=x onerror=steal()>", "<img>"],
  ["a script as an address", '<a href="java&#115;cript:steal()">x</a>', "<a>x</a>"],
  ["a form", '<form action="/x"><input name="p">Password</form>', "Password"],
  ["an embedded page", '<iframe src="https://a.example"></iframe>after', "after"],
  [
    "names that the page listens to",
    '<b id="edit-delete-modal" class="download-attachment">x</b>',
    "<b>x</b>",
  ],
  [
    "a style that loads or covers",
    '<p style="color:red;position:fixed;background:url(x)">x</p>',
    '<p style="color:red">x</p>',
  ],
  ["a quote in an attribute", `<i title='"><script>'>x</i>`, '<i title="&quot;&gt;&lt;script&gt;">x</i>'],
  ["elements left open and closed twice", "</div><div><b>x</div></div>", "<div><b>x</b></div>"],
  ["two open elements of one name", "<div><b><div>x", "<div><b><div>x</div></b></div>"],
  ["a comment that hides a tag", "a<!-- <b> -->b<!-- open <img src=x onerror=y>", "ab"],
  ["a formula", String.raw`<p>Holds for \(a<b\) alone</p>`, String.raw`<p>Holds for \(a&lt;b\) alone</p>`],
  [
    "a formula like a tag",
    String.raw`\[a<b>c\] $$x<i>y$$ <i>z</i>`,
    String.raw`\[a&lt;b&gt;c\] $$x&lt;i&gt;y$$ <i>z</i>`,
  ],
  ["a formula of two lines", String.raw`\[a<b \\[2pt]<br>c<d\]`, String.raw`\[a&lt;b \\[2pt]<br>c&lt;d\]`],
  [
    "a formula with a line that begins with the Enter key",
    String.raw`\[a<b<div>=c<d\]</div>`,
    String.raw`\[a&lt;b<div>=c&lt;d\]</div>`,
  ],
  [
    "a picture in a formula",
    String.raw`\(<img src=x onerror=y>\)`,
    String.raw`\(&lt;img src=x onerror=y&gt;\)`,
  ],
  ["a script in a formula", String.raw`\(<script>steal()</script>\)`, String.raw`\(\)`],
  ["signs of a formula in two paragraphs", "<p>$$ here</p><p>$$ there</p>", "<p>$$ here</p><p>$$ there</p>"],
  ["a sign before a letter", "if a <b or c<d, <i>stop</i>", "if a &lt;b or c&lt;d, <i>stop</i>"],
  ["a sign before a tag", "<<b>x</b> <b<b>y</b>", "&lt;<b>x</b> &lt;b<b>y</b>"],
  ["an address in brackets", "<ann@a.example> wrote", "&lt;ann@a.example&gt; wrote"],
  ["an end without a tag", "a </ b </b", "a &lt;/ b &lt;/b"],
  ["a quote that never ends", '<i title="x>one</i> two', '&lt;i title="x&gt;one two'],
  ["signs in quotes", `<i title="a>b" lang='<b>'>x</i>`, '<i title="a&gt;b" lang="&lt;b&gt;">x</i>'],
  ["tags of an office program", "<![if !vml]>a<![endif]><?xml:x y ?><o:p>b</o:p>", "ab"],
  ["a tag with slashes for blanks", "<img/src=x/onerror=steal()>", "<img>"],
])("a learner's text is sanitised: %s", (_case, written, shown) => {
  expect(safeHtml(written)).toBe(shown);
});

test("a long malicious text is sanitised quickly", () => {
  const start = Date.now();
  // Repeated, these pieces leave quotes, comments, tags or formulas unfinished, or nest elements
  // deeply. A search that restarted at each of 200,000 pieces and ran to the end would need about
  // 20 billion steps. `<b></i>` checks that an end tag without an open element doesn't search all
  // open names.
  const pieces = [
    "<a ",
    '<a "',
    "<!--",
    "<a<",
    "<!",
    "<b>",
    "<b></i>",
    "<script>",
    "</",
    "<svg>",
    "\\(",
    "\\[</a",
    `<a '"`,
  ];
  for (const piece of pieces) safeHtml(piece.repeat(200_000));
  // The limit covers all pieces together.
  expect(Date.now() - start).toBeLessThan(60_000);
});
