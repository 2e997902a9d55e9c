/** Opens the browser's own file chooser; empty when the user cancels, or when no tap or key press asked for it. */
export function chooseFiles({ accept, multiple = false }: { accept: string; multiple?: boolean }) {
  return new Promise<File[]>(resolve => {
    if (!navigator.userActivation?.isActive) return resolve([]);
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple });
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });
}
