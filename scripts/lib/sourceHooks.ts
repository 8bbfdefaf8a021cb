// Lets plain Node run modules of src/: their aliases and missing endings, and the fakes in place of the device.
import { existsSync, statSync } from 'node:fs';
import { createRequire, registerHooks } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { fn } from 'jest-mock';
import { root } from './root.ts';

/** The fakes are made of mock functions. */
Object.assign(globalThis, { __DEV__: false, jest: { fn } });

const endings = ['', '.ts', '.tsx', '/index.ts'];

const findModule = (name: string, parent: string): string | undefined => {
  const base = name.startsWith('@/')
    ? join(root, 'src', name.slice(2).replace(/^device\/[^/]+$/, '$&/fake'))
    : join(dirname(parent), name);
  return endings.map((ending) => base + ending).find((path) => existsSync(path) && statSync(path).isFile());
};

registerHooks({
  resolve(name, context, next) {
    const parent = context.parentURL?.startsWith('file:') ? fileURLToPath(context.parentURL) : '';
    const isOwn = name.startsWith('@/') || (name.startsWith('.') && parent.startsWith(join(root, 'src')));
    const path = isOwn ? findModule(name, parent) : undefined;
    if (path) return { format: 'module-typescript', shortCircuit: true, url: pathToFileURL(path).href };
    try {
      return next(name, context);
    } catch {
      // Some packages have folders that only `require` can enter.
      return next(pathToFileURL(createRequire(parent).resolve(name)).href, context);
    }
  },
});
