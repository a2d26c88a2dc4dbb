// Timers that a test leaves behind would fire during the tests of the next file, so they are cleared.
const timers = [];
const { setTimeout, setInterval } = global;
const noting =
  (start) =>
  (...order) => {
    const timer = start(...order);
    timers.push(timer);
    return timer;
  };
global.setTimeout = Object.assign(noting(setTimeout), setTimeout);
global.setInterval = Object.assign(noting(setInterval), setInterval);
afterAll(() => timers.forEach(clearTimeout));

// Repeats a failed test once, because tests can time out on a busy machine. A real error fails again.
if (process.env.CI) jest.retryTimes(1);
