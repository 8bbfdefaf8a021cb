/** The group that each experiment gives this user, by the experiment's name. */
export type ExperimentAssignment = Readonly<Record<string, { readonly group: string }>>;
