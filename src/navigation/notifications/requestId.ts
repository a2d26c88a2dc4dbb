let last = 0;

/**
 * Returns a new id for a request. The state stores the id while the request is pending, which prevents
 * duplicate requests. A response whose id is no longer in the state is outdated.
 */
export const nextRequestId = (): number => ++last;
