/** The content of a file as a data URL. */
export const readFile = (content: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => {
      if (typeof reader.result === 'string') resolve(reader.result);
      else reject(new Error('Unable to read file. Result is not a string.'));
    };
    reader.onabort = reject;
    reader.onerror = reject;
    reader.readAsDataURL(content);
  });
