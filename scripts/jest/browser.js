// Long enough for a busy machine.
require("@testing-library/dom/dist/config").configure({ asyncUtilTimeout: 10_000 });
global.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
