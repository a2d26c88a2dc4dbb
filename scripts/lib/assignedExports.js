// The builder leaves out what no other module imports. It takes an exported variable for unused when its own module only
// assigns it, and drops the declaration: the assignment then fails, and with it the app's first look into its storage. Written
// apart from the export, the declaration stays.
module.exports = ({ types }) => ({
  visitor: {
    ExportNamedDeclaration(path) {
      const { declaration } = path.node;
      if (!types.isVariableDeclaration(declaration) || declaration.kind === "const") return;
      const names = Object.keys(types.getBindingIdentifiers(declaration));
      const specifiers = names.map((name) =>
        types.exportSpecifier(types.identifier(name), types.identifier(name)),
      );
      path.replaceWithMultiple([declaration, types.exportNamedDeclaration(null, specifiers)]);
    },
  },
});
