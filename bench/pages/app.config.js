// Lets Metro bundle the benchmark pages as a single-page web app.
module.exports = {
  name: "Bench",
  slug: "bench",
  web: { bundler: "metro", output: "single" },
};
