/** Ends the command with one line that says what to do. */
export function fail(message: string): never {
  console.error(`\n${message}`);
  process.exit(1);
}
