/** What is on the clipboard, if the browser may tell without asking the person. */
export async function readCopiedText(): Promise<string> {
  try {
    const {state} = await navigator.permissions.query({name: 'clipboard-read' as PermissionName});
    return state === 'granted' ? await navigator.clipboard.readText() : '';
  } catch {
    return '';
  }
}
