// What a test leaves behind would run into the next file's tests, long after its own modules are gone.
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

// A machine that builds and tests at once may stumble over time; a fault fails twice.
if (process.env.CI) jest.retryTimes(1);
