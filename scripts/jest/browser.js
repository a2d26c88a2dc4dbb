// Asynchronous queries wait up to ten seconds, because the machine may be busy.
require("@testing-library/dom/dist/config").configure({ asyncUtilTimeout: 10_000 });
global.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
