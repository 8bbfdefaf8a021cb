/*
 * Shows the system's own action sheet and turns its callback into a promise of the chosen
 * position. As the system draws it, the provider just passes its children through.
 */
import { ActionSheetIOS } from 'react-native';
import type { ActionSheet, ActionSheetOptions } from './types';

const show = ({ title, labels, cancelIndex }: ActionSheetOptions) =>
  new Promise<number>((resolve) => {
    const options = { title, options: [...labels], cancelButtonIndex: cancelIndex };
    ActionSheetIOS.showActionSheetWithOptions(options, resolve);
  });

export const actionSheet: ActionSheet = { Provider: ({ children }) => children, useShow: () => show };
