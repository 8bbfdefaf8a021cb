import { alerts } from '@/device/alerts';

type Question = { cancelText: string; message: string; okText: string; title?: string };

/** Asks a question with two answers. False when the user cancels or leaves it. */
export const alert = ({ cancelText, message, okText, title = '' }: Question): Promise<boolean> =>
  alerts.confirm({ cancel: cancelText, confirm: okText, message, title });
