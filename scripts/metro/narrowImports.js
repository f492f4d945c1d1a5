const { KIT, kitFiles } = require('./kitFiles');

/** Large libraries that somebody imports with `* as`, which keeps the bundler from dropping any of their code. */
const LARGE = ['valibot', 'react-native'];

/** A Babel plugin: a file imports only what it uses, so that the rest is dropped or comes with the screen that needs it. */
module.exports = ({ types: t }) => {
  /** `import { Tag } from KIT` becomes an import of Tag's own file; so does an `export … from`. */
  const skipEntryPoint = (path) => {
    const declarations = path.node.specifiers.map((specifier) => {
      const side = t.isImportSpecifier(specifier) ? 'imported' : 'local';
      const { name } = specifier[side];
      const { source = KIT, original = name } = kitFiles[name] ?? {};
      const specifiers = [{ ...specifier, [side]: t.identifier(original) }];
      return { ...t.cloneNode(path.node, false), specifiers, source: t.stringLiteral(source) };
    });
    path.replaceWithMultiple(declarations);
  };

  /** `import * as v` and `v.string()` become `import { string }` and `string()`. */
  const nameMembers = (path) => {
    const [namespace] = path.node.specifiers;
    if (!t.isImportNamespaceSpecifier(namespace)) return;
    const uses = path.scope.getBinding(namespace.local.name).referencePaths.map(({ parentPath }) => parentPath);
    const members = uses.filter((use) => !use.isTSQualifiedName());
    if (!members.length || !members.every((use) => use.isMemberExpression({ computed: false }))) return;
    path.node.specifiers = members.map((member) => {
      const { name } = member.node.property;
      const local = path.scope.generateUid(name);
      member.replaceWith(t.identifier(local));
      return t.importSpecifier(t.identifier(local), t.identifier(name));
    });
  };

  /** Expo keeps an export whose name occurs anywhere in its file, and each of valibot's functions names itself. */
  const renameExported = (program) => {
    const list = program.node.body.find((node) => t.isExportNamedDeclaration(node));
    for (const name of new Set(list.specifiers.map(({ local }) => local.name))) program.scope.rename(name);
  };

  return {
    visitor: {
      // Before the other plugins look at the imports.
      Program(program, { filename }) {
        if (/node_modules.valibot.dist/.test(filename)) return renameExported(program);
        const importsOf = (sources) => program.get('body').filter(({ node }) => sources.includes(node.source?.value));
        const fromKit = importsOf([KIT]);
        const fromLarge = importsOf(LARGE).filter((path) => path.isImportDeclaration());
        fromLarge.forEach(nameMembers);
        fromKit.forEach(skipEntryPoint);
        if (fromKit.length || fromLarge.length) program.scope.crawl();
      },
    },
  };
};
