/** HTML strings and the text that the implementations for phones and browsers must both return. */
export const htmlTexts: [html: string, text: string][] = [
  ["5:07 Roots<br>Leaf &amp; bud<BR/>&eacute;&#8211;&nbsp;1 < 2", "5:07 Roots\nLeaf & bud\né–\u00a01 < 2"],
  ["<p>Sap <b title='a>b'>&</b></p><p>Wood</p>\n<p>Bark</p>", "Sap &Wood\nBark"],
  ["Moss<!-- <br> --><script>'<br>'</script><style>p{}</style>", "Moss"],
  ["<div><p>not closed", "not closed"],
];
