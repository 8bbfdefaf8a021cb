/** The props that are left to the caller of a wrapped component. Unions keep what each of their members asks for. */
export type Without<Props, Names extends PropertyKey> = Props extends unknown ? Omit<Props, Names> : never;
