export type StackFrame = { function: string; filename: string; lineno: number; colno: number };

/** "    at name (address:line:column)" of Chromium, "name@address:line:column" of Firefox and Safari. */
const frame = /^\s*(?:at (?:(.+?) \()?|(.*?)@)(\S+?):(\d+):(\d+)\)?$/;

/** The calls that led to an error, the innermost last, as crash services want them. */
export const parseStack = (stack: string): StackFrame[] =>
  stack
    .split('\n')
    .flatMap((line) => {
      const [, chromium, others, filename = '', lineno, colno] = frame.exec(line) ?? [];
      if (filename === '') return [];
      return [{ function: chromium || others || '?', filename, lineno: Number(lineno), colno: Number(colno) }];
    })
    .reverse();
