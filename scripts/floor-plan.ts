// Checks who imports whom. The rules are the ones of docs/architecture.md; change both together.
import { globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { findCycles } from './lib/findCycles.ts';
import { type Import, readImports } from './lib/readImports.ts';
import { root } from './lib/root.ts';

/** Each room stands on those before it. */
const rooms = ['device', 'services', 'design', 'legacy', 'features', 'native'];

/** Packages that everybody may import. Any other belongs to one folder, which is a device door unless it stands below. */
const common = ['date-fns', 'immutable', 'react', 'react-hook-form', 'react-redux', 'redux', 'reselect'];

const owners: Readonly<Record<string, string>> = {
  '@snowplow/tracker-core': 'src/services/tracking',
  'fp-ts': 'src/services/codecs',
  'io-ts': 'src/services/codecs',
  leven: 'src/legacy/ui/search',
  history: 'src/services/router',
  'react-router': 'src/services/router',
};

/** What react-native only draws or moves. The rest of it asks or tells the device something. */
const drawing = [
  'ActivityIndicator',
  'Animated',
  'Easing',
  'FlatList',
  'Image',
  'ImageBackground',
  'Modal',
  'PanResponder',
  'RefreshControl',
  'ScrollView',
  'SectionList',
  'StyleSheet',
  'View',
];

/** What draws or takes text, or can be pressed, comes from the kits: they give it a look, a role and a label. */
const kitsOnly = [
  'Button',
  'Pressable',
  'Switch',
  'Text',
  'TextInput',
  'TouchableHighlight',
  'TouchableOpacity',
  'TouchableWithoutFeedback',
];
const kits = ['src/design', 'src/legacy/ui', 'src/services/router'];

const isBelow = (file: string, folder: string) => file.startsWith(`${folder}/`);
const isTest = (file: string) => /\.(test|bench)\.tsx?$/.test(file) || isBelow(file, 'src/testing');

const files = globSync('src/**/*.*', { cwd: root }).map((file) => file.replaceAll('\\', '/'));
const known = new Set(files);

/** The file behind an import of our own. `twin` is ".web" for the browser's choice. */
function resolve(file: string, from: string, twin = ''): string | undefined {
  const base = from.startsWith('@/') ? join('src', from.slice(2)) : join(dirname(file), from);
  const endings = [twin, ''].flatMap((end) => [`${end}.ts`, `${end}.tsx`, `/index${end}.ts`, `/index${end}.tsx`]);
  return ['', ...endings].map((ending) => base + ending).find((path) => known.has(path));
}

function packageFault(file: string, { from, isType, names }: Import): string | undefined {
  if (isTest(file) || isBelow(file, 'src/device')) return undefined;
  if (from.startsWith('@sandbox/')) return 'only tests may read the sandbox';
  if (from === 'react-native') {
    const taken = names.filter((name) => !drawing.includes(name) && !kitsOnly.includes(name));
    if (isType) return undefined;
    if (taken.length > 0) return `${taken.join(', ')} of react-native belongs to src/device`;
    const drawn = names.filter((name) => kitsOnly.includes(name));
    if (drawn.length > 0 && !kits.some((kit) => isBelow(file, kit))) return `${drawn.join(', ')} come from the kits`;
    return undefined;
  }
  const [, name = ''] = /^((?:@[^/]+\/)?[^/]+)/.exec(from) ?? [];
  const owner = owners[name] ?? 'src/device';
  if (common.includes(name) || isBelow(file, owner)) return undefined;
  return `"${from}" belongs to ${owner}`;
}

function ownFault(file: string, from: string): string | undefined {
  const target = resolve(file, from);
  if (isTest(file)) return undefined;
  if (target === undefined) return `"${from}" doesn't exist in src`;
  const isFake = /^src\/device\/[^/]+\/fake\.tsx?$/.test(file);
  if (isTest(target) && !isFake) return `only tests may import "${from}"`;
  const [, room = ''] = file.split('/');
  const [, targetRoom = '', targetPackage = '', ...rest] = target.split('/');
  const below = rest.join('/').replace(/\.tsx?$/, '');
  const isOutside = !isBelow(file, `src/${targetRoom}/${targetPackage}`);

  if (targetRoom === 'features' && isOutside) {
    // The root reducer mounts every feature's reducer.
    if (/^state(\/|$)/.test(below) && isBelow(file, 'src/legacy/model')) return undefined;
    if (below !== 'index') return `"${from}" is inside a package: import "@/features/${targetPackage}"`;
  }
  if (rooms.indexOf(targetRoom) > rooms.indexOf(room) && !isTest(target)) {
    return `${room} can't know ${targetRoom} ("${from}")`;
  }
  if (targetRoom === 'device' && room !== 'device' && below !== 'index' && below !== 'types') {
    return `"${from}" is behind a door: import "@/device/${targetPackage}"`;
  }
  if (room === 'features' && targetRoom === 'legacy' && ['components', 'svg', 'ui'].includes(targetPackage)) {
    return `a feature can't draw the older application's "${from}"`;
  }
  return undefined;
}

const isOwn = ({ from }: Import) => from.startsWith('@/') || from.startsWith('.');

const modules = files.filter((file) => /\.tsx?$/.test(file));
const read = (file: string) => readImports(readFileSync(join(root, file), 'utf8'), { hasJsx: file.endsWith('x') });
const imports = new Map(modules.map((file) => [file, read(file)]));
const faults = modules
  .filter((file) => !rooms.includes(file.split('/')[1] ?? '') && !isTest(file))
  .map((file) => `${file}: there is no such room`);

for (const [file, found] of imports) {
  for (const each of found) {
    const fault = isOwn(each) ? ownFault(file, each.from) : packageFault(file, each);
    if (fault) faults.push(`${file}: ${fault}`);
  }
}

// The phone and the browser load different twins, so each has a graph of its own.
const cycles = ['', '.web'].flatMap((twin) => {
  const neighbours = (file: string, found: readonly Import[]) =>
    found.flatMap((each) =>
      isOwn(each) && !each.isType && !each.isLazy ? (resolve(file, each.from, twin) ?? []) : [],
    );
  return findCycles(new Map([...imports].map(([file, found]) => [file, neighbours(file, found)])));
});
for (const cycle of cycles) faults.push(`import cycle: ${cycle.join(' → ')}`);

if (faults.length > 0) {
  console.error([...new Set(faults)].sort().join('\n'));
  process.exitCode = 1;
} else {
  console.log(`${modules.length} modules keep to the floor plan.`);
}
