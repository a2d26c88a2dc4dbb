const [left, top, lineHeight] = [60, 760, 24];

/** Turns lines that begin with "https:" into links. */
function linksOf(lines: string[]): string {
  const links = lines.flatMap((line, row) => {
    if (!line.startsWith("https:")) return [];
    const bottom = top - (row + 1) * lineHeight - 4;
    const place = `/Rect [${left} ${bottom} ${left + line.length * 8} ${bottom + 20}] /Border [0 0 0]`;
    return `<< /Type /Annot /Subtype /Link ${place} /A << /S /URI /URI (${line}) >> >>`;
  });
  return links.length ? `/Annots [${links.join(" ")}]` : "";
}

export function makePdf(pages: string[][]): Buffer {
  const objects: string[] = [];
  const add = (body: string) => objects.push(body);
  const kids = pages.map((_, index) => `${4 + index * 2} 0 R`).join(" ");
  add("<< /Type /Catalog /Pages 2 0 R >>");
  add(`<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`);
  add("<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>");
  for (const [index, lines] of pages.entries()) {
    const text = lines
      .map(
        (line, row) =>
          `/F1 ${row ? 14 : 26} Tf (${line.replace(/[()\\]/g, "\\$&")}) Tj 0 -${row ? lineHeight : lineHeight * 2} Td`,
      )
      .join("\n");
    const content = `BT ${left} ${top} Td\n${text}\nET`;
    add(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 3 0 R >> >> /Contents ${5 + index * 2} 0 R ${linksOf(lines)} >>`,
    );
    add(`<< /Length ${content.length} >>\nstream\n${content}\nendstream`);
  }
  let file = "%PDF-1.4\n";
  const offsets = objects.map((body, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj\n${body}\nendobj\n`;
    return String(start).padStart(10, "0");
  });
  const table = offsets.map((offset) => `${offset} 00000 n \n`).join("");
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(`${file}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}${end}`, "latin1");
}
