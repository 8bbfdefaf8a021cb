export type AppStateName = 'active' | 'inactive' | 'background';

/** Whether the app is in front. */
export type AppState = {
  current(): AppStateName;
  listen(onChange: (state: AppStateName) => void): () => void;
};
