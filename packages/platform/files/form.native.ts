type NativeForm = FormData & { getParts(): { name?: string; headers: Record<string, string> }[] };

/**
 * Adds a file that React Native reads itself, from a record that its own type of FormData doesn't know. It would write
 * the file's name as in an address, which no service turns back; so the name is put in as a browser does it.
 */
export function appendToForm(form: FormData, field: string, file: { uri: string; name: string; type: string }) {
  form.append(field, file as unknown as Blob);
  const native = form as NativeForm;
  const getParts = native.getParts.bind(form);
  native.getParts = () =>
    getParts().map(part => {
      const name = part.name?.replace(/["\r\n]/g, encodeURIComponent).replace(/\//g, '_');
      const disposition = part.headers['content-disposition'].replace(/filename=.*/, () => `filename="${name}"`);
      return { ...part, headers: { ...part.headers, 'content-disposition': disposition } };
    });
}
