/** Phones know no other way to the bytes of an answer. */
const toBase64 = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => {
      const address = String(reader.result);
      resolve(address.slice(address.indexOf(',') + 1));
    };
    reader.onerror = () => reject(reader.error ?? new Error('The answer can not be read'));
    reader.readAsDataURL(content);
  });

/** What an answer says. A failure is told in words, whatever was asked for. */
export const readBody = async (response: Response, asBase64?: boolean) =>
  asBase64 && response.ok ? toBase64(await response.blob()) : response.text();
