export type PickedDocument = { uri: string; name: string; size: number; type: string };

/** The device's file browser. Null when the user leaves; rejects on a failure. */
export type DocumentPicker = {
  pick(options: { types: readonly string[]; multiple: boolean }): Promise<PickedDocument[] | null>;
};
