const CHOICES = ['checkbox', 'radio', 'switch', 'tab'];

// The Space key presses what can be chosen, as the Enter key does. On its own it only scrolls.
document.addEventListener('keydown', event => {
  const {key, repeat, target} = event;
  if (
    key === ' ' &&
    target instanceof HTMLElement &&
    CHOICES.includes(target.getAttribute('role') ?? '')
  ) {
    event.preventDefault();
    if (!repeat) {
      target.click();
    }
  }
});
