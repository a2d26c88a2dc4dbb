// Works around an error in Metro's tree shaking. Metro removes the declaration of an exported variable that
// nothing reads, even if code still assigns a value to it. The assignment then fails at the start of the app.
// Metro keeps the declaration if the export is a separate statement, so this plugin moves each export into
// its own statement.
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
