let last = 0;

/**
 * Names one request. The state keeps the name while the request runs: that nothing is asked twice does not depend on
 * what a screen shows meanwhile, and an answer whose name is gone came too late to count.
 */
export const nextRequestId = (): number => ++last;
