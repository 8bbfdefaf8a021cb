import type { Keyboard } from './types';

/** Late enough for the tap on a suggestion, which takes the focus away, to arrive first. */
const hideDelay = 150;

const takesText = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement && !['button', 'checkbox', 'file', 'radio', 'range'].includes(target.type));

/** A browser tells nothing of its keyboard: a text input that has the focus stands for one. */
export const keyboard: Keyboard = {
  dismiss: () => {
    if (takesText(document.activeElement)) document.activeElement.blur();
  },
  listen: ({ onShow, onHide }) => {
    let hiding: ReturnType<typeof setTimeout> | undefined;
    const onFocus = ({ target }: FocusEvent) => {
      if (!takesText(target)) return;
      clearTimeout(hiding);
      onShow(0);
    };
    const onBlur = ({ target }: FocusEvent) => {
      if (!takesText(target)) return;
      clearTimeout(hiding);
      hiding = setTimeout(onHide, hideDelay);
    };
    document.addEventListener('focusin', onFocus);
    document.addEventListener('focusout', onBlur);
    return () => {
      clearTimeout(hiding);
      document.removeEventListener('focusin', onFocus);
      document.removeEventListener('focusout', onBlur);
    };
  },
};
