/** Returns the clipboard's text, or an empty text if the browser would have to prompt the user. */
export async function readCopiedText(): Promise<string> {
  try {
    const {state} = await navigator.permissions.query({name: 'clipboard-read' as PermissionName});
    return state === 'granted' ? await navigator.clipboard.readText() : '';
  } catch {
    return '';
  }
}
