/**
 * Recognises image types by an extension anywhere in the address, so `a.png?w=2` matches; missing
 * addresses give false.
 */
const contains = (address: string | null | undefined, ...endings: string[]) =>
  Boolean(address) && endings.some((ending) => address?.includes(ending));

export const validateImgIsSvgFromat = (address?: string | null) => contains(address, ".svg");

export const checkIsValidImgURL = (address?: string | null) => contains(address, ".jpeg", ".jpg", ".png");
