let drawn = process.pid * 37;

const SPECIAL = /(\d)\1$|1[2-9]$|20$|67$/;

/**
 * Phone numbers that begin with 55 1234 have accounts. Each process draws its own. Some endings
 * have a special meaning, and are only drawn on request.
 */
export function drawPhone(ending?: string): string {
  drawn++;
  if (ending) {
    return `551234${10 + (drawn % 90)}${ending}`;
  }
  const phone = `551234${1000 + (drawn % 9000)}`;
  return SPECIAL.test(phone) ? drawPhone() : phone;
}
