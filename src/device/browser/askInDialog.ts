type Options = { title?: string; message?: string; labels: readonly string[]; isSheet?: boolean };

const styles = {
  dialog: `box-sizing: border-box; width: calc(100% - 48px); max-width: 400px; padding: 8px; border: 0;
    border-radius: 12px; font: 16px Formular, system-ui, sans-serif; color: #1d2730; background: #fff;`,
  // The browser centres a dialog; a sheet stands at the bottom, as wide as a phone.
  sheet: 'width: 100%; max-width: 480px; margin-bottom: 0; border-end-start-radius: 0; border-end-end-radius: 0;',
  title: 'margin: 0; padding: 12px 16px 4px; font: 18px Formular-Medium, system-ui, sans-serif;',
  sheetTitle: 'font-size: 14px; color: #5f6b76;',
  message: 'margin: 0; padding: 4px 16px 12px; color: #5f6b76;',
  button: `min-height: 48px; padding: 8px 16px; border: 0; border-radius: 8px; font: inherit; color: inherit;
    background: none; cursor: pointer;`,
  sheetButton: 'display: block; width: 100%; text-align: start;',
  buttons: 'text-align: end;',
};

const element = <Name extends keyof HTMLElementTagNameMap>(name: Name, style: string, text = '') =>
  Object.assign(document.createElement(name), { textContent: text, style });

/**
 * The position of the chosen label; null when the user leaves. A dialog of the browser's own lies above everything
 * that the app draws, its other dialogs included.
 */
export const askInDialog = ({ title, message, labels, isSheet = false }: Options): Promise<number | null> =>
  new Promise((resolve) => {
    const dialog = element('dialog', styles.dialog + (isSheet ? styles.sheet : ''));
    const buttons = element('div', styles.buttons);
    let answer: number | null = null;
    if (title) {
      dialog.ariaLabel = title;
      dialog.append(element('h2', styles.title + (isSheet ? styles.sheetTitle : ''), title));
    }
    if (message) dialog.append(element('p', styles.message, message));
    labels.forEach((label, index) => {
      const button = element('button', styles.button + (isSheet ? styles.sheetButton : ''), label);
      button.addEventListener('click', () => {
        answer = index;
        dialog.close();
      });
      buttons.append(button);
    });
    dialog.append(buttons);
    // What lies around the dialog counts as the dialog itself, whose own surface its padding and content cover.
    dialog.addEventListener('click', ({ clientX, clientY }) => {
      const { left, right, top, bottom } = dialog.getBoundingClientRect();
      // Enter and Space on a button report the position 0, 0.
      const isPointer = clientX !== 0 || clientY !== 0;
      const isOutside = clientX < left || clientX > right || clientY < top || clientY > bottom;
      if (isPointer && isOutside) dialog.close();
    });
    // Escape closes it while the key goes down. What lies beneath would hear the key come up, and go as well.
    dialog.addEventListener('keydown', ({ key }) => {
      if (key !== 'Escape') return;
      window.addEventListener('keyup', (event) => event.stopPropagation(), { capture: true, once: true });
    });
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(answer);
    });
    document.body.append(dialog);
    dialog.showModal();
  });
