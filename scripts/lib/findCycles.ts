/** Groups of modules that need each other to load, by Tarjan's algorithm. */
export function findCycles(graph: ReadonlyMap<string, readonly string[]>): string[][] {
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
      // A new module is visited; one still on the stack lends its visit number; one whose group is
      // already closed changes nothing.
      const low = order.has(next) ? (stack.includes(next) ? (order.get(next) ?? index) : index) : visit(next);
      lowest.set(file, Math.min(lowest.get(file) ?? index, low));
    }
    // With a → b → a, a gets 0 and b gets 1. The way back lowers b to 0, so b stays on the stack
    // until a, still at 0, takes both.
    if (lowest.get(file) === index) {
      const group = stack.splice(stack.indexOf(file));
      // A module alone is a cycle only if it imports itself.
      if (group.length > 1 || graph.get(file)?.includes(file)) cycles.push(group);
    }
    return lowest.get(file) ?? index;
  };
  for (const file of graph.keys()) if (!order.has(file)) visit(file);
  return cycles;
}
