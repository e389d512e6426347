let drawn = process.pid * 37;

/**
 * Phone numbers that begin with 55 1234 have accounts. Each process draws its own. Those that end in
 * a doubled digit stand for something special, and come only when such an ending is asked for.
 */
export function drawPhone(ending?: string): string {
  drawn++;
  if (ending) {
    return `551234${10 + (drawn % 90)}${ending}`;
  }
  const phone = `551234${1000 + (drawn % 9000)}`;
  return /(\d)\1$/.test(phone) ? drawPhone() : phone;
}
