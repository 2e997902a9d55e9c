/**
 * Opens the browser's file picker. Resolves with no files if the user cancels or if the call wasn't triggered by a user
 * action.
 */
export function chooseFiles({ accept, multiple = false }: { accept: string; multiple?: boolean }) {
  return new Promise<File[]>(resolve => {
    if (!navigator.userActivation?.isActive) return resolve([]);
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple });
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });
}
