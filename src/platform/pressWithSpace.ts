const SELECTABLE_ROLES = ['checkbox', 'radio', 'switch', 'tab'];

// Lets the Space key press elements with these roles, as the Enter key does. By default, Space scrolls the
// page.
document.addEventListener('keydown', event => {
  const {key, repeat, target} = event;
  if (
    key === ' ' &&
    target instanceof HTMLElement &&
    SELECTABLE_ROLES.includes(target.getAttribute('role') ?? '')
  ) {
    event.preventDefault();
    if (!repeat) {
      target.click();
    }
  }
});
