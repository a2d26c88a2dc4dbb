import { safeHtml } from "./safeHtml";

test.each([
  ["plain text with signs", "a < b & c > d", "a &lt; b & c &gt; d"],
  ["a script", "Hi<script>steal()</script> there", "Hi there"],
  ["a script that never ends", "Hi<script>steal()", "Hi"],
  ["a tag inside a tag's name", "<scr<script>ipt>steal()</script>", "ipt&gt;steal()"],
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
])("a learner's text keeps nothing but text: %s", (_case, written, shown) => {
  expect(safeHtml(written)).toBe(shown);
});

test("a long text made to be slow is read at once", () => {
  const start = Date.now();
  const pieces = ["<a ", '<a "', "<!--", "<a<", "<!", "<b>", "<b></i>", "<script>", "</", "<svg>"];
  for (const piece of pieces) safeHtml(piece.repeat(200_000));
  expect(Date.now() - start).toBeLessThan(10_000);
});
