const { basename } = require("node:path");

// In browser tests, importing an asset returns its URL.
module.exports = {
  process: (_, path) => ({ code: `module.exports = ${JSON.stringify(`/assets/${basename(path)}`)};` }),
};
