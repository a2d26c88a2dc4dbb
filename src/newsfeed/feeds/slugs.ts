const STRAY = /%(?![0-9a-f]{2})|[\s/\\?#"<>^`{|}]/gi;

/** A post's slug as a part of an address: what can't stand there is escaped, escapes that it brings stay. */
export const slugInAddress = (slug: string): string =>
  slug.replace(STRAY, (character) => encodeURIComponent(character));
