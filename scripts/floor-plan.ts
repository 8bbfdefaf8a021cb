// Checks who imports whom. The rules are the ones of docs/architecture.md; change both together.
import { existsSync, globSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { root } from './lib/root.ts';

/** Each room stands on those before it. */
const rooms = ['testing', 'device', 'services', 'design', 'legacy', 'features', 'native'];

type Import = { from: string; names: string; isType: boolean; isLazy: boolean };

/** Packages that only some folders may import; everybody else goes through these folders. */
const owners: ReadonlyArray<{ packages: RegExp; folders: readonly string[] }> = [
  {
    packages: /^(expo(-.*)?|@expo\/.*|@react-native-community\/.*|react-native-.+|@sentry\/.*)$/,
    folders: ['src/device'],
  },
  { packages: /^(react-router|history)$/, folders: ['src/services/router'] },
  { packages: /^(io-ts|fp-ts)(\/.*)?$/, folders: ['src/services/codecs'] },
];

/** What draws or takes text, or can be pressed, comes from the kits: they give it a look, a role and a label. */
const kitsOnly = [
  'Text',
  'TextInput',
  'Pressable',
  'TouchableOpacity',
  'TouchableHighlight',
  'TouchableWithoutFeedback',
  'Button',
  'Switch',
];
const kits = ['src/design', 'src/legacy/ui', 'src/device', 'src/services/router'];

const isBelow = (file: string, folders: readonly string[]) => folders.some((folder) => file.startsWith(`${folder}/`));
const isTest = (file: string) => /\.test\.tsx?$/.test(file) || file.startsWith('src/testing/');

function importsOf(source: string): Import[] {
  const found: Import[] = [];
  for (const match of source.matchAll(/^(?:import|export)\s+(type\s+)?([^'";]*?from\s+)?'([^']+)'/gm)) {
    found.push({ from: match[3] ?? '', names: match[2] ?? '', isType: match[1] !== undefined, isLazy: false });
  }
  for (const match of source.matchAll(/^(?! *(?:\*|\/\/)).*\b(?:import|require)\(\s*'([^']+)'\s*\)/gm)) {
    found.push({ from: match[1] ?? '', names: '', isType: false, isLazy: true });
  }
  return found;
}

const endings = ['', '.ts', '.tsx', '/index.ts', '/index.tsx', '.json'];

/** The file behind an import of our own, or nothing for a package. */
function resolve(file: string, from: string): string | undefined {
  const base = from.startsWith('@/')
    ? join('src', from.slice(2))
    : from.startsWith('.')
      ? join(dirname(file), from)
      : undefined;
  if (base === undefined) return undefined;
  return endings
    .map((ending) => base + ending)
    .find((path) => existsSync(join(root, path)) && statSync(join(root, path)).isFile());
}

function faultOf(file: string, { from, names, isType }: Import, target: string | undefined): string | undefined {
  const room = file.split('/')[1] ?? '';
  if (target === undefined) {
    if (from.startsWith('@/') || from.startsWith('.')) return `"${from}" doesn't exist`;
    if (from.startsWith('@sandbox/')) return isTest(file) ? undefined : 'only tests may read the sandbox';
    const owner = owners.find(({ packages }) => packages.test(from));
    if (owner && !isType && !isBelow(file, owner.folders)) return `"${from}" belongs to ${owner.folders.join(', ')}`;
    if (from === 'react-native' && !isType && !isBelow(file, kits) && !isTest(file)) {
      const drawn = kitsOnly.filter((name) => new RegExp(`[{,]\\s*${name}\\s*[,}]`).test(names));
      if (drawn.length > 0) return `${drawn.join(', ')} come from the kits`;
    }
    if (from === 'react-native' && room !== 'device' && /[{,]\s*Platform\s*[,}]/.test(names))
      return 'Platform belongs to src/device';
    return undefined;
  }
  if (isTest(file)) return undefined;
  if (/\/fake\.tsx?$/.test(target)) return 'only tests may import a fake';
  const [, targetRoom = '', targetPackage = '', ...below] = target.split('/');
  const isState = targetRoom === 'features' && below[0]?.startsWith('state');
  if (rooms.indexOf(targetRoom) > rooms.indexOf(room) && !(isState && file.startsWith('src/legacy/model/'))) {
    return `${room} can't know ${targetRoom} ("${from}")`;
  }
  const isOutside = !file.startsWith(`src/features/${targetPackage}/`);
  if (targetRoom === 'features' && isOutside && !isState && below.join('/') !== 'index.ts') {
    return `"${from}" is inside a package: import "@/features/${targetPackage}"`;
  }
  if (room === 'features' && targetRoom === 'legacy' && ['components', 'ui', 'svg'].includes(targetPackage)) {
    return `a feature can't draw the older application's "${from}"`;
  }
  return undefined;
}

/** Groups of modules that need each other to load, by Tarjan's algorithm. */
function cyclesOf(graph: ReadonlyMap<string, readonly string[]>): string[][] {
  const cycles: string[][] = [];
  const order = new Map<string, number>();
  const lowest = new Map<string, number>();
  const stack: string[] = [];
  const visit = (file: string): number => {
    const index = order.size;
    order.set(file, index);
    lowest.set(file, index);
    stack.push(file);
    for (const next of graph.get(file) ?? []) {
      const low = order.has(next) ? (stack.includes(next) ? (order.get(next) ?? index) : index) : visit(next);
      lowest.set(file, Math.min(lowest.get(file) ?? index, low));
    }
    if (lowest.get(file) === index) {
      const group = stack.splice(stack.indexOf(file));
      if (group.length > 1 || graph.get(file)?.includes(file)) cycles.push(group);
    }
    return lowest.get(file) ?? index;
  };
  for (const file of graph.keys()) if (!order.has(file)) visit(file);
  return cycles;
}

const files = globSync('src/**/*.{ts,tsx}', { cwd: root }).map((file) => relative(root, join(root, file)));
const faults: string[] = [];
const graph = new Map<string, string[]>();

for (const file of files) {
  const neighbours: string[] = [];
  for (const found of importsOf(readFileSync(join(root, file), 'utf8'))) {
    const target = resolve(file, found.from);
    const fault = faultOf(file, found, target);
    if (fault) faults.push(`${file}: ${fault}`);
    if (target && !found.isType && !found.isLazy) neighbours.push(target);
  }
  graph.set(file, neighbours);
}
for (const cycle of cyclesOf(graph)) faults.push(`import cycle: ${cycle.join(' → ')}`);

if (faults.length > 0) {
  console.error(faults.sort().join('\n'));
  process.exitCode = 1;
} else {
  console.log(`${files.length} modules keep to the floor plan.`);
}
