/*
 * Runs each shared case against the implementation that `.` resolves to.
 */
import { readHtmlText } from ".";
import { htmlTexts } from "./testing/cases";

test.each(htmlTexts)("%s", (html, text) => expect(readHtmlText(html)).toBe(text));
