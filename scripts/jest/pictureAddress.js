const { basename } = require("node:path");

// The browser knows a packaged file by its address.
module.exports = {
  process: (_, path) => ({ code: `module.exports = ${JSON.stringify(`/assets/${basename(path)}`)};` }),
};
