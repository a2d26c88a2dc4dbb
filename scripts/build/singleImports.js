/**
 * A Babel plugin for finished builds: asks for each name of the app's own on its own, as "@/core/utils?name", so that
 * `findDefinition` can lead past the unit's index to the file that defines it. The start of the app then neither loads
 * nor runs what only later pages need of the same units.
 */
module.exports = ({ types: t }) => {
  const isType = ({ importKind, exportKind }) => importKind === "type" || exportKind === "type";

  function single(node, specifier) {
    const { imported, local } = specifier;
    const name = t.isImportSpecifier(specifier)
      ? imported.name
      : t.isExportSpecifier(specifier) && local.name;
    if (!name || isType(node) || isType(specifier)) return undefined;
    const source = t.stringLiteral(`${node.source.value}?${name}`);
    return t.isImportSpecifier(specifier)
      ? t.importDeclaration([specifier], source)
      : t.exportNamedDeclaration(null, [specifier], source);
  }

  function Program(program) {
    for (const path of program.get("body")) {
      const { source, specifiers } = path.node;
      if (!/^@\/(?!platform)[^?]+$/.test(source?.value) || !specifiers?.length) continue;
      const singles = specifiers.map((specifier) => single(path.node, specifier));
      path.insertBefore(singles.filter(Boolean));
      path.node.specifiers = specifiers.filter((_, index) => !singles[index]);
      if (path.node.specifiers.length === 0) path.remove();
    }
    program.scope.crawl();
  }
  return { visitor: { Program } };
};
