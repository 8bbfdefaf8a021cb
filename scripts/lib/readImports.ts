/*
 * Parses a module with Babel and lists what it imports, without running it. `readImports` walks
 * the whole syntax tree and asks `importOf` about each node, which answers with an `Import` or
 * with undefined. Static statements, types and calls thus end up in one list, in the order in
 * which the walk meets them.
 */
import { parse } from '@babel/parser';
import type { Node, StringLiteral } from '@babel/types';

export type Import = {
  from: string;
  /** What it takes, under the names that the module gives; "everything" for the module as a whole. */
  names: readonly string[];
  isType: boolean;
  /** Loaded when it is needed, not with the module. */
  isLazy: boolean;
};

const everything = ['everything'];

/**
 * A name can be written as a string, as in `import { 'a-b' as c }`.
 */
const nameOf = (node: Node) => (node.type === 'StringLiteral' ? node.value : 'name' in node ? String(node.name) : '');

/** The module that an expression names; a computed name can't be checked, so it is none that exists. */
const moduleOf = (node: Node | undefined) => (node?.type === 'StringLiteral' ? node.value : './…');

function importOf(node: Node): Import | undefined {
  const statement = (source: StringLiteral, isType: boolean, names: readonly string[]): Import => ({
    from: source.value,
    isLazy: false,
    isType,
    names,
  });
  switch (node.type) {
    case 'ImportDeclaration': {
      const values = node.specifiers.filter((each) => !('importKind' in each && each.importKind === 'type'));
      // `import 'm'` has no specifiers and loads the module for its effects, so it must not count
      // as a type import. `import { type A }` has one specifier and no values, so it does.
      const isType = node.importKind === 'type' || (node.specifiers.length > 0 && values.length === 0);
      // Default and namespace imports have no `imported` name and count as the whole module. For
      // `b as c` the name is b, the one that the module gives.
      const names = values.flatMap((each) => ('imported' in each ? nameOf(each.imported) : everything));
      return statement(node.source, isType, names);
    }
    case 'ExportNamedDeclaration': {
      // `export const a = 1` and `export { a }` name no other module.
      if (!node.source) return undefined;
      const values = node.specifiers.filter((each) => !('exportKind' in each && each.exportKind === 'type'));
      const isType = node.exportKind === 'type' || (node.specifiers.length > 0 && values.length === 0);
      // In `export { a as b } from 'm'` the local name, a, is the one that belongs to m.
      return statement(
        node.source,
        isType,
        values.flatMap((each) => ('local' in each ? nameOf(each.local) : everything)),
      );
    }
    case 'ExportAllDeclaration':
      return statement(node.source, node.exportKind === 'type', everything);
    case 'TSImportType':
      return { from: moduleOf(node.argument), isLazy: false, isType: true, names: everything };
    case 'TSExternalModuleReference':
      return statement(node.expression, false, everything);
    case 'CallExpression': {
      const isLoading =
        node.callee.type === 'Import' || (node.callee.type === 'Identifier' && node.callee.name === 'require');
      // Only the first argument names the module. `'./' + name` isn't a plain string, so it gives
      // `./…`.
      return isLoading
        ? { from: moduleOf(node.arguments[0]), isLazy: true, isType: false, names: everything }
        : undefined;
    }
    default:
      return undefined;
  }
}

/** Everything that a module imports, in whatever way it is written. */
export function readImports(source: string, { hasJsx = false } = {}): Import[] {
  const found: Import[] = [];
  const visit = (value: unknown) => {
    if (Array.isArray(value)) value.forEach(visit);
    else if (value && typeof value === 'object' && 'type' in value) {
      const each = importOf(value as Node);
      if (each) found.push(each);
      // The walk goes on below a node that was found, since a call can hold another import in its
      // arguments.
      Object.values(value).forEach(visit);
    }
  };
  // JSX is opt-in because it clashes with type assertions such as `<T>value`, which plain
  // TypeScript files may use.
  const plugins = ['typescript' as const, ...(hasJsx ? ['jsx' as const] : [])];
  visit(parse(source, { attachComment: false, plugins, sourceType: 'module' }).program);
  return found;
}
