type Options = { types: readonly string[]; multiple: boolean; isCamera?: boolean };

/** The browser's file dialog; null when the user leaves it. */
export const chooseFiles = ({ types, multiple, isCamera = false }: Options): Promise<File[] | null> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = types.join(',');
    input.multiple = multiple;
    input.hidden = true;
    if (isCamera) input.setAttribute('capture', 'environment');
    const end = (files: File[] | null) => {
      input.remove();
      resolve(files);
    };
    input.addEventListener('change', () => end([...(input.files ?? [])]));
    input.addEventListener('cancel', () => end(null));
    // Some browsers forget a dialog whose input isn't part of the page.
    document.body.append(input);
    input.click();
  });
